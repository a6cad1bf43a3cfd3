import { shellPage } from "../src/pages/shell/frame/page.ts";

export default shellPage;
