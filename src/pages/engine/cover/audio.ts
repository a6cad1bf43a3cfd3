// filled by cover's own issue
export function audioPreferenceEnabled(): boolean {
  return false;
}
export async function playAmbientAudio(): Promise<void> {}
export async function toggleAmbientAudio(): Promise<void> {}
export function syncAudioButton(): void {}
