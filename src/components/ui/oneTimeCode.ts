import { login } from '@/config/strings/login';
import { countOf } from '@/helpers/text';

export const CODE_LENGTH = 6;

export const emptyCode = (length = CODE_LENGTH): string[] => Array.from({ length }, () => '');
export const isComplete = (digits: string[]) => digits.every((digit) => digit !== '');

const replaced = (digits: string[], index: number, digit: string) =>
  digits.map((held, at) => (at === index ? digit : held));

/**
 * The boxes after a box received a text, and the box to go on in. A single digit replaces what the box held;
 * more than one is a pasted or filled-in code and spreads over the boxes.
 */
export function enterDigits(
  digits: string[],
  index: number,
  text: string,
): { digits: string[]; next: number } {
  const held = digits[index] ?? '';
  let typed = text.replace(/[^0-9]/g, '');
  if (typed.length === 2 && held && typed.includes(held)) typed = typed.replace(held, '');
  if (!typed) return { digits: text ? digits : replaced(digits, index, ''), next: index };
  const { length } = digits;
  const from = typed.length >= length ? 0 : index;
  const given = [...typed].slice(0, length - from);
  return {
    digits: digits.map((digit, at) => given[at - from] ?? digit),
    next: Math.min(from + given.length, length - 1),
  };
}

/** Backspace in an empty box empties the one before it. */
export function eraseDigit(digits: string[], index: number): { digits: string[]; next: number } {
  const at = digits[index] || index === 0 ? index : index - 1;
  return { digits: replaced(digits, at, ''), next: at };
}

/** The code in an SMS of ours. */
export const codeIn = (sms: string) => /[0-9]{6}/.exec(sms)?.[0];

/** What the user reads after a wrong code, by the failures counted before it. */
export function wrongCodeText(failuresBefore: number) {
  if (failuresBefore > 2) return login.enter_correct_opt;
  return `Incorrect OTP. You have ${countOf(2 - failuresBefore, 'more try', 'more tries')}.`;
}

export type Tone = 'information' | 'success' | 'failure';

export function toneOf(status: string): Tone {
  if (status === login.otp_sent_to || status === login.auto_verfying_otp) return 'information';
  return status === login.otp_resent_on_sms || status === login.otp_resent_on_call ? 'success' : 'failure';
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

export const countDownText = (seconds: number, showSeconds = false) =>
  ` ${twoDigits(Math.floor(seconds / 60))} : ${twoDigits(seconds % 60)}${showSeconds ? ' secs' : ''} `;
