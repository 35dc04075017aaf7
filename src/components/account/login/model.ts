import { login } from '@/config/strings/login';
import { isValidPhoneNumber } from '@/helpers/phoneNumber';

export const NUMBER_LENGTH = 10;

/** What the number field holds after a change: anything but digits leaves it as it was. */
export const typedNumber = (before: string, text: string) => (/^[0-9]*$/.test(text) ? text : before);

const isWholeNumber = (number: string) => number.length === NUMBER_LENGTH && isValidPhoneNumber(number);

/** Why no code can be asked for yet, or nothing when it can. */
export function problemOf(number: string, consent: boolean): string | undefined {
  if (!isWholeNumber(number)) return login.wrong_number;
  return consent ? undefined : login.accept_tnc;
}
