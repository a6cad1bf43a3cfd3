import type { Feature } from "../frame/room.ts";
import { directoryModal } from "./directory.ts";
import { feedbackModal } from "./feedback.ts";
import { installModal } from "./install.ts";
import { legalModal } from "./legal.ts";
import { deleteRecord, recordModal } from "./record.ts";

/** The short dialogs that belong to no room: statement, directory, feedback, and the notes of this device. */
export const dialogs: Feature = {
  actions: {
    "open-legal": legalModal,
    "open-directory": directoryModal,
    "open-feedback": feedbackModal,
    install: installModal,
    "add-record": ({ dataset }) => recordModal(dataset.type),
    "delete-record": ({ dataset }) => deleteRecord(dataset.id),
  },
};
