/*
 * Keeps each account's employer-paid package and lets a user activate one by proving a company
 * email address. The first mutation checks the domain, stores a fresh code and sends it; the
 * second compares the code and, on success, replaces the held package with one that starts now.
 * Both share one state per account, so a code works only for the account that asked for it.
 * Readers choose between the last package, ended or not, and the running one.
 */
import { randomInt, randomUUID } from 'node:crypto';
import { corporatePlan } from '../../demo/memberships.ts';
import { perAccount } from '../core/accounts.ts';
import { ownMobile, type Context } from '../core/context.ts';
import { DAY } from '../core/dates.ts';
import { countWrongGuess, isGuessedTooOften } from '../core/guesses.ts';
import { isRunning } from '../core/membership.ts';
import { send } from '../core/outbox.ts';

/**
 * Ten minutes in milliseconds.
 */
const VALID = 10 * 60_000;
const TRIES = 3;

type State = {
  /** The code that was sent last. */
  code: { email: string; otp: string; until: number; tries: number } | null;
  held: { id: string; startsAt: string; endsAt: string } | null;
};

/**
 * The end is set to the last millisecond of its day in the server's local time, so the final day
 * counts in full whatever the hour of the start.
 */
function startPlan(start = new Date()): State['held'] {
  const end = new Date(start);
  end.setMonth(end.getMonth() + corporatePlan.months);
  end.setHours(23, 59, 59, 999);
  return { id: randomUUID(), startsAt: start.toISOString(), endsAt: end.toISOString() };
}

/** Numbers whose employer's package is active from the start. */
export const hasCorporatePlan = (mobile: string) => mobile.startsWith('98996');

function firstPlan(mobile: string): State['held'] {
  // The two number prefixes differ in their fifth digit: 98996 starts a package now, 98997 starts
  // one 400 days ago, which is past its end if the plan runs twelve months. Other numbers begin
  // with none.
  if (hasCorporatePlan(mobile)) return startPlan();
  // With the membership the employer's package has ended, too.
  return mobile.startsWith('98997') ? startPlan(new Date(Date.now() - 400 * DAY)) : null;
}
const states = perAccount(({ mobile }): State => ({ code: null, held: firstPlan(mobile) }));

/** The package that the user's employer pays for, or has paid for. */
export const lastCorporatePlanOf = (account: Parameters<typeof states>[0]) => states(account).held;

/** The package that the user's employer pays for. */
export function corporatePlanOf(account: Parameters<typeof states>[0]) {
  const held = lastCorporatePlanOf(account);
  // An ended package becomes null here, while lastCorporatePlanOf still returns it.
  return held && isRunning(held) ? held : null;
}

const answer = (success: boolean, message: string) => ({ code: success ? 200 : 400, success, message });

type Email = { email: string; mobile_number: string };

export function VerifyCorporateEmailForSubscriptionActivation(
  _: unknown,
  { email, mobile_number }: Email,
  context: Context,
) {
  const account = ownMobile(context, mobile_number);
  const domain = email.split('@')[1]?.toLowerCase() ?? '';
  if (!corporatePlan.domains.includes(domain))
    return answer(false, 'This email id does not belong to a company with a benefit package.');
  // The upper bound is exclusive, so the code runs from 100000 to 999999 and has six digits
  // without padding.
  const otp = String(randomInt(100_000, 1_000_000));
  // Asking again replaces the earlier code, which then stops working, and starts the tries at
  // zero.
  states(account).code = { email, otp, until: Date.now() + VALID, tries: 0 };
  send(account.mobile, { channel: 'email', text: `To ${email}: ${otp} activates your company benefits.` });
  return answer(true, 'An OTP has been sent to your corporate email id.');
}

export function VerifyCorporateEmailOtpAndActivateSubscription(
  _: unknown,
  { email, otp, mobile_number }: Email & { otp: string },
  context: Context,
) {
  const state = states(ownMobile(context, mobile_number));
  const { code } = state;
  // The order matters: `++code.tries` runs only when a code exists, the email matches exactly and
  // the time is not over, so other failures use up no try. With TRIES at 3, the fourth attempt is
  // turned down even if its code is right.
  if (
    !code ||
    code.email !== email ||
    code.until < Date.now() ||
    ++code.tries > TRIES ||
    isGuessedTooOften(email)
  )
    return answer(false, 'This OTP is no longer valid. Please ask for a new one.');
  if (code.otp !== otp) {
    // Wrong guesses are also counted under the email, apart from the tries of this one code, which
    // a new code resets.
    countWrongGuess(email);
    return answer(false, 'Invalid OTP. Please check and try again.');
  }
  // Clearing the code makes it good for a single activation.
  state.code = null;
  state.held = startPlan();
  return answer(true, 'Your company benefit package has been activated.');
}
