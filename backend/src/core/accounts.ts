import { randomUUID } from 'node:crypto';

/** One person of the family that belongs to a mobile number. */
export type Person = {
  id: string;
  uhid: string | null;
  firstName: string | null;
  lastName: string | null;
  /** With the country prefix. */
  mobileNumber: string;
  dateOfBirth: string | null;
  gender: 'MALE' | 'FEMALE' | 'OTHER' | null;
  relation: string | null;
  emailAddress: string | null;
  photoUrl: string | null;
  isConsulted: boolean;
  /** The person whose hospital id is the primary one of the two. */
  linkedTo: string | null;
  referralCode: string | null;
  /** Null until they have said whether they want messages. */
  whatsAppMedicine: boolean | null;
  whatsAppConsult: boolean | null;
  /** Such as `BPositive`. */
  bloodGroup: string | null;
  height: string | null;
  weight: string | null;
};

/**
 * What a number finds at its first sign-in follows from its first two digits, so that every test can take
 * a number of its own: 98 a member with a family and a history, 97 a family without membership, 96 a
 * patient whom the hospital knows but who never used the application, all others somebody new.
 */
type AccountKind = 'member' | 'family' | 'hospitalPatient' | 'new';

export type Account = {
  /** Ten digits. */
  mobile: string;
  kind: AccountKind;
  people: Person[];
};

const YEAR = 365.25 * 86_400_000;

const accounts = new Map<string, Account>();

const kindOf = (mobile: string): AccountKind =>
  mobile.startsWith('98')
    ? 'member'
    : mobile.startsWith('97')
      ? 'family'
      : mobile.startsWith('96')
        ? 'hospitalPatient'
        : 'new';

export function newPerson(mobile: string, given: Partial<Person> = {}): Person {
  return {
    id: randomUUID(),
    uhid: null,
    firstName: null,
    lastName: null,
    mobileNumber: `+91${mobile}`,
    dateOfBirth: null,
    gender: null,
    relation: null,
    emailAddress: null,
    photoUrl: null,
    isConsulted: false,
    linkedTo: null,
    referralCode: null,
    whatsAppMedicine: null,
    whatsAppConsult: null,
    bloodGroup: null,
    height: null,
    weight: null,
    ...given,
  };
}

export const nameOf = (person: Pick<Person, 'firstName' | 'lastName'> | null | undefined) =>
  [person?.firstName, person?.lastName].filter(Boolean).join(' ');

/** Whole years; null where no day of birth is known. */
export function ageOf({ dateOfBirth }: Person) {
  if (!dateOfBirth) return null;
  const today = new Date().toLocaleDateString('en-CA');
  const isBeforeBirthday = today.slice(5) < dateOfBirth.slice(5);
  return Number(today.slice(0, 4)) - Number(dateOfBirth.slice(0, 4)) - Number(isBeforeBirthday);
}

/** A member for whom much goes wrong, so that a tester can see what users are told then. */
export const isOnBadDay = ({ mobile }: Pick<Account, 'mobile'>) => mobile.startsWith('98999');

/** A mobile number without the country prefix. */
export const tenDigits = (mobile: string) => mobile.replace(/^\+?91(?=\d{10}$)/, '');

let lastUhid = 5_100_000;
export const newUhid = () => `VLR1.${String(++lastUhid).padStart(10, '0')}`;

function firstPeople(mobile: string, kind: AccountKind): Person[] {
  const person = (given: Partial<Person>) => newPerson(mobile, { uhid: newUhid(), ...given });
  if (kind === 'new') return [];
  if (kind === 'hospitalPatient')
    return [
      person({ firstName: 'Meera', lastName: 'Nair', gender: 'FEMALE', dateOfBirth: '1984-03-12' }),
      person({ firstName: 'Arun', lastName: 'Nair', gender: 'MALE', dateOfBirth: '1981-11-02' }),
    ];
  return [
    person({
      firstName: 'Asha',
      lastName: 'Rao',
      gender: 'FEMALE',
      dateOfBirth: '1988-07-21',
      relation: 'ME',
      emailAddress: 'asha.rao@example.com',
      isConsulted: kind === 'member',
      bloodGroup: 'BPositive',
      height: '162',
      weight: '58',
    }),
    person({
      firstName: 'Rohan',
      lastName: 'Rao',
      gender: 'MALE',
      dateOfBirth: '1986-01-09',
      relation: 'HUSBAND',
    }),
    person({
      firstName: 'Ishaan',
      lastName: 'Rao',
      gender: 'MALE',
      // A child, whenever this runs.
      dateOfBirth: new Date(Date.now() - 9.5 * YEAR).toLocaleDateString('en-CA'),
      relation: 'SON',
    }),
    // Whoever books a lab test for her is asked for what her profile lacks.
    ...(isOnBadDay({ mobile }) ? [person({ firstName: 'Leela', lastName: 'Rao', relation: 'MOTHER' })] : []),
  ];
}

/** The account of a number; it begins with its first request. */
export function accountOf(mobile: string): Account {
  let account = accounts.get(mobile);
  if (!account) {
    const kind = kindOf(mobile);
    account = { mobile, kind, people: firstPeople(mobile, kind) };
    accounts.set(mobile, account);
  }
  return account;
}

/** The account that a person belongs to. */
export const accountWithPerson = (id: string) =>
  [...accounts.values()].find(({ people }) => people.some((person) => person.id === id));

export const accountWithUhid = (uhid: string | null | undefined) =>
  [...accounts.values()].find(({ people }) => people.some((person) => !!uhid && person.uhid === uhid));

/** State of one domain for each account, made when the account first needs it. */
export function perAccount<State>(create: (account: Account) => State) {
  const states = new WeakMap<Account, State>();
  return (account: Account): State => {
    let state = states.get(account);
    if (state === undefined) states.set(account, (state = create(account)));
    return state;
  };
}
