/*
 * Answers requests for files below the public folder. findFile turns the address into a file, a
 * folder that needs a redirect, or nothing; answerFile then settles in turn the redirect, the 404,
 * the 304 for a copy that is still current, compressed text, and last the streamed file or a part
 * of it. Compressible types are read whole and kept in memory under the file's tag, while other
 * types and requests with a range are streamed from disk.
 */
import { createReadStream, type Stats } from "node:fs";
import { readFile, stat } from "node:fs/promises";
import type { IncomingMessage, ServerResponse } from "node:http";
import { extname, resolve, sep } from "node:path";
import { pipeline } from "node:stream/promises";
import { promisify } from "node:util";
import { brotliCompress, constants, gzip } from "node:zlib";

const TYPES: Record<string, string> = {
  ".css": "text/css; charset=utf-8",
  ".glb": "model/gltf-binary",
  ".gltf": "model/gltf+json",
  ".html": "text/html; charset=utf-8",
  ".ico": "image/x-icon",
  ".jpg": "image/jpeg",
  ".js": "text/javascript; charset=utf-8",
  ".json": "application/json; charset=utf-8",
  ".m4a": "audio/mp4",
  ".mjs": "text/javascript; charset=utf-8",
  ".mp3": "audio/mpeg",
  ".mp4": "video/mp4",
  ".png": "image/png",
  ".svg": "image/svg+xml; charset=utf-8",
  ".txt": "text/plain; charset=utf-8",
  ".wasm": "application/wasm",
  ".webm": "video/webm",
  ".webmanifest": "application/manifest+json; charset=utf-8",
  ".webp": "image/webp",
  ".woff2": "font/woff2",
};
const COMPRESSIBLE = /^(text|application\/(json|manifest)|image\/svg|model\/gltf\+json)/;

/** Serves one file of the built site, whole or in part. Nothing outside the site can be reached. */
export async function answerFile(request: IncomingMessage, response: ServerResponse, url: URL, publicDir: string) {
  const found = await findFile(url.pathname, publicDir);
  if (found === "folder") {
    // Two slashes at the start would send the browser to another host.
    response.writeHead(308, { Location: `${url.pathname.replace(/^\/+/, "/")}/${url.search}` }).end();
    return;
  }
  if (!found) {
    // Only a request that accepts HTML gets the page; a script or an image gets the short plain
    // text, as does everyone if 404.html can't be read.
    const forReading = request.headers.accept?.includes("text/html");
    const page = forReading && (await readFile(resolve(publicDir, "404.html")).catch(() => undefined));
    response.writeHead(404, { "Content-Type": page ? TYPES[".html"] : TYPES[".txt"], "Cache-Control": "no-cache" });
    response.end(page || "没有这一页。");
    return;
  }
  const { path, info } = found;
  const type = TYPES[extname(path)] ?? "application/octet-stream";
  // Size and modification time in base 36: a file of 1296 bytes has a tag that starts with "100-".
  // The same tag decides whether an entry in packed is still good.
  const tag = `"${info.size.toString(36)}-${Math.trunc(info.mtimeMs).toString(36)}"`;
  // Addresses keep their names between versions, so every use asks whether its copy is still the newest.
  const headers: Record<string, string | number> = { "Content-Type": type, "Cache-Control": "no-cache", ETag: tag };
  if (request.headers["if-none-match"]?.includes(tag)) {
    response.writeHead(304, headers).end();
    return;
  }
  const whole = request.method === "HEAD";
  // Ranges count bytes of the uncompressed file, so a request with one skips compression and goes
  // on to the stream.
  if (COMPRESSIBLE.test(type) && !request.headers.range) {
    const { encoding, bytes } = await compressed(path, tag, String(request.headers["accept-encoding"] ?? ""));
    if (encoding) headers["Content-Encoding"] = encoding;
    response.writeHead(200, { ...headers, Vary: "Accept-Encoding", "Content-Length": bytes.length });
    response.end(whole ? undefined : bytes);
    return;
  }
  const range = readRange(request.headers.range, info.size);
  headers["Accept-Ranges"] = "bytes";
  if (range === "outside") {
    response.writeHead(416, { ...headers, "Content-Range": `bytes */${info.size}` }).end();
    return;
  }
  // The end is inclusive: 0 to 99 makes a length of 100. An empty file gets the end -1 and so the
  // length 0.
  const { start, end } = range ?? { start: 0, end: info.size - 1 };
  if (range) headers["Content-Range"] = `bytes ${start}-${end}/${info.size}`;
  response.writeHead(range ? 206 : 200, { ...headers, "Content-Length": end - start + 1 });
  // HEAD has its headers by now and needs no body; an empty file has no last byte that a stream
  // could read up to.
  if (whole || info.size === 0) response.end();
  else {
    // Unlike a bare pipe it closes the file when a visitor breaks off.
    await pipeline(createReadStream(path, { start, end }), response).catch(() => response.destroy());
  }
}

async function findFile(pathname: string, publicDir: string) {
  let name: string;
  try {
    name = decodeURIComponent(pathname);
  } catch {
    return undefined;
  }
  const root = resolve(publicDir);
  // The dot in front makes the name relative; without it, resolve would take "/a.css" as a path
  // from the root of the disk.
  const path = resolve(root, `.${name.replaceAll("\\", "/")}`);
  // The separator matters: with root "public", a plain prefix test would also let through a
  // neighbour such as "public-old".
  if (name.includes("\0") || (path !== root && !path.startsWith(root + sep))) return undefined;
  const info = await stat(path).catch(() => undefined);
  if (info?.isFile()) return name.endsWith("/") ? undefined : { path, info };
  if (!info?.isDirectory()) return undefined;
  const index = resolve(path, "index.html");
  const page: Stats | undefined = await stat(index).catch(() => undefined);
  if (!page?.isFile()) return undefined;
  // Without the slash at the end, relative links in index.html would resolve against the parent
  // folder, so the caller redirects first.
  return name.endsWith("/") ? { path: index, info: page } : "folder";
}

/**
 * With a size of 1000, "bytes=200-299" gives 200 to 299, while "bytes=900-" and "bytes=-100" both
 * give 900 to 999. A malformed header or a list of several ranges gives undefined, and the whole
 * file is sent.
 */
function readRange(header: string | undefined, size: number) {
  const match = /^bytes=(\d*)-(\d*)$/.exec(header ?? "");
  if (!match || (!match[1] && !match[2])) return undefined;
  const start = match[1] ? Number(match[1]) : Math.max(0, size - Number(match[2]));
  const end = match[1] && match[2] ? Math.min(Number(match[2]), size - 1) : size - 1;
  return start > end || start >= size ? ("outside" as const) : { start, end };
}

/**
 * One entry for each pair of encoding and path. A changed file overwrites its entry, so old
 * versions don't pile up.
 */
const packed = new Map<string, { tag: string; bytes: Buffer }>();

async function compressed(path: string, tag: string, accepted: string) {
  // Brotli wins when both are accepted. With neither, the plain bytes are kept under an empty
  // encoding.
  const encoding = /\bbr\b/.test(accepted) ? "br" : /\bgzip\b/.test(accepted) ? "gzip" : "";
  const key = `${encoding} ${path}`;
  const known = packed.get(key);
  if (known?.tag === tag) return { encoding, bytes: known.bytes };
  const plain = await readFile(path);
  const bytes =
    encoding === "br"
      ? await promisify(brotliCompress)(plain, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } })
      : encoding === "gzip"
        ? await promisify(gzip)(plain)
        : plain;
  packed.set(key, { tag, bytes });
  return { encoding, bytes };
}
