import { accountOf, tenDigits, type Account, type Person } from './accounts.ts';
import { refuse, unauthenticated } from './errors.ts';
import { mobileOfIdToken } from './tokens.ts';

/** Who asks, as every resolver and REST route sees it. */
export type Context = { account: Account | null; headers: Headers };

export function contextOf(request: Request): Context {
  const mobile = mobileOfIdToken(request.headers.get('authorization') ?? '');
  return { account: mobile ? accountOf(mobile) : null, headers: request.headers };
}

/** The signed-in account; refuses anybody else. */
export function signedIn({ account }: Context): Account {
  if (!account) throw unauthenticated();
  return account;
}

/** A person of the signed-in account; refuses an identifier of anybody else. */
export function ownPerson(context: Context, id: string | null | undefined): Person {
  const person = signedIn(context).people.find((one) => one.id === id);
  if (!person) throw refuse('INVALID_PATIENT_ID');
  return person;
}

/** Refuses a mobile number (with or without the country prefix) that is not the signed-in one. */
export function ownMobile(context: Context, mobile: string | null | undefined): Account {
  const account = signedIn(context);
  if (mobile && tenDigits(mobile) !== account.mobile) throw refuse('FORBIDDEN');
  return account;
}

/** The root address under which the back end was asked. */
export const originOf = ({ headers }: Context) =>
  `${headers.get('x-forwarded-proto') ?? 'http'}://${headers.get('host')}`;
