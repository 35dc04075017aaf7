import type { Person } from '../core/accounts.ts';
import { ownPerson, signedIn, type Context } from '../core/context.ts';
import { refuse } from '../core/errors.ts';

type Maybe<Value> = Value | null | undefined;

/** The person of the account with a hospital id; nobody for the family as a whole, which "null" stands for. */
export function ownUhid(context: Context, uhid: Maybe<string>): Person | null {
  const { people } = signedIn(context);
  if (!uhid || uhid === 'null') return null;
  const person = people.find((one) => one.uhid === uhid);
  if (!person) throw refuse('INVALID_UHID');
  return person;
}

const primaryOf = ({ id, linkedTo }: Person) => linkedTo ?? id;

/** Hospital ids that were linked with each other are one person's. */
export const isSamePerson = (one: Person, other: Person) => primaryOf(one) === primaryOf(other);

/** Whether a person's lists show what belongs to an owner; what belongs to the whole family is everybody's. */
export const isFor = (person: Person | null, owner: Person | null) =>
  !owner || (person !== null && isSamePerson(person, owner));

export type Filing = {
  patientId?: Maybe<string>;
  isUserNotSelected?: Maybe<boolean>;
  newUhid?: Maybe<string>;
};

/** Under whom a record is filed. An existing one moves to whom the form names. */
export function ownerFor(
  context: Context,
  { patientId, isUserNotSelected, newUhid }: Filing,
  isNew: boolean,
) {
  const person = ownPerson(context, patientId);
  if (!isNew && newUhid) return ownUhid(context, newUhid);
  return isUserNotSelected ? null : person;
}
