import { perAccount, type Account, type Person } from '../core/accounts.ts';
import { DAY } from '../core/dates.ts';
import type { Kind } from './kinds.ts';

/** When the records of each person were last looked at, by kind. */
const looks = perAccount(() => new Map<string, number>());
const keyOf = ({ id }: Person, kind: Kind) => `${id} ${kind}`;

/** What is older is not new, also for somebody who never looked. */
const NEW_FOR = 7 * DAY;

export const seenAt = (account: Account, person: Person, kind: Kind) =>
  Math.max(looks(account).get(keyOf(person, kind)) ?? 0, Date.now() - NEW_FOR);

export function markSeen(account: Account, people: Person[], kind: Kind) {
  for (const person of people) looks(account).set(keyOf(person, kind), Date.now());
}
