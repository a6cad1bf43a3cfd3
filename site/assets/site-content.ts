/*
 * Passes the shell's texts through under the name SITE_CONTENT.
 */
import { SITE_CONTENT } from "../../content/shell/site-content.ts";
import { publish } from "../../src/platform/publish.ts";

publish("SITE_CONTENT", SITE_CONTENT);
