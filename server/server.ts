/*
 * Opens the database, starts the HTTP server and returns its address together with a way to stop
 * it. Each request first gets the common headers, then goes to the API if its path starts with
 * /api/, or else to the files if it is a GET or HEAD. What either of them throws is caught, logged
 * and ended here.
 */
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { answerApi } from "./api.ts";
import { openDatabase } from "./database.ts";
import { answerFile } from "./files.ts";
import type { Settings } from "./settings.ts";

/**
 * Pages carry scripts and styles of their own and frame each other; scenes decode in workers and WebAssembly; the
 * module runner frames outside addresses that the person asks for. Nobody else may frame us.
 */
const CONTENT_SECURITY = [
  "default-src 'self'",
  "script-src 'self' 'unsafe-inline' 'wasm-unsafe-eval' blob:",
  "style-src 'self' 'unsafe-inline'",
  "img-src 'self' data: blob:",
  "media-src 'self' data: blob:",
  "font-src 'self' data:",
  "connect-src 'self' data: blob:",
  "worker-src 'self' blob:",
  "frame-src 'self' blob: https: http:",
  "frame-ancestors 'self'",
  "base-uri 'self'",
  "form-action 'self'",
  "object-src 'none'",
].join("; ");

const HEADERS = {
  "Content-Security-Policy": CONTENT_SECURITY,
  "X-Content-Type-Options": "nosniff",
  "X-Frame-Options": "SAMEORIGIN",
  "Referrer-Policy": "same-origin",
};

export async function startServer(settings: Settings) {
  const { host, port, dataDir, publicDir } = settings;
  const db = openDatabase(dataDir);
  const server = createServer(async (request, response) => {
    for (const [name, value] of Object.entries(HEADERS)) response.setHeader(name, value);
    try {
      // Joined as text, not resolved against a base: there, a path such as "//other/x" would be
      // read as a host.
      const url = new URL(`http://localhost${request.url}`);
      if (url.pathname.startsWith("/api/")) await answerApi(request, response, url, { db, settings });
      else if (request.method === "GET" || request.method === "HEAD")
        await answerFile(request, response, url, publicDir);
      else response.writeHead(405, { Allow: "GET, HEAD" }).end();
    } catch (failure) {
      console.error(failure);
      // Once headers are out, the status can't change; cutting the connection shows that the
      // answer is incomplete.
      if (response.headersSent) response.destroy();
      else response.writeHead(500).end();
    }
  });
  // Waits until the port is bound, so the address below can be read, also for port 0, where the
  // system picks one.
  await new Promise<void>((ready, fail) => {
    server.once("error", (failure: NodeJS.ErrnoException) =>
      fail(failure.code === "EADDRINUSE" ? new Error(`端口 ${port} 已被占用，请用 PORT 另选一个。`) : failure),
    );
    server.listen(port, host, ready);
  });
  // A wildcard address is shown as localhost, and IPv6 needs brackets in a URL: "::1" becomes
  // "[::1]".
  const shown = host === "0.0.0.0" || host === "::" ? "localhost" : host.includes(":") ? `[${host}]` : host;
  return {
    address: `http://${shown}:${(server.address() as AddressInfo).port}/`,
    async stop() {
      // Connections are cut first because close waits for open ones; the database goes last.
      server.closeAllConnections();
      await new Promise((closed) => server.close(closed));
      db.close();
    },
  };
}
