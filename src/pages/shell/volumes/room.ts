/*
 * Ties the volume buttons to the stage; each handler works from the pressed element's data
 * attributes or the volume now shown.
 */
import type { Feature } from "../frame/room.ts";
import { state } from "../frame/state.ts";
import { afterRender } from "../frame/tabs.ts";
import { slotModal } from "./slot.ts";
import { bindStage, openVolumeModal, setVolume } from "./stage.ts";

/** The volumes and their covers, on whichever page shows a stage. */
export const volumes: Feature = {
  start: () => afterRender(bindStage),
  actions: {
    volume: ({ dataset }) => setVolume(Number(dataset.volume)),
    "volume-prev": () => setVolume(state.volume - 1),
    "volume-next": () => setVolume(state.volume + 1),
    "volume-enter": openVolumeModal,
    // Buttons from slotsHTML carry no data-volume, so their slot is sought in the current volume.
    slot: ({ dataset }) => slotModal(Number(dataset.volume ?? state.volume), dataset.slot ?? ""),
  },
};
