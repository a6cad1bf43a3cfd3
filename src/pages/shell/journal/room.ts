import type { Room } from "../frame/room.ts";
import { practiceDetailModal } from "./detail.ts";
import { practiceFormModal } from "./form.ts";
import { loadRecordsData } from "./list.ts";
import { recordsView } from "./view.ts";

/** The practice journal. The engine page keeps it; this tab reads and writes the same entries. */
export const journal: Room = {
  view: recordsView,
  open: loadRecordsData,
  actions: {
    "add-practice": practiceFormModal,
    "refresh-records": loadRecordsData,
    "practice-detail": ({ dataset }) => practiceDetailModal(dataset.id!),
  },
};
