import { AI_READING, type AiReadingRequest, type ReadingAnswer } from "../../src/contract/assistant.ts";
import { readRequest } from "../assistant/request.ts";
import { askModel } from "../assistant/service.ts";
import { findAnswer, forgetOldAnswers, keepAnswer, type Place, placeFor } from "../assistant/store.ts";
import { type Call, type Endpoint, Refusal } from "../endpoint.ts";

const MOST_NEW_ANSWERS = 30;
const WITHIN_MS = 10 * 60_000;

/** What is being written now, by digest: an equal request waits for the same answer. */
const writing = new Map<string, Promise<ReadingAnswer>>();
/** Who asked for a new answer in the last minutes. It is known here only, and forgotten soon. */
let recent: { address: string; at: number }[] = [];

/** Has a language model explain the page's words. */
export const aiReading: Endpoint = {
  path: AI_READING,
  bodyLimit: 256 * 1024,
  get({ db, now, settings: { textService } }) {
    forgetOldAnswers(db, now);
    return { json: { ok: true, enabled: textService?.enabled !== false, configured: Boolean(textService?.url) } };
  },
  async post(call) {
    forgetOldAnswers(call.db, call.now);
    const request = readRequest(call.body);
    const place = await placeFor(request);
    const kept = findAnswer(call.db, place);
    if (kept) return { json: { ok: true, cached: true, ...kept } };
    const answer = await (writing.get(place.digest) ?? begin(call, request, place));
    return { json: { ok: true, cached: false, ...answer } };
  },
};

/** The answer is written to its end and kept, also when the page has stopped waiting. */
function begin({ db, now, address, settings: { textService } }: Call, request: AiReadingRequest, place: Place) {
  if (textService?.enabled === false) throw new Refusal("管理员暂时关闭了 michael，只能再看保存过的内容。", 503);
  if (!textService?.url) throw new Refusal("这里还没有连接文字服务，只能再看保存过的内容。", 503);
  countIn(address, now.getTime());
  const answer = askModel(textService, request)
    .then((written) => {
      keepAnswer(db, place, new Date(), written);
      return written;
    })
    .finally(() => writing.delete(place.digest));
  writing.set(place.digest, answer);
  return answer;
}

function countIn(address: string, at: number): void {
  recent = recent.filter((one) => one.at > at - WITHIN_MS);
  if (recent.filter((one) => one.address === address).length >= MOST_NEW_ANSWERS) {
    throw new Refusal("十分钟里已经解读了很多次，歇一会儿再来。保存过的内容仍可直接看。", 429);
  }
  recent.push({ address, at });
}
