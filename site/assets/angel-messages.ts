/*
 * Publishes the built messages, then throws if their count differs from MESSAGE_COUNT.
 */
import { buildMessages, MESSAGE_COUNT } from "../../src/core/messages/pool.ts";
import { publish } from "../../src/platform/publish.ts";

const messages = publish("ANGEL_MESSAGES", buildMessages());

if (messages.length !== MESSAGE_COUNT) throw new Error("天使讯息库必须恰好包含 1000 条唯一讯息");
