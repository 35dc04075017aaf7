/** Without a word for so long, somebody has gone. */
const SILENCE = 45_000;

/** Who is on a channel, and until when that holds unless they are heard again. */
const present = new Map<string, Map<string, number>>();

/** Whose requests wait for news of a channel. Two phones may have one name, and one of them leave. */
const listening = new Map<string, string[]>();

/** Counts as there until the returned function is called. */
export function listen(channel: string, who: string) {
  listening.set(channel, [...(listening.get(channel) ?? []), who]);
  return () => {
    const names = listening.get(channel)!;
    listening.set(channel, names.toSpliced(names.indexOf(who), 1));
  };
}

export function enter(channel: string, who: string, until = Date.now() + SILENCE) {
  const there = present.get(channel) ?? new Map<string, number>();
  present.set(channel, there.set(who, until));
}

export const leave = (channel: string, who: string) => void present.get(channel)?.delete(who);

export function presentOn(channel: string) {
  const known = [...(present.get(channel) ?? [])].filter(([, until]) => until > Date.now());
  return [...new Set([...known.map(([who]) => who), ...(listening.get(channel) ?? [])])];
}
