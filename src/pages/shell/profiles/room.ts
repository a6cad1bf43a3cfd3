import type { Room } from "../frame/room.ts";
import { loadEngineProfileCard } from "./card.ts";
import { openChartData } from "./chart-data.ts";
import { editProfileModal } from "./editor.ts";
import { openProfileSwitch } from "./switch.ts";
import { profileView } from "./view.ts";

/** The person: birth profiles, their chart data, and the settings of this device. */
export const profiles: Room = {
  view: profileView,
  open: loadEngineProfileCard,
  actions: {
    "edit-profile": editProfileModal,
    "open-profile-switch": openProfileSwitch,
    "chart-data": openChartData,
  },
};
