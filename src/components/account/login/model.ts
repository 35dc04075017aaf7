import { isValidPhoneNumber } from '@/helpers/validation';
import { loginTexts } from './texts';

export const NUMBER_LENGTH = 10;

/** What the number field holds after a change: anything but digits leaves it as it was. */
export const typedNumber = (before: string, text: string) => (/^[0-9]*$/.test(text) ? text : before);

export const isWholeNumber = (number: string) =>
  number.length === NUMBER_LENGTH && isValidPhoneNumber(number);

/** Why no code can be asked for yet, or nothing when it can. */
export function problemOf(number: string, consent: boolean): string | undefined {
  if (!isWholeNumber(number)) return loginTexts.wrongNumber;
  return consent ? undefined : loginTexts.acceptTerms;
}
