/*
 * Wraps fetch for JSON POSTs, with the app version in a header. As with fetch, an HTTP error
 * status still resolves; only a failed request rejects.
 */
import { ASSET_VERSION } from "../../../../contract/builds.ts";

/** Sends a record to this site's own server. */
export function post(address: string, body: object, keepalive = false): Promise<Response> {
  return fetch(address, {
    method: "POST",
    headers: { "Content-Type": "application/json", Accept: "application/json", "X-App-Version": ASSET_VERSION },
    body: JSON.stringify(body),
    credentials: "same-origin",
    cache: "no-store",
    keepalive,
  });
}
