/** What would have left the house by SMS, e-mail, telephone or push, and what the observing services reported. */
type Sent = {
  at: string;
  channel: 'sms' | 'call' | 'email' | 'push';
  text: string;
  data?: Record<string, string>;
};
export type Event = { at: string; service: string; name: string; data?: unknown };

const MOST = 500;
const sent = new Map<string, Sent[]>();
const events = new Map<string, Event[]>();
const listeners = new Set<(mobile: string, message: Sent) => void>();

/**
 * Keeps the newest 500 entries of each number: the 501st pushes out the oldest.
 */
function append<Entry>(lists: Map<string, Entry[]>, mobile: string, entry: Entry) {
  const list = lists.get(mobile) ?? [];
  list.push(entry);
  if (list.length > MOST) list.shift();
  lists.set(mobile, list);
}

export function send(mobile: string, message: Omit<Sent, 'at'>) {
  const entry = { at: new Date().toISOString(), ...message };
  // Stored before the listeners run, so one that reads `sentTo` already finds the message.
  append(sent, mobile, entry);
  for (const listener of listeners) listener(mobile, entry);
}

/**
 * Listeners hear of messages to every number and must pick by `mobile`. The returned function ends
 * the listening.
 */
export function onSent(listener: (mobile: string, message: Sent) => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/**
 * Gives the stored list itself, which grows with later messages; a number without any gets a new
 * empty one.
 */
export const sentTo = (mobile: string) => sent.get(mobile) ?? [];

export const record = (mobile: string, event: Omit<Event, 'at'>) =>
  append(events, mobile, { at: new Date().toISOString(), ...event });

export const eventsOf = (mobile: string) => events.get(mobile) ?? [];
