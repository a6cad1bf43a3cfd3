/** What the page's own controls do, in the order they are wired. */
import { PROFILES_KEY } from "../../../contract/profiles.ts";
import { renderAngelCalendar } from "../calendar/view.ts";
import { compareChosenRecords } from "../compare/pair.ts";
import { syncAudioButton, toggleAmbientAudio } from "../cover/audio.ts";
import { openApplication, syncDisclaimerActions } from "../cover/entry.ts";
import { drawMessage } from "../daily/messages.ts";
import { byId, on } from "../elements.ts";
import { animateSigil } from "../guardian/sigil.ts";
import { revealElement } from "../page.ts";
import { showPanel } from "../panels/show.ts";
import { observationLocationForRecord } from "../places/locations.ts";
import {
  changeBirthCountry,
  changeObservationCountry,
  populateCities,
  populateDistricts,
  populateLocations,
  populateObservationCities,
  populateObservationDistricts,
  updateCoordinates,
} from "../places/pickers.ts";
import { handleSubmit } from "../profiles/form.ts";
import { setFormStatus } from "../profiles/form-status.ts";
import { updateObservationLocation } from "../profiles/observation.ts";
import { activateSavedProfile, clearSavedArchive, followOtherTabs } from "../profiles/restore.ts";
import { submitPsalmName, useGuardianPsalmName } from "../psalm/view.ts";
import { renderDashboard } from "../sky.ts";
import { state } from "../state.ts";
import { closeFeedback, openFeedback, submitFeedback } from "../telemetry/feedback.ts";
import { stopTelemetry } from "../telemetry/session.ts";
import { refreshAfterForeground } from "./foreground.ts";

/**
 * Has to run once, after the panels' elements exist: the tabs, portal controls and calendar ranges
 * are collected at this moment, and one that is added later gets no listener.
 */
export function wireListeners(): void {
  on("disclaimerDetails", "toggle", syncDisclaimerActions);
  on("disclaimerConfirmed", "change", syncDisclaimerActions);
  on("enterApp", "click", openApplication);
  on("feedbackOpen", "click", openFeedback);
  on("feedbackClose", "click", closeFeedback);
  on("feedbackForm", "submit", submitFeedback);
  wirePanels();
  wirePlaces();
  wireReadings();
  wireDaily();
  on("clearArchive", "click", clearSavedArchive);
  on("compareRecords", "click", compareChosenRecords);
  on(document, "visibilitychange", () => {
    // The event also comes when the page is being hidden, and then there is nothing to refresh.
    if (document.visibilityState === "visible") refreshAfterForeground();
  });
  // Coming back to the tab can bring both this event and the one above, so refreshAfterForeground
  // has to bear two runs in a row.
  on(window, "focus", refreshAfterForeground);
  // A page that is restored from the browser's back/forward cache and left again doesn't stop the
  // telemetry a second time.
  addEventListener("pagehide", stopTelemetry, { once: true });
  addEventListener("storage", ({ key }) => {
    // Browsers send this event to the other open pages, not to the one that wrote. The key is null
    // when the whole storage was cleared, which takes the profiles with it.
    if (key === PROFILES_KEY || key === null) followOtherTabs();
  });
}

function wirePanels(): void {
  on("brandHome", "click", () => showPanel("celestialPanel"));
  for (const tab of document.querySelectorAll<HTMLElement>(".category-tab")) {
    on(tab, "click", () => showPanel(tab.dataset.panel ?? ""));
  }
  // Controls anywhere on the page can lead to a panel by carrying this attribute; they needn't be
  // tabs.
  for (const control of document.querySelectorAll<HTMLElement>("[data-panel-target]")) {
    on(control, "click", () => showPanel(control.dataset.panelTarget ?? ""));
  }
}

function wirePlaces(): void {
  const profile = byId<HTMLSelectElement>("currentProfile");
  on(profile, "change", () => {
    if (profile.value) activateSavedProfile(profile.value);
    // Choosing nobody changes nothing: the person in use stays named.
    else profile.value = state.currentRecord?.id ?? "";
  });
  on("observationCountry", "change", changeObservationCountry);
  // The arrow function keeps the event object from arriving as an argument.
  on("observationProvince", "change", () => populateObservationCities());
  // The districts are filled before the location is updated. In the other order the update would
  // run while the list of the former city still stood.
  on("observationCity", "change", () => {
    populateObservationDistricts();
    updateObservationLocation();
  });
  on("observationPlace", "change", updateObservationLocation);
  on("birthCountry", "change", changeBirthCountry);
  on("birthProvince", "change", () => {
    populateCities();
    updateCoordinates();
  });
  // The same order as for the observation city: first the districts, then the coordinates.
  on("birthCity", "change", () => {
    populateDistricts();
    updateCoordinates();
  });
  on("birthPlace", "change", updateCoordinates);
  on("profileForm", "submit", handleSubmit);
  on("profileForm", "reset", () =>
    // The browser empties the fields only after this event.
    setTimeout(() => {
      populateLocations();
      updateCoordinates();
      setFormStatus("");
    }),
  );
}

function wireReadings(): void {
  // Shared by the replay button and the portal's event. The record is looked up when one of them
  // happens, so the sigil is that of the person in use then, and without a person nothing moves.
  const replaySigil = () => {
    if (state.currentRecord) animateSigil(state.currentRecord.guardianAngel.sigil);
  };
  on("replaySigil", "click", replaySigil);
  on(window, "guardian-portal-entered", replaySigil);
  on("refreshTodayDashboard", "click", () => {
    // Person, place and time are all taken at the click, so a profile chosen after the wiring is
    // the one that gets computed.
    const record = state.currentRecord;
    renderDashboard(record, observationLocationForRecord(record), new Date());
  });
  for (const range of document.querySelectorAll<HTMLElement>("[data-calendar-days]")) {
    on(range, "click", () => {
      // Only 30 gives the long range. Another number, or an attribute that doesn't parse and
      // becomes NaN, falls back to 7.
      state.calendarRangeDays = Number(range.dataset.calendarDays) === 30 ? 30 : 7;
      // The range isn't an argument here, so it has to stand in the state before this call.
      renderAngelCalendar(state.currentRecord, new Date());
    });
  }
  on("psalmTalismanForm", "submit", submitPsalmName);
  on("useGuardianPsalmName", "click", useGuardianPsalmName);
}

function wireDaily(): void {
  const prayed = byId<HTMLInputElement>("prayerConfirmed");
  const listen = byId<HTMLButtonElement>("listenMessage");
  // Taking the tick away locks the button again.
  on(prayed, "change", () => {
    listen.disabled = !prayed.checked;
  });
  on(listen, "click", drawMessage);
  on("audioToggle", "click", toggleAmbientAudio);
  // The button follows the audio element's own events, so it also stays right when something other
  // than the button starts or stops the sound.
  on("ambientAudio", "play", syncAudioButton);
  on("ambientAudio", "pause", syncAudioButton);
}

/** The way back from a fortune that refuses a chart to the form that can mend it. */
export function wireRepair(): void {
  on("dailyFortuneRepair", "click", () => {
    // The panel is opened first, because a form inside a hidden panel has no place on the page
    // that could be brought into view.
    showPanel("celestialPanel");
    revealElement(byId("profileForm"));
    setFormStatus("请核对出生地点、日期与时间后重新计算星盘。");
  });
}
