import { existsSync, readFileSync, statSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { type IncomingMessage, type ServerResponse, createServer } from 'node:http';
import { type AddressInfo, isIP } from 'node:net';
import { networkInterfaces } from 'node:os';
import { basename, extname } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import { fileOf } from '../src/engine/platform/NodePlatform';
import type { Door } from '../src/engine/platform/Platform';
import { brotli, compressedBeside, TEXT } from './compress';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.txt': 'text/plain; charset=utf-8',
  '.png': 'image/png',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
  '.mp3': 'audio/mpeg',
};

/** The best first. Browsers ask for brotli only over HTTPS and from this machine. */
const ENCODINGS: Readonly<Record<string, (data: Buffer) => Promise<Buffer>>> = {
  br: (data) => brotli(data, 9),
  gzip: promisify(gzip),
};

/** No message of the game comes near this. */
const LARGEST_BODY = 4_000_000;

export interface Served {
  address: string;
  close(): Promise<void>;
}

export interface ServeOptions {
  /** The page starts the game as a debug package, which has the testers' panels. */
  debug?: boolean;
  /** The address to listen on. Without it only this machine can reach the game. */
  host?: string | undefined;
}

/** Serves the built site, and behind the same address everything that `door` answers. */
export function serve(site: string, door: Door, port: number, options: ServeOptions = {}): Promise<Served> {
  const { debug = false, host = '127.0.0.1' } = options;
  const server = createServer((request, response) => {
    if (!isOurName(request.headers.host, host)) return sendAdvice(response);
    answer(site, door, debug, request, response).catch((error: unknown) => {
      // Not when the player has left in the middle of a request.
      if (error !== request.errored) console.error(error);
      if (!response.headersSent) response.writeHead(500);
      response.end();
    });
  });
  return new Promise((done, fail) => {
    server.once('error', fail);
    server.listen(port, host, () => {
      const address = `http://${reachableAs(host)}:${(server.address() as AddressInfo).port}`;
      const close = (): Promise<void> =>
        new Promise((closed) => {
          server.close(() => closed());
          server.closeAllConnections();
        });
      done({ address, close });
    });
  });
}

/** A page of another site can point a name of its own at this machine, but no address, and not "localhost". */
function isOurName(header = '', host: string): boolean {
  const name = URL.canParse(`http://${header}`) ? new URL(`http://${header}`).hostname : '';
  return name === 'localhost' || name === host.toLowerCase() || isIP(name.replace(/^\[|\]$/g, '')) !== 0;
}

/** To who has typed this machine's name, such as "my-pc.local". */
function sendAdvice(response: ServerResponse): void {
  response.writeHead(403, { 'content-type': TYPES['.html'] }).end(`<!doctype html>
<meta name="viewport" content="width=device-width" />
<title>Garden Heroes</title>
<p>Garden Heroes does not open under this name. Type the machine's address, such as http://192.168.1.20:8080; <code>npm start</code> prints it.</p>
`);
}

/** Any page can make a browser send requests here, but the browser tells whose they are. */
function isForeign({ headers }: IncomingMessage): boolean {
  const site = headers['sec-fetch-site'];
  if (site === 'cross-site' || site === 'same-site') return true;
  return headers.origin !== undefined && headers.origin.replace(/^https?:\/\//, '') !== headers.host;
}

/** What a player types to get here. A server that listens everywhere is meant for others, such as a phone. */
function reachableAs(host: string): string {
  if (host !== '0.0.0.0' && host !== '::') return isIP(host) === 6 ? `[${host}]` : host;
  const all = Object.values(networkInterfaces()).flat();
  return all.find((one) => one?.family === 'IPv4' && !one.internal)?.address ?? '127.0.0.1';
}

async function answer(
  site: string,
  door: Door,
  debug: boolean,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  const url = `http://${request.headers.host ?? 'localhost'}${request.url ?? '/'}`;
  const reads = request.method === 'GET' || request.method === 'HEAD';
  const file = reads && URL.canParse(url) ? fileOf(site, url, new URL(url).origin) : undefined;
  if (file && debug && basename(file) === 'index.html') return sendDebugPage(file, response);
  if (file) return sendFile(file, request, response);

  if (request.method !== 'GET' && request.method !== 'POST') return void response.writeHead(405).end();
  if (isForeign(request)) return void response.writeHead(403).end();
  const body = await bodyOf(request);
  if (!body) return void response.writeHead(413).end();
  const headers = Object.fromEntries(Object.entries(request.headers).map(([name, value]) => [name, String(value)]));
  const answered = await door({ method: request.method, url, headers, ...(body.length > 0 && { body }) });
  const { status, body: data } = answered;
  // A door without an answer is a connection that breaks off.
  if (status < 0) return void request.socket.destroy();
  response
    .writeHead(status, { ...answered.headers, 'content-length': data.length, 'cache-control': 'no-store' })
    .end(data);
}

function sendDebugPage(file: string, response: ServerResponse): void {
  const page = readFileSync(file, 'utf8').replace('httploginData = {', '$& isDebug: true,');
  response.writeHead(200, { 'content-type': TYPES['.html'], 'cache-control': 'no-store' }).end(page);
}

/** What the build has not compressed yet: each state of a file is compressed once. */
const compressed = new Map<string, Buffer>();

async function sendFile(file: string, request: IncomingMessage, response: ServerResponse): Promise<void> {
  // Files in bundles are named by their content; only the page and its settings ever change.
  const lasting = request.url?.startsWith('/remote/') ?? false;
  const accepted = TEXT.test(file) ? (request.headers['accept-encoding'] ?? '').split(/\W+/) : [];
  const [encoding, compress] = Object.entries(ENCODINGS).find(([name]) => accepted.includes(name)) ?? [];
  const key = `${encoding} ${file} ${statSync(file).mtimeMs}`;
  const beside = encoding === 'br' ? compressedBeside(file) : undefined;
  const data =
    beside || !compress
      ? await readFile(beside ?? file)
      : (compressed.get(key) ?? (await compress(await readFile(file))));
  if (compress && !beside) compressed.set(key, data);
  response.writeHead(200, {
    ...(encoding && { 'content-encoding': encoding }),
    vary: 'accept-encoding',
    'content-type': TYPES[extname(file)] ?? 'application/octet-stream',
    'content-length': data.length,
    'cache-control': lasting ? 'public, max-age=31536000, immutable' : 'no-cache',
    ...(lasting && { 'access-control-allow-origin': '*' }),
    ...(existsSync(`${file}.map`) && { sourcemap: `${request.url}.map` }),
  });
  response.end(request.method === 'HEAD' ? undefined : data);
}

async function bodyOf(request: IncomingMessage): Promise<Uint8Array | undefined> {
  const parts: Buffer[] = [];
  let size = 0;
  for await (const part of request as AsyncIterable<Buffer>) {
    size += part.length;
    if (size > LARGEST_BODY) return undefined;
    parts.push(part);
  }
  return Buffer.concat(parts);
}
