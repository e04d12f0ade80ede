import { createReadStream } from 'node:fs';
import { readFile, stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import path from 'node:path';
import { pipeline } from 'node:stream/promises';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.mp3': 'audio/mpeg',
  '.m4a': 'audio/mp4',
  '.wav': 'audio/wav',
  '.mp4': 'video/mp4',
  '.m3u8': 'application/vnd.apple.mpegurl',
  '.ts': 'video/mp2t',
  '.pdf': 'application/pdf',
};
const PACKABLE = new Set(['.html', '.js', '.css', '.json', '.map', '.svg', '.ttf']);
/** The bundler puts the content's own hash into a name, so such a file never changes; nor does a font. */
const LASTING = /[.-][0-9a-f]{32}\.|\.woff2$/;

const packers = {
  // Packing harder takes eight times as long for two per cent.
  br: (content: Buffer) => promisify(brotliCompress)(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } }),
  gzip: (content: Buffer) => promisify(gzip)(content, { level: 9 }),
};
type Packing = keyof typeof packers;
const packed = new Map<string, Promise<Buffer>>();

/** Packs a file once for all who ask for it; a changed file has another tag and is packed anew. */
function pack(file: string, tag: string, packing: Packing): Promise<Buffer> {
  const key = `${file} ${tag} ${packing}`;
  const known = packed.get(key) ?? readFile(file).then(packers[packing]);
  packed.set(key, known);
  return known;
}

function choosePacking(request: IncomingMessage, extension: string): Packing | undefined {
  if (!PACKABLE.has(extension)) return undefined;
  const accepted = String(request.headers['accept-encoding'] ?? '');
  return (['br', 'gzip'] as const).find((packing) => new RegExp(`\\b${packing}\\b`).test(accepted));
}

/** Players ask for parts of a recording. Gives the first and last byte, or null when none of it exists. */
export function readRange(header: string | undefined, size: number): [number, number] | null | undefined {
  const match = header?.match(/^bytes=(\d*)-(\d*)$/);
  if (!match || match[0] === 'bytes=-') return undefined;
  const [, from, to] = match;
  const first = from ? Number(from) : Math.max(0, size - Number(to));
  const last = from && to ? Math.min(Number(to), size - 1) : size - 1;
  return first <= last ? [first, last] : null;
}

/** Sends a file of the folder, or gives false when there is none of that name. */
export async function sendFile(
  folder: string,
  pathname: string,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<boolean> {
  const file = path.join(folder, path.normalize(decodeURIComponent(pathname)));
  if (!file.startsWith(folder + path.sep) || file.includes('\0')) return false;
  const facts = await stat(file).catch(() => undefined);
  if (!facts?.isFile()) return false;

  const extension = path.extname(file);
  const packing = choosePacking(request, extension);
  const tag = `"${facts.size.toString(36)}-${Math.floor(facts.mtimeMs).toString(36)}${packing ? `-${packing}` : ''}"`;
  response.setHeader('Content-Type', TYPES[extension] ?? 'application/octet-stream');
  response.setHeader('Cache-Control', LASTING.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache');
  response.setHeader('ETag', tag);
  response.appendHeader('Vary', 'Accept-Encoding');
  if (request.headers['if-none-match'] === tag) {
    response.writeHead(304).end();
    return true;
  }
  if (packing) {
    const content = await pack(file, tag, packing);
    response.writeHead(200, { 'Content-Encoding': packing, 'Content-Length': content.length });
    response.end(request.method === 'HEAD' ? undefined : content);
    return true;
  }

  response.setHeader('Accept-Ranges', 'bytes');
  const range = readRange(request.headers.range, facts.size);
  if (range === null) {
    response.writeHead(416, { 'Content-Range': `bytes */${facts.size}` }).end();
    return true;
  }
  const [start, end] = range ?? [0, facts.size - 1];
  if (range) response.setHeader('Content-Range', `bytes ${start}-${end}/${facts.size}`);
  response.writeHead(range ? 206 : 200, { 'Content-Length': end - start + 1 });
  if (request.method === 'HEAD' || facts.size === 0) response.end();
  else await pipeline(createReadStream(file, { start, end }), response);
  return true;
}
