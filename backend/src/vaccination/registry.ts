/*
 * Acts as a vaccination register that opens a mobile number's records to whoever reads the code
 * sent to it. Login takes two calls of cowinLoginVerify: one sends a code and returns a txnId, the
 * next brings both back with VERIFY_OTP. Success leaves a token for the certificate download and a
 * mark on the signed-in account, which getCowinBeneficiary requires. cowinRegistration takes the
 * same two steps but leaves neither; it marks the person's bookings as verified instead. Codes,
 * tokens and marks live in memory and are lost on a restart.
 */
import { randomInt, randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { accountOf, ageOf, isOnBadDay, nameOf, perAccount, type Person } from '../core/accounts.ts';
import { signedIn, type Context } from '../core/context.ts';
import { refuse } from '../core/errors.ts';
import { countWrongGuess, isGuessedTooOften } from '../core/guesses.ts';
import { send } from '../core/outbox.ts';
import { pdfOf } from '../core/pdf.ts';
import { verifyBookingsOf } from './bookings.ts';

type Maybe<Value> = Value | null | undefined;

/** The government's register of vaccinations. Whoever reads the one-time code of a number speaks for it. */
const VALID = 3 * 60_000;
const TOKEN_VALID = 15 * 60_000;
const TRIES = 3;

type Code = { mobile: string; otp: string; until: number; tries: number };
/**
 * By txnId and not by number, so several codes for one number can be open at once.
 */
const codes = new Map<string, Code>();
const tokens = new Map<string, { mobile: string; until: number }>();
/** Numbers whose code an account has read, and until when that counts. */
const verified = perAccount(() => new Map<string, number>());

const plain = (mobile: Maybe<string>) => {
  // Cuts off 91 or +91, so that a number has one spelling as a key and in comparisons. Ten digits
  // that themselves begin with 91 stay whole, since ten must remain after the prefix.
  const number = /^(?:\+?91)?(\d{10})$/.exec(mobile ?? '')?.[1];
  if (!number) throw refuse('INVALID_MOBILE_NUMBER');
  return number;
};

function sendCode(mobile: string) {
  const now = Date.now();
  // Codes that nobody used are cleared out here, whenever a new one is sent.
  for (const [id, { until }] of codes) if (until < now) codes.delete(id);
  const txnId = randomUUID();
  // The upper bound is exclusive, so the code lies between 100000 and 999999 and has six digits
  // without padding.
  const otp = String(randomInt(100_000, 1_000_000));
  codes.set(txnId, { mobile, otp, until: now + VALID, tries: 0 });
  send(mobile, { channel: 'sms', text: `${otp} is your one-time code for the vaccination registry.` });
  return { code: 200, message: 'OTP sent', response: { txnId } };
}

const wrong = {
  code: 400,
  message: 'Invalid OTP',
  response: { errorCode: 'USRAUT0014', error: 'Invalid OTP' },
};
/**
 * Also the answer to an unknown txnId, another number or too many tries, so the caller cannot tell
 * these apart.
 */
const expired = {
  code: 401,
  message: 'Please log in again',
  response: { errorCode: 'USRAUT0010', error: 'Expired' },
};

/** A refusal, or nothing when the code is right. It counts once. */
function refusalOf({ txnId, otp, mobile }: { txnId: Maybe<string>; otp: Maybe<string>; mobile: string }) {
  const code = codes.get(txnId ?? '');
  // The code must have been sent to this very number. The try is counted before the code is
  // compared: three guesses are looked at, and a fourth is refused even if it is right.
  if (!code || code.mobile !== mobile || code.until < Date.now() || ++code.tries > TRIES) return expired;
  // This count goes by number and not by code, so asking for a new code does not get round it.
  if (isGuessedTooOften(mobile)) return expired;
  if (code.otp !== otp) {
    countWrongGuess(mobile);
    return wrong;
  }
  // Removed only on success; after a wrong guess the same code can be tried again within its
  // limits.
  codes.delete(txnId!);
  return undefined;
}

type Login = {
  cowinLoginVerify: {
    operationType?: Maybe<string>;
    mobileNumber?: Maybe<string>;
    otp?: Maybe<string>;
    txnId?: Maybe<string>;
  };
};

export function cowinLoginVerify(_: unknown, { cowinLoginVerify: input }: Login, context: Context) {
  const mobile = plain(input.mobileNumber);
  // Any other operation type, or none, asks for a new code.
  if (input.operationType !== 'VERIFY_OTP') return sendCode(mobile);
  const refusal = refusalOf({ ...input, txnId: input.txnId, otp: input.otp, mobile });
  if (refusal) return refusal;
  // Token and mark share one end, so the list and the certificates close at the same time, 15
  // minutes from now.
  const until = Date.now() + TOKEN_VALID;
  const token = randomUUID();
  tokens.set(token, { mobile, until });
  verified(signedIn(context)).set(mobile, until);
  return { code: 200, message: 'Success', response: { token } };
}

const NOT_VACCINATED = 'Not Vaccinated';
/**
 * Keeps the digits of the uhid and pads them to ten: one with the digits 123 gives 70410000000123.
 * The same person gets the same reference each time, which the certificate route relies on to find
 * them.
 */
const referenceOf = ({ uhid }: Person) => `7041${(uhid ?? '').replaceAll(/\D/g, '').padStart(10, '0')}`;

/** Adults of a known family are vaccinated, their children are not; of others the register knows nothing. */
function beneficiaries(mobile: string) {
  const { kind, people } = accountOf(mobile);
  return people.flatMap((person, at) => {
    const age = ageOf(person);
    // An empty array makes flatMap leave the person out, here for new accounts and for people of
    // unknown age.
    if (kind === 'new' || age === null) return [];
    const known = {
      beneficiary_reference_id: referenceOf(person),
      name: nameOf(person),
      photo_id_type: 'Aadhaar Card',
      photo_id_number: 'XXXXXXXX4821',
    };
    if (age < 18)
      return { ...known, vaccination_status: NOT_VACCINATED, vaccine: '', dose1_date: '', dose2_date: '' };
    // The first person of the account has had both doses, the other adults only one.
    const isComplete = at === 0;
    return {
      ...known,
      vaccination_status: isComplete ? 'Vaccinated' : 'Partially Vaccinated',
      vaccine: 'COVISHIELD',
      dose1_date: '12-05-2021',
      dose2_date: isComplete ? '09-08-2021' : '',
    };
  });
}

export function getCowinBeneficiary(
  _: unknown,
  { getCowinBeneficiary: input }: { getCowinBeneficiary: { mobileNumber?: Maybe<string> } },
  context: Context,
) {
  const mobile = plain(input.mobileNumber);
  // A number that was never verified counts as 0 and so as long expired. The mark belongs to the
  // account that read the code; other accounts must verify the number themselves.
  if ((verified(signedIn(context)).get(mobile) ?? 0) < Date.now()) throw refuse('FORBIDDEN');
  return { code: 200, message: 'Success', response: beneficiaries(mobile) };
}

type Registration = {
  cowinRegistration: Login['cowinLoginVerify'] & {
    name?: Maybe<string>;
    birth_year?: Maybe<string>;
    uhid?: Maybe<string>;
  };
};

export function cowinRegistration(_: unknown, { cowinRegistration: input }: Registration, context: Context) {
  const account = signedIn(context);
  const mobile = plain(input.mobileNumber);
  // Without the first condition, a request with no uhid would match a person who has none.
  const person = account.people.find(({ uhid }) => uhid && uhid === input.uhid);
  if (input.uhid && !person) throw refuse('INVALID_UHID');
  // Stands before the operation type is looked at, so both steps must bring name and year. 1987
  // passes; 87 and 1899 do not.
  if (!input.name?.trim() || !/^(19|20)\d\d$/.test(input.birth_year ?? ''))
    return { code: 400, message: 'Please give the name and the year of birth.' };
  // On a bad day the registry begins nothing for children.
  if (isOnBadDay(account) && person && (ageOf(person) ?? 18) < 18)
    return { code: 200, message: 'Success', response: null };
  if (input.operationType !== 'VERIFY_OTP') return sendCode(mobile);
  const refusal = refusalOf({ txnId: input.txnId, otp: input.otp, mobile });
  if (refusal) return refusal;
  if (person) verifyBookingsOf(account, person);
  // Somebody outside the account gets ten random digits after 7042, which cannot coincide with a
  // reference from referenceOf, as those begin with 7041.
  const beneficiary_reference_id = person ? referenceOf(person) : `7042${String(randomInt(1e9, 1e10))}`;
  return { code: 200, message: 'Success', response: { beneficiary_reference_id } };
}

export function certificateRoute(app: Hono) {
  app.get('/vaccination-registry/api/v2/registration/certificate/download', (c) => {
    // The token alone decides here, and the number behind it, not the signed-in account.
    const session = tokens.get((c.req.header('Authorization') ?? '').replace(/^Bearer /, ''));
    if (!session || session.until < Date.now()) return c.json({ error: 'Unauthenticated access!' }, 401);
    const wanted = c.req.query('beneficiary_reference_id');
    // Searches only the people of the token's number, so a reference from another family is not
    // found.
    const person = beneficiaries(session.mobile).find((one) => one.beneficiary_reference_id === wanted);
    if (!person || person.vaccination_status === NOT_VACCINATED)
      return c.json({ error: 'Beneficiary not found' }, 404);
    const { name, vaccine, dose1_date, dose2_date, vaccination_status } = person;
    const lines = [
      '# Certificate of vaccination against COVID-19',
      name,
      `Reference ID ${wanted}`,
      '',
      `Vaccine: ${vaccine}`,
      `First dose: ${dose1_date}`,
      dose2_date ? `Second dose: ${dose2_date}` : 'Second dose: due',
      '',
      vaccination_status,
    ];
    return c.body(pdfOf(lines), 200, { 'Content-Type': 'application/pdf' });
  });
}
