/** What was said on the channels between patients and doctors. */
export type Entry = {
  /** When it was said, in ten-millionths of a second: unique, and always of the same length. */
  token: string;
  channel: string;
  sender: string;
  message: unknown;
  /** What the sender adds for the history. */
  meta?: unknown;
  isSignal: boolean;
  /** Stays in the channel's history. */
  isStored: boolean;
};

/** How long somebody may have been away and still hears what no history keeps. */
const PASSING = 60_000;

const channels = new Map<string, Entry[]>();
const listeners = new Set<(entry: Entry) => void>();

let last = 0n;
export function newToken() {
  const now = BigInt(Date.now()) * 10_000n;
  last = now > last ? now : last + 1n;
  return String(last);
}

const inOrder = (one: Entry, other: Entry) => (one.token < other.token ? -1 : 1);

/** What was said long ago, at a moment `at`, only the history tells. */
export function post(
  channel: string,
  sender: string,
  message: unknown,
  { isSignal = false, isStored = true, meta, at }: Partial<Entry> & { at?: number } = {},
) {
  const entry = {
    token: at ? String(BigInt(at) * 10_000n) : newToken(),
    channel,
    sender,
    message,
    meta,
    isSignal,
    isStored: isStored && !isSignal,
  };
  const oldest = String((BigInt(Date.now()) - BigInt(PASSING)) * 10_000n);
  const kept = entriesOf(channel).filter((one) => one.isStored || one.token > oldest);
  channels.set(channel, [...kept, entry].toSorted(inOrder));
  if (!at) for (const listener of listeners) listener(entry);
  return entry.token;
}

export const entriesOf = (channel: string) => channels.get(channel) ?? [];

export function onPosted(listener: (entry: Entry) => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** What is said on some channels after a moment: at once if there is something, else when it comes. */
export function waitFor(
  names: string[],
  after: string,
  { signal, limit }: { signal: AbortSignal; limit: number },
) {
  const news = names.flatMap(entriesOf).filter(({ token }) => token > after);
  if (news.length > 0) return Promise.resolve(news.toSorted(inOrder));
  return new Promise<Entry[]>((resolve) => {
    const end = (heard: Entry[]) => {
      stop();
      clearTimeout(timer);
      signal.removeEventListener('abort', leave);
      resolve(heard);
    };
    const leave = () => end([]);
    const stop = onPosted((entry) => names.includes(entry.channel) && end([entry]));
    const timer = setTimeout(leave, limit).unref();
    signal.addEventListener('abort', leave);
  });
}
