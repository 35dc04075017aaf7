/** Without a word for so long, somebody has gone. */
const SILENCE = 45_000;

/** Who is on a channel, and until when that holds unless they are heard again. */
const present = new Map<string, Map<string, number>>();

export function enter(channel: string, who: string, until = Date.now() + SILENCE) {
  const there = present.get(channel) ?? new Map<string, number>();
  present.set(channel, there.set(who, until));
}

export const leave = (channel: string, who: string) => void present.get(channel)?.delete(who);

export const presentOn = (channel: string) =>
  [...(present.get(channel) ?? [])].filter(([, until]) => until > Date.now()).map(([who]) => who);
