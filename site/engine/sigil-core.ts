/*
 * Publishes the sigil tracing functions as the frozen SigilCore, turning a debug flag into the log
 * function that the core expects.
 */
import { freezeDeep } from "../../src/core/freeze.ts";
import {
  coordinateForSigilId,
  coordinatesBySigilId,
  createDrawingTrace,
  createTrace,
  getHebrewNumbers,
  hebrewMap,
  reverseHebrewStr,
} from "../../src/core/sigil/trace.ts";
import { verify } from "../../src/core/sigil/verify.ts";
import { publish } from "../../src/platform/publish.ts";

/**
 * With true this gives console.debug, bound to its console; with false, or where no console
 * exists, it gives undefined.
 */
const logWhen = (debug: boolean) => (debug ? globalThis.console?.debug.bind(console) : undefined);

publish(
  "SigilCore",
  freezeDeep({
    hebrewMap,
    coordinatesBySigilId,
    reverseHebrewStr,
    getHebrewNumbers: (text: string, debug = true) => getHebrewNumbers(text, logWhen(debug)),
    coordinateForSigilId,
    // Logging is on unless the caller passes false.
    createTrace: (hebrewText: string, debug = true) => createTrace(hebrewText, logWhen(debug)),
    createDrawingTrace: (hebrewText: string, debug = true) => createDrawingTrace(hebrewText, logWhen(debug)),
    verify,
  }),
);
