/** The phone's way to the back end: requests, and sockets. */
import type { Clock } from './clock.ts';

type Init = { method?: string; headers?: [string, string][] };
export type Asked = { method: string; path: string; body: string };
export type Answer = {
  status: number;
  headers: [string, string][];
  url: string;
  whole?: Buffer;
  /** Of what stays open. */
  parts?: ReadableStream<Uint8Array>;
};
/** What a journey makes of the text of an answer on its way to the phone. */
export type Change = (asked: Asked, text: string) => string;

/** Nobody waits for these: they stay open for what may come. */
const lasting = /\/(subscribe|stream)\b/;

export function createNetwork(backend: string, clock: Clock, change: Change = (_, text) => text) {
  let waiting = 0;

  /** The addresses of the build lead to the back end of this run. */
  const here = (address: string) => {
    const { pathname, search } = new URL(address, backend);
    return new URL(pathname + search, backend);
  };

  async function ask(
    address: string,
    { method = 'GET', headers }: Init = {},
    body?: Uint8Array,
    signal?: AbortSignal,
  ) {
    const { pathname, href } = here(address);
    const isLasting = lasting.test(pathname);
    if (!isLasting) waiting += 1;
    try {
      const answer = await fetch(href, { method, headers, body: body as BodyInit, signal });
      const about: Answer = { status: answer.status, headers: [...answer.headers], url: address };
      if (pathname.endsWith('/stream')) return { ...about, parts: answer.body! };
      const isData = answer.headers.get('content-type')?.includes('json');
      const whole = isData
        ? Buffer.from(
            change(
              { method, path: pathname, body: body ? Buffer.from(body).toString() : '' },
              await answer.text(),
            ),
          )
        : Buffer.from(await answer.arrayBuffer());
      return { ...about, whole };
    } finally {
      if (!isLasting) waiting -= 1;
    }
  }

  /** Messages reach the application one after another, as its other work does. */
  function connect(tell: (event: string, data: object) => void) {
    const sockets = new Map<number, WebSocket>();
    const hear = (socket: WebSocket, id: number) => {
      const on = (event: string, name: string, read: (event: Event) => object) =>
        socket.addEventListener(event, (given) => clock.add(() => tell(name, { id, ...read(given) })));
      on('open', 'websocketOpen', () => ({ protocol: socket.protocol }));
      on('message', 'websocketMessage', (event) => ({ type: 'text', data: (event as MessageEvent).data }));
      on('error', 'websocketFailed', () => ({ message: 'The connection failed.' }));
      on('close', 'websocketClosed', (event) => ({ code: (event as CloseEvent).code, reason: '' }));
    };
    const native = {
      connect(address: string, protocols: string[] | null, _options: object, id: number) {
        const socket = new WebSocket(here(address).href.replace('http', 'ws'), protocols ?? []);
        sockets.set(id, socket);
        hear(socket, id);
      },
      send: (text: string, id: number) => sockets.get(id)?.send(text),
      close: (_code: number, _reason: string, id: number) => sockets.get(id)?.close(),
    };
    /** What stays open when a journey is over. */
    const closeAll = () => sockets.forEach((socket) => socket.close());
    return { native, closeAll };
  }

  return { ask, connect, isWaiting: () => waiting > 0 };
}

export type Network = ReturnType<typeof createNetwork>;
