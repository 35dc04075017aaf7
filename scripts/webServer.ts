/** The built web application and the local back end from one process and one origin. */
import { readdir, readFile } from 'node:fs/promises';
import { extname, join } from 'node:path';
import type { AddressInfo } from 'node:net';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import { serve } from '@hono/node-server';
import type { Hono } from 'hono';
import { sockets } from '../backend/sockets.ts';

const types: Record<string, string> = {
  '.css': 'text/css',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.pdf': 'application/pdf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.webp': 'image/webp',
};

/** As the README asks of every host; here the back end has no address of its own. */
const policy = [
  "script-src 'self'",
  "style-src 'self' 'unsafe-inline'",
  "img-src 'self' data: blob:",
  "connect-src 'self' blob:",
  "frame-src 'self' https://www.youtube-nocookie.com",
  "frame-ancestors 'none'",
].join('; ');

const brotli = async (data: Uint8Array, quality: number) =>
  new Uint8Array(
    await promisify(brotliCompress)(data, { params: { [constants.BROTLI_PARAM_QUALITY]: quality } }),
  );
const packers = {
  br: (data: Uint8Array) => brotli(data, 5),
  gzip: async (data: Uint8Array) => new Uint8Array(await promisify(gzip)(data)),
};

/**
 * Packs each file once, when somebody first asks for it: quickly, and for a server that lasts once more, a tenth
 * smaller.
 */
function packing(isLasting: boolean) {
  const packed = new Map<string, Promise<Uint8Array<ArrayBuffer>>>();
  let packedBetter = Promise.resolve();
  return (path: string, data: Uint8Array<ArrayBuffer>, accepted = '') => {
    const encoding = (['br', 'gzip'] as const).find((name) => accepted.includes(name));
    // Pictures, sounds and films are packed already.
    if (!encoding || !/\.(css|html|ico|js|json|svg|ttf)$/.test(path)) return undefined;
    const key = `${encoding} ${path}`;
    const known = packed.get(key);
    const body = known ?? packers[encoding](data);
    packed.set(key, body);
    if (!known && encoding === 'br' && isLasting)
      packedBetter = packedBetter
        .then(() => brotli(data, 11))
        .then((smaller) => void packed.set(key, Promise.resolve(smaller)));
    return { encoding, body };
  };
}

/** Adds the files of a build; every other page address opens the application itself. */
export async function addWebFiles(app: Hono, folder: string, isLasting = false) {
  // Held in memory: a newer build may replace the folder while this server runs.
  const files = new Map<string, Uint8Array<ArrayBuffer>>();
  for (const entry of await readdir(folder, { recursive: true, withFileTypes: true })) {
    if (!entry.isFile()) continue;
    const path = join(entry.parentPath, entry.name);
    files.set(path.slice(join(folder).length).replaceAll('\\', '/'), new Uint8Array(await readFile(path)));
  }
  const pack = packing(isLasting);
  app.get('*', async (c) => {
    const { path } = c.req;
    // A page that the application shows must not be the application again.
    const isInside = c.req.header('Sec-Fetch-Dest') === 'iframe';
    // Links name hospitals and doctors, whose names have dots: a browser tells a page from a file.
    const isFile = extname(path) && !c.req.header('Accept')?.includes('text/html');
    const found = files.has(path) ? path : isFile || isInside ? undefined : '/index.html';
    if (!found) return c.notFound();
    const file = files.get(found)!;
    const packed = pack(found, file, c.req.header('Accept-Encoding'));
    return c.body(packed ? await packed.body : file, 200, {
      ...(packed && { 'Content-Encoding': packed.encoding }),
      Vary: 'Accept-Encoding',
      'Content-Type': types[extname(found)] ?? 'application/octet-stream',
      ...(found === '/index.html' && { 'Content-Security-Policy': policy }),
      // These have a name of their own for each content.
      'Cache-Control': /^\/(_expo|assets)\//.test(found) ? 'public, max-age=31536000, immutable' : 'no-cache',
    });
  });
}

export async function listen(app: Hono, port: number) {
  const server = serve({ fetch: app.fetch, websocket: sockets(), port, hostname: '127.0.0.1' });
  await new Promise<void>((resolve, reject) => {
    server.once('listening', resolve);
    server.once('error', reject);
  });
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    close: () => {
      server.close();
      if ('closeAllConnections' in server) server.closeAllConnections();
    },
  };
}
