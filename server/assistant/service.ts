import { GROUND, SOURCES, TASKS } from "../../content/assistant/instructions.ts";
import type { AiReadingRequest, ReadingAnswer } from "../../src/contract/assistant.ts";
import { Refusal } from "../endpoint.ts";
import type { TextService } from "../settings.ts";
import { formOf, readAnswer } from "./answer.ts";

/** The page stops waiting long before: whoever asks again finds the answer that came meanwhile. */
const PATIENCE_MS = 180_000;

/** Asks the language model. It gets the request's texts and learns nothing else, not even that there is a visitor. */
export async function askModel({ url, model, key }: TextService, request: AiReadingRequest): Promise<ReadingAnswer> {
  try {
    const response = await fetch(url, {
      method: "POST",
      headers: { "Content-Type": "application/json", ...(key && { Authorization: `Bearer ${key}` }) },
      body: JSON.stringify({ model, messages: messagesFor(request) }),
      redirect: "error", // the texts are meant for this address only
      signal: AbortSignal.timeout(PATIENCE_MS),
    });
    if (!response.ok) throw new Error(`HTTP ${response.status}`);
    const completion = await response.json();
    return readAnswer(completion?.choices?.[0]?.message?.content, request);
  } catch (fault) {
    console.error(`文字服务没有给出可用的回答：${reasonOf(fault)}`);
    throw new Refusal("文字服务这次没有给出可用的回答，请稍后再试。", 502);
  }
}

function messagesFor(request: AiReadingRequest) {
  const { kind, siteReading, context, originalReading, question } = request;
  const form = formOf(request);
  const task =
    form === "items" ? [TASKS[kind as "digest" | "actions"], SOURCES[siteReading ? "named" : "none"]] : [TASKS[form]];
  const material = siteReading
    ? {
        passages: Object.entries(siteReading.fields).map(([id, text]) => ({ id, where: siteReading.titles[id], text })),
      }
    : { day: context, paragraphs: originalReading };
  return [
    { role: "system", content: [GROUND, ...task].join("\n\n") },
    { role: "user", content: JSON.stringify({ ...material, question }) },
  ];
}

/** Only our own errors are told in full: others quote what they could not read, or the key. */
function reasonOf(fault: unknown): string {
  const { name, message, cause } = fault as Error & { cause?: { code?: string } };
  return name === "Error" ? message : (cause?.code ?? name);
}
