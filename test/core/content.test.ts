import assert from "node:assert/strict";
import test from "node:test";
import { COUNSELS, OPENINGS } from "../../content/messages/combined.ts";
import { PROVIDED_MESSAGES } from "../../content/messages/provided.ts";
import { buildMessages } from "../../src/core/messages/pool.ts";

test("the message pool holds 1000 different messages at the positions that browsers remember", () => {
  const messages = buildMessages();
  assert.equal(new Set(messages).size, 1000);
  assert.equal(messages.length, 1000);
  assert.equal(PROVIDED_MESSAGES.length, 272);
  assert.equal(messages[272], `${OPENINGS[0]}，${COUNSELS[0]}`);
  assert.equal(messages[975], `${OPENINGS[21]}，${COUNSELS[31]}`);
  assert.equal(messages[999], `${OPENINGS[22]}，${COUNSELS[23]}`);
});
