import { serviceAddress } from '@/platform/localServices';

const REFUSED = 4403;
const REPLACED = 4409;
/** The code with which this side closes a line that it opens anew; any other tells that it has left the call. */
const AGAIN = 4000;
const PAUSE = 1_000;
/** Milliseconds without a word after which a line counts as dead; the service speaks every 5 seconds. */
const SILENCE = 12_000;

type Access = { projectKey: string; sessionId: string; token: string; client: string };

/** What the service says; `client` is the other side. */
export type Heard =
  /**
   * New where the service had not known this side, or had given it up. Alone: the other side may have left meanwhile.
   * Relays pass picture and sound on where networks keep the two sides apart.
   */
  | { type: 'joined'; isNew: boolean; isAlone: boolean; relays?: RTCIceServer[] }
  | { type: 'other'; client: string; offers: boolean }
  | { type: 'told'; client: string; data: unknown }
  | { type: 'gone'; client: string };

type Listeners = {
  hear: (message: Heard) => void;
  /** The line has ended for good: it is not opened again. */
  onClosed: (reason: 'refused' | 'replaced') => void;
};

/** The line to the video-call service, over which both sides of a call agree. One that breaks is opened again. */
export function openLine({ client, sessionId, token, projectKey }: Access, { hear, onClosed }: Listeners) {
  let socket: WebSocket | undefined;
  let timer: ReturnType<typeof setTimeout>;
  let isOver = false;

  function later(open: () => void, pause: number) {
    clearTimeout(timer);
    if (!isOver) timer = setTimeout(open, pause);
  }

  function open() {
    // A connection that has fallen silent may never tell that it is closed.
    socket?.close(AGAIN);
    const opened = new WebSocket(serviceAddress('calls').replace(/^http/, 'ws'));
    socket = opened;
    later(open, SILENCE);
    opened.onopen = () =>
      opened.send(JSON.stringify({ type: 'join', project: projectKey, session: sessionId, token, client }));
    opened.onmessage = ({ data }) => {
      if (opened !== socket || isOver) return;
      later(open, SILENCE);
      const message = JSON.parse(String(data)) as Heard | { type: 'alive' };
      if (message.type === 'alive') opened.send(String(data));
      else hear(message);
    };
    opened.onclose = ({ code }) => {
      if (opened !== socket || isOver) return;
      if (code !== REFUSED && code !== REPLACED) return later(open, PAUSE);
      close();
      onClosed(code === REFUSED ? 'refused' : 'replaced');
    };
  }

  function close() {
    isOver = true;
    clearTimeout(timer);
    socket?.close(1000);
  }

  open();
  return {
    /** A message is dropped while the line is broken: on a new line both sides tell their whole state anyway. */
    tell(data: unknown) {
      if (socket?.readyState === WebSocket.OPEN) socket.send(JSON.stringify({ type: 'tell', data }));
    },
    reopen: open,
    close,
  };
}

export type Line = ReturnType<typeof openLine>;
