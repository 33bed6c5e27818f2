import { createReadStream, existsSync, readFileSync, statSync } from 'node:fs';
import { type IncomingMessage, type ServerResponse, createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { basename, extname } from 'node:path';
import type { Door } from '../src/engine/platform/Platform';
import { fileOf } from '../src/engine/platform/NodePlatform';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.png': 'image/png',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
  '.mp3': 'audio/mpeg',
};

/** No message of the game comes near this. */
const LARGEST_BODY = 4_000_000;

export interface Served {
  address: string;
  close(): Promise<void>;
}

/**
 * Serves the built site, and behind the same address everything that `door` answers. Only this machine can reach it. With
 * `debug` the page starts the game as a debug package, which has the testers' panels.
 */
export function serve(site: string, door: Door, port: number, debug = false): Promise<Served> {
  const server = createServer((request, response) => {
    answer(site, door, debug, request, response).catch((error: unknown) => {
      console.error(error);
      if (!response.headersSent) response.writeHead(500);
      response.end();
    });
  });
  return new Promise((done, fail) => {
    server.once('error', fail);
    server.listen(port, '127.0.0.1', () => {
      const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
      const close = (): Promise<void> =>
        new Promise((closed) => {
          server.close(() => closed());
          server.closeAllConnections();
        });
      done({ address, close });
    });
  });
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
  const body = await bodyOf(request);
  if (!body) return void response.writeHead(413).end();
  const headers = Object.fromEntries(Object.entries(request.headers).map(([name, value]) => [name, String(value)]));
  const { status, body: data } = await door({ method: request.method, url, headers, ...(body.length > 0 && { body }) });
  // A door without an answer is a connection that breaks off.
  if (status < 0) return void request.socket.destroy();
  response.writeHead(status, { 'content-length': data.length, 'cache-control': 'no-store' }).end(data);
}

function sendDebugPage(file: string, response: ServerResponse): void {
  const page = readFileSync(file, 'utf8').replace('httploginData = {', '$& isDebug: true,');
  response.writeHead(200, { 'content-type': TYPES['.html'], 'cache-control': 'no-store' }).end(page);
}

function sendFile(file: string, request: IncomingMessage, response: ServerResponse): void {
  // Files in bundles are named by their content; only the page and its settings ever change.
  const lasting = request.url?.startsWith('/remote/') ?? false;
  response.writeHead(200, {
    'content-type': TYPES[extname(file)] ?? 'application/octet-stream',
    'content-length': statSync(file).size,
    'cache-control': lasting ? 'public, max-age=31536000, immutable' : 'no-cache',
    ...(lasting && { 'access-control-allow-origin': '*' }),
    ...(existsSync(`${file}.map`) && { sourcemap: `${request.url}.map` }),
  });
  if (request.method === 'HEAD') response.end();
  else createReadStream(file).pipe(response);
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
