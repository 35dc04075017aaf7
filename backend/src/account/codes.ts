/*
 * Issues one-time codes for a mobile number by SMS or call and trades a right one for an auth
 * token. An in-memory map holds one pending request for each number, and each code issued
 * overwrites it with a new login id, so earlier ids stop working. Resending and calling need the
 * current login id, while verification finds the number by that id alone. Wrong guesses count
 * twice: on the request, and on the number, where a new code does not reset them.
 */
import { randomInt, randomUUID } from 'node:crypto';
import { isOnBadDay } from '../core/accounts.ts';
import { MINUTE } from '../core/dates.ts';
import { refuse } from '../core/errors.ts';
import { countWrongGuess, isGuessedTooOften } from '../core/guesses.ts';
import { send } from '../core/outbox.ts';
import { newCustomToken } from '../core/tokens.ts';

/**
 * The SMS text names five minutes as well, so the two have to change together.
 */
const VALID_FOR = 5 * MINUTE;
const MOST_WRONG_TRIES = 3;
const BLOCKED_FOR = 10_000;

/** The one code that a number may sign in with; asking again replaces it. */
type Pending = {
  loginId: string;
  /**
   * Null once the code has been used.
   */
  code: string | null;
  expiresAt: number;
  wrongTries: number;
  /**
   * A time in milliseconds; 0 means not blocked.
   */
  blockedUntil: number;
};
const pending = new Map<string, Pending>();

function mobileOf(given: string | null | undefined) {
  // Takes +91 and then digits that begin with 60 to 99 or with 234; the length check below leaves
  // exactly ten, so +918811000011 becomes 8811000011.
  const mobile = /^\+91((?:[6-9]\d|234)\d+)$/.exec(given ?? '')?.[1];
  if (mobile?.length !== 10) throw refuse('INVALID_MOBILE_NUMBER');
  return mobile;
}

function newCode(mobile: string) {
  const loginId = randomUUID();
  // Padding keeps six digits: a drawn 42 becomes 000042.
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  pending.set(mobile, {
    loginId,
    code,
    expiresAt: Date.now() + VALID_FOR,
    wrongTries: 0,
    blockedUntil: 0,
  });
  return { loginId, code };
}

type CodeRequest = { mobileNumber?: string | null; loginType?: string | null };

function patientsOnly({ loginType }: CodeRequest) {
  if (loginType !== 'PATIENT') throw refuse('INVALID_LOGIN_TYPE');
}

function sendBySms(mobile: string, hashCode?: string | null) {
  const { loginId, code } = newCode(mobile);
  const text = `${code} is your one-time password for Velorahub, valid for 5 minutes. Do not share it with anybody.`;
  // Android hands an SMS that ends in the application's hash to the application.
  send(mobile, { channel: 'sms', text: hashCode ? `${text}\n${hashCode}` : text });
  return { status: true, message: 'OTP sent', loginId };
}

/** Only who holds the pending request may have its code sent again. */
function sameRequest(request: CodeRequest & { id: string }) {
  patientsOnly(request);
  const mobile = mobileOf(request.mobileNumber);
  // Expiry is not looked at here, so an outdated code can still be replaced. A number without a
  // request has no login id to match and is refused too.
  if (pending.get(mobile)?.loginId !== request.id) throw refuse('INVALID_LOGIN_ID');
  return mobile;
}

export function login(_: unknown, request: CodeRequest & { hashCode?: string | null }) {
  patientsOnly(request);
  return sendBySms(mobileOf(request.mobileNumber), request.hashCode);
}

export const resendOtp = (_: unknown, request: CodeRequest & { id: string }) =>
  sendBySms(sameRequest(request));

export function getOTPOnCall(_: unknown, request: CodeRequest & { id: string }) {
  const mobile = sameRequest(request);
  // This comes before newCode, so a failed call leaves the earlier code and login id usable.
  if (isOnBadDay({ mobile })) return { status: false, message: 'Nobody answers', loginId: null };
  const { loginId, code } = newCode(mobile);
  send(mobile, { channel: 'call', text: `Your one-time password for Velorahub is ${code}.` });
  return { status: true, message: 'Call placed', loginId };
}

export function verifyLoginOtp(
  _: unknown,
  { otpVerificationInput: given }: { otpVerificationInput?: { id: string; loginType: string; otp: string } },
) {
  if (!given) throw refuse('INVALID_LOGIN_ID');
  patientsOnly(given);
  const [mobile, request] = [...pending].find(([, one]) => one.loginId === given.id) ?? [];
  // Reads the count when called, so a wrong try reports the number already raised by it.
  const no = (reason: string, isBlocked = false) => ({
    status: false,
    authToken: null,
    isBlocked,
    reason,
    incorrectAttempts: request?.wrongTries ?? 0,
  });
  if (!mobile || !request) return no('UNKNOWN_LOGIN_ID');
  const now = Date.now();
  // Checked before the code is compared, so even the right code fails during a block.
  if (request.blockedUntil > now || isGuessedTooOften(mobile)) return no('TOO_MANY_ATTEMPTS', true);
  if (request.expiresAt < now || !request.code) return no('OTP_EXPIRED');
  if (request.code !== given.otp) {
    request.wrongTries += 1;
    countWrongGuess(mobile);
    // The third wrong try blocks for ten seconds, as do the sixth and the ninth.
    if (request.wrongTries % MOST_WRONG_TRIES === 0) request.blockedUntil = now + BLOCKED_FOR;
    return no('INCORRECT_OTP');
  }
  // The entry stays but its code is gone, so a repeat is answered with OTP_EXPIRED.
  request.code = null;
  return {
    status: true,
    authToken: newCustomToken(mobile),
    isBlocked: false,
    reason: null,
    incorrectAttempts: request.wrongTries,
  };
}
