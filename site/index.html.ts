/*
 * Makes the shell's finished page the default export.
 */
import { shellPage } from "../src/pages/shell/frame/page/page.ts";

export default shellPage;
