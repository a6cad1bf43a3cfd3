/*
 * Takes a closed module as it is and has `open` style the ritual frames.
 */
import { html } from "../../../ui/html.ts";
import { closedModule } from "../closed.ts";
import type { Room } from "../frame/room.ts";
import { styleRitualFrames } from "./frames.ts";

export const rituals: Room = { ...closedModule(html`仪式<em>存放</em>`), open: styleRitualFrames };
