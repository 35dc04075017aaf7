/** Without a word for so long, somebody has gone. */
const SILENCE = 45_000;

/** Who is on a channel, and until when that holds unless they are heard again. */
const present = new Map<string, Map<string, number>>();

/** How many requests of each listen: a family may be on a channel from two phones, and one of them leave. */
const listening = new Map<string, number>();

/** Counts as there until the returned function is called. */
export function listen(channel: string, who: string) {
  const key = `${channel} ${who}`;
  const change = (by: number) => void listening.set(key, (listening.get(key) ?? 0) + by);
  change(1);
  return () => change(-1);
}

export function enter(channel: string, who: string, until = Date.now() + SILENCE) {
  const there = present.get(channel) ?? new Map<string, number>();
  present.set(channel, there.set(who, until));
}

export const leave = (channel: string, who: string) => void present.get(channel)?.delete(who);

export const presentOn = (channel: string) =>
  [...(present.get(channel) ?? [])].filter(([, until]) => until > Date.now()).map(([who]) => who);
