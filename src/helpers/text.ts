import deburr from 'es-toolkit/compat/deburr';
import { slugLetters } from '@/config/tables/slugLetters';

type Text = string | null | undefined;

// Ordinal numbers stay whole: "2nd sample", not "2 nd sample".
const word =
  /\d+(?:st|nd|rd|th|ST|ND|RD|TH)(?![\p{L}\p{N}])|\p{Lu}+(?!\p{Ll})|\p{Lu}?[\p{Ll}\p{M}]+|\p{N}+|[\p{L}\p{M}]+/gu;

const wordsOf = (text: string): string[] => deburr(text).replace(/['’]/g, '').match(word) ?? [];

const capitalized = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

/** Leaves signs and numbers as they stand, which the styles below do not. */
export const capitalizeWords = (text: string) => text.split(' ').map(capitalized).join(' ');

/** Sets names and enumeration values in a style; unknown styles write a sentence. */
export function nameFormater(text: Text, style?: string) {
  if (style === 'custom') return text?.replaceAll('_', ' ');
  if (!text) return '';
  if (style === 'title') return wordsOf(text.toLowerCase()).map(capitalized).join(' ');
  if (style === 'lower') return wordsOf(text).join(' ').toLowerCase();
  if (style === 'upper') return wordsOf(text).join(' ').toUpperCase();
  if (style === 'camel') {
    const [first = '', ...others] = wordsOf(text);
    return first.toLowerCase() + others.map(capitalized).join('');
  }
  return capitalized(text.replaceAll('_', ' '));
}

/** The name of a test with capitals to its words, which keep their letters and signs: "HbA1c", "Vitamin B12". */
export const nameInTitleCase = (name: Text) =>
  (name ?? '').trim().replace(/(?<!\S)\p{Ll}/gu, (letter) => letter.toUpperCase());

/** Some names come with the title, as people also type them. */
export const doctorTitled = (name?: string | null) =>
  // Reports write "null" where nobody is named.
  name && name !== 'null' ? `Dr. ${name.replace(/^\s*dr(?:\.|\s)\s*/i, '')}` : '';

/** Fills "{name}" with the value of that name, in whatever letter case it is written. */
export function replaceVariableInString(template: Text, values: Record<string, unknown>) {
  const texts = Object.entries(values).map(([name, value]) => [name, String(value ?? '')] as const);
  const known = new Map([...texts.map(([name, text]) => [name.toLowerCase(), text] as const), ...texts]);
  return (template || '').replace(
    /\{([^{}]+)\}/g,
    (placeholder, name: string) => known.get(name) ?? known.get(name.toLowerCase()) ?? placeholder,
  );
}

/**
 * Turns the entities of medicine texts into characters. Their line breaks and tabs have lost the backslash:
 * "rn" after a tag goes, and so do a single r or t there and a t after a full stop, unless they begin a word.
 */
export const filterHtmlContent = (text: Text) =>
  (text || '')
    .replaceAll('&amp;', '&')
    .replaceAll('&lt;', '<')
    .replace(/&gt;(?:rn(?:t(?![a-z]))?|r(?![a-z]))?/g, '>')
    .replaceAll('&nbsp;', '</>')
    .replace(/\.t(?![a-z])/g, '.')
    .replaceAll('</>', '');

export const trimTextWithEllipsis = (text: string, max: number) =>
  text.length > max ? `${text.slice(0, max)}...` : text;

export const removeWhiteSpaces = (text: Text) => text?.replace(/\s/g, '');

/** What stands in place of a date that cannot be read. */
export const NOT_A_DATE = 'Invalid date';

/**
 * A text with what an answer tells, or nothing where the answer leaves it out: "null" is never read or heard.
 * `Remove${ifKnown` ${name}`}` is "Remove" without a name.
 */
export const ifKnown = (words: TemplateStringsArray, ...values: readonly (Text | number)[]) =>
  values.some((value) => value == null || value === '' || value === NOT_A_DATE || Number.isNaN(value))
    ? ''
    : words.map((word, index) => `${word}${values[index] ?? ''}`).join('');

/** First and last name, or the one that is known. */
export const fullName = (person: { firstName?: Text; lastName?: Text } | null | undefined) =>
  [person?.firstName, person?.lastName].filter(Boolean).join(' ');

export const formatNameNumber = ({ name, mobileNumber }: { name?: Text; mobileNumber?: Text | number }) =>
  name ? `${name}\n${mobileNumber ?? ''}` : String(mobileNumber ?? '');

const slugLetterOf = new Map(
  Object.entries(slugLetters).flatMap(([letter, signs]) => [...signs].map((sign) => [sign, letter] as const)),
);

/** A slug for an address. */
export const readableParam = (value: unknown) =>
  String(value)
    .toLowerCase()
    .replace(/\s+/g, '-')
    .replace(/[^a-z0-9-]/g, (sign) => (sign === '&' ? '-and-' : (slugLetterOf.get(sign) ?? '')))
    .replace(/-+/g, '-')
    .replace(/^-|-$/g, '');

const [MARK, END_MARK] = ['<span>', '</span>'];
const withoutMarks = (text: string) => text.replaceAll(MARK, '').replaceAll(END_MARK, '');

/** Cuts a found name into what stands before, in and after its marked part. */
export function getFormattedSearchResultName(name: string): {
  isNameHighLighted: boolean;
  nameArr: string[];
} {
  const start = name.indexOf(MARK);
  const end = name.lastIndexOf(END_MARK);
  if (start < 0 || end < start) return { isNameHighLighted: false, nameArr: [] };
  const pieces = [name.slice(0, start), name.slice(start, end), name.slice(end)];
  return { isNameHighLighted: true, nameArr: pieces.map(withoutMarks) };
}

/** What a record search found, without the marks of its data format and of the found words. */
export const getPhrHighlightText = (text: Text) =>
  (text || '')
    .replace(/[{}[\]"]/g, '')
    .replace(/<\/?[a-z][^<>]*>/gi, '')
    .replace(/\s+/g, ' ')
    .trim();

/** Rounds to two places unless told otherwise. */
export const parseNumber = (value: number | string, places?: number) =>
  value === '' ? NaN : Number(Number(value).toFixed(places || 2));

export const isDiffLessThanDecidedPercentage = (base: number, other: number, limit: number) =>
  Math.abs((base - other) / base) * 100 < limit;

type SharedDoctor = {
  displayName?: Text;
  doctorfacility?: Text;
  doctorHospital?: readonly ({ facility?: { name?: Text; city?: Text } | null } | null)[] | null;
  specialtydisplayName?: Text;
  specialty?: { name?: Text } | null;
  gender?: Text;
  profile_deeplink?: Text;
};

export function getDoctorShareMessage(doctor: SharedDoctor) {
  const name = doctor.displayName || '';
  const hospital = doctor.doctorHospital?.[0]?.facility;
  const facility =
    doctor.doctorfacility || (hospital?.name ? `${hospital.name}, ` : '') + (hospital?.city || '');
  const speciality = doctor.specialtydisplayName || doctor.specialty?.name || '';
  const pronoun = doctor.gender && (doctor.gender === 'FEMALE' ? 'her' : 'him');
  return (
    `Recommending ${name} \n\n` +
    `${name} from ${facility} is one of the top ${speciality} doctors in the country. \n\n` +
    `I strongly recommend ${pronoun || ''} for any relevant health issues!\n\n` +
    `You can easily consult with ${name} online over Velorahub App and Website. ` +
    `Click ${doctor.profile_deeplink || ''} to book!`
  );
}

/** How pages count: "1 item", "2 items". */
export const countOf = (count: number, one: string, several = `${one}s`) =>
  `${count} ${count === 1 ? one : several}`;

/** Takes away the comma at either end of a text, and every comma that another follows directly. */
export const removeConsecutiveComma = (text: string) => text.replace(/^,|,(?=,)|,$/g, '');
