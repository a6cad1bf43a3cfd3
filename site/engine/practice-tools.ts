import { practiceJournal } from "../../src/pages/engine/journal/journal.ts";
import { publish } from "../../src/platform/publish.ts";
import "../original/practice-tools.ts";

/** Only from this page do others reach the journal. */
publish("VesperPracticeDB", practiceJournal);
