// filled by telemetry's own issue
export function openFeedback(): void {}
export function closeFeedback(): void {}
export async function submitFeedback(event: Event): Promise<void> {
  event.preventDefault();
}
