import { login } from '@/config/strings/login';
import { countOf } from '@/helpers/text';

export const CODE_LENGTH = 6;

/** A digit for each box: undefined until there was one, and empty once it was erased. */
export type Digits = (string | undefined)[];

export const emptyCode = (length = CODE_LENGTH): Digits => Array.from({ length }, () => undefined);
export const isComplete = (digits: Digits) => digits.every(Boolean);

const replaced = (digits: Digits, index: number, digit: string) =>
  digits.map((held, at) => (at === index ? digit : held));

/** The boxes after a key, and the box to go on in. */
type Change = { digits: Digits; next: number };

/**
 * What a text does that a box received. A single digit takes the place of one that was erased after the box, or else
 * of what the box held; more than one is a pasted or filled-in code and spreads over the boxes.
 */
export function enterDigits(digits: Digits, index: number, text: string): Change {
  const held = digits[index] ?? '';
  let typed = text.replace(/[^0-9]/g, '');
  if (typed.length === 2 && held && typed.includes(held)) typed = typed.replace(held, '');
  if (!typed) return text || !held ? { digits, next: index } : eraseDigit(digits, index);
  if (typed.length === 1 && held && digits[index + 1] === '')
    return { digits: replaced(digits, index + 1, typed), next: index + 1 };
  const { length } = digits;
  const from = typed.length >= length ? 0 : index;
  const given = [...typed].slice(0, length - from);
  return {
    digits: digits.map((digit, at) => given[at - from] ?? digit),
    next: Math.min(from + given.length, length - 1),
  };
}

/** Backspace empties the box, or the one before it if there is nothing in it, and goes one back. */
export function eraseDigit(digits: Digits, index: number): Change {
  const before = Math.max(0, index - 1);
  return { digits: replaced(digits, digits[index] ? index : before, ''), next: before };
}

/** The code in an SMS of ours. */
export const codeIn = (sms: string) => /[0-9]{6}/.exec(sms)?.[0];

/** What the user reads after a wrong code, by the failures counted before it. */
export function wrongCodeText(failuresBefore: number) {
  if (failuresBefore > 2) return login.enter_correct_opt;
  return `Incorrect OTP. You have ${countOf(2 - failuresBefore, 'more try', 'more tries')}.`;
}

type Tone = 'information' | 'success' | 'failure';

export function toneOf(status: string): Tone {
  if (status === login.otp_sent_to || status === login.auto_verfying_otp) return 'information';
  return status === login.otp_resent_on_sms || status === login.otp_resent_on_call ? 'success' : 'failure';
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

export const countDownText = (seconds: number, showSeconds = false) =>
  ` ${twoDigits(Math.floor(seconds / 60))} : ${twoDigits(seconds % 60)}${showSeconds ? ' secs' : ''} `;
