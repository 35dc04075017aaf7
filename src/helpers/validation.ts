/*
 * These run on every keystroke: each pattern can match a text in one way only, so that a long invalid text
 * costs no more than one pass.
 */
const matches = (pattern: RegExp) => (text: string) => pattern.test(text);

const word = '[A-Za-z0-9_-]';

/** Splits at the last at sign, so that neither half is searched for it again. */
function halves(text: string): [string, string] | undefined {
  const at = text.lastIndexOf('@');
  return at < 0 ? undefined : [text.slice(0, at), text.slice(at + 1)];
}

const localPart = new RegExp(`^(?:${word}|\\.)+$`);
const labels = new RegExp(`^(?:${word}+\\.)+${word}{2,4}$`);

export function validateEmail(text: string) {
  const parts = halves(text);
  return !!parts && localPart.test(parts[0]) && labels.test(parts[1]);
}
export const validateEmailEmpty = (text?: string | null) => !text || validateEmail(text);

export const validateName = matches(/^[A-Za-z]+(?:['\u2019 ][A-Za-z]+)*$/);
export const isValidName = (text: string) => text === '' || validateName(text);
export const validateNumber = matches(/^[0-9]{10}$/);
export { isValidPhoneNumber } from './phoneNumber';
export const isValidReferralCode = matches(/^[A-Za-z]{4}[0-9]{4}$/);
export const isOtpValid = (text: string) => text.length === 6;

const textCharacters = /^[A-Za-z0-9][A-Za-z0-9 .\\/?,&-]*$/;
const spaceOutOfPlace = /[^A-Za-z0-9] /;
export const isValidText = (text: string) =>
  text === '' || (textCharacters.test(text) && !spaceOutOfPlace.test(text));

export const isValidSearch = (text: string) => !text.startsWith(' ') && !text.includes('  ');

const imagePath = /^(?:[/|.\w\s-]|:\d)*/;
/** An address of a picture anywhere in the text; by default its extension is all lower or all upper case. */
export function isValidImageUrl(text: string, extension = /\.(?:jpg|png|JPG|PNG|jpeg|JPEG)/) {
  const [, ...addresses] = text.split(/https?:/);
  return addresses.some((address) => extension.test(imagePath.exec(address)![0]));
}

const atoms = /^[^<>()[\]\\.,;:@"\s]+(?:\.[^<>()[\]\\.,;:@"\s]+)*$/;
const quoted = /^"[^\n\r\u2028\u2029]+"$/;
const numericDomain = /^\[[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\]$/;
const namedDomain = /^(?:[A-Za-z0-9-]+\.)+[A-Za-z]{2,}$/;

export function isSatisfyingEmailRegex(text: string) {
  const parts = halves(text);
  if (!parts) return false;
  const [local, domain] = parts;
  return (
    (atoms.test(local) || quoted.test(local)) && (numericDomain.test(domain) || namedDomain.test(domain))
  );
}

export const checkIfValidUUID = matches(/^[0-9a-f]{8}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{12}$/i);
