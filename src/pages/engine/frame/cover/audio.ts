/** The chant behind the page: quiet, looping, and as the person left it. The altar lends the same element for a while. */
import { readText, writeText } from "../../../../platform/storage.ts";
import { byId } from "../elements.ts";

const AUDIO_KEY = "vesperlantium-audio-enabled-v1";
export const AUDIO_VOLUME = 0.12;

const chant = () => byId<HTMLAudioElement>("ambientAudio");

/** On, unless someone switched it off. */
export function audioPreferenceEnabled(): boolean {
  return readText(AUDIO_KEY) !== "false";
}

export function saveAudioPreference(enabled: boolean): void {
  writeText(AUDIO_KEY, String(enabled));
}

/** A browser may refuse to play; the chant then stays off and the button says so. */
export async function playAmbientAudio(): Promise<void> {
  const audio = chant();
  if (audioPreferenceEnabled()) {
    audio.volume = AUDIO_VOLUME;
    await audio.play().catch(() => {});
  } else audio.pause();
  syncAudioButton();
}

export async function toggleAmbientAudio(): Promise<void> {
  const starting = chant().paused;
  saveAudioPreference(starting);
  if (starting) await playAmbientAudio();
  else chant().pause();
}

/** The button tells what is heard, not what is wished. */
export function syncAudioButton(): void {
  const playing = !chant().paused;
  const label = playing ? "暂停圣咏" : "播放圣咏";
  const button = byId("audioToggle");
  button.classList.toggle("is-playing", playing);
  button.setAttribute("aria-pressed", String(playing));
  button.setAttribute("aria-label", label);
  button.title = label;
}
