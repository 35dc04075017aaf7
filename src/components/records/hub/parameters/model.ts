/*
 * Holds the rules for the three medical parameters: how a stored value is read and shown, and how
 * a typed one is checked before it is stored. Heights in both units are stored as plain text, and
 * only the ' or ’ in it tells feet from centimetres.
 */
import { common } from '@/config/strings/common';
import type { BloodGroups } from '@/graphql/enums/patients';
import type { Patient } from '@/providers/appCommonValues';

type Text = string | null | undefined;
type History = Patient['patientMedicalHistory'];

export type Parameter = 'height' | 'weight' | 'bloodGroup';
export type HeightUnit = 'cm' | 'ft';

/**
 * Keyed by the BloodGroups enum, so a group added there does not compile until it has a name here.
 */
const bloodGroupNames: Record<keyof typeof BloodGroups, string> = {
  APositive: 'A+',
  ANegative: 'A-',
  BPositive: 'B+',
  BNegative: 'B-',
  ABPositive: 'AB+',
  ABNegative: 'AB-',
  OPositive: 'O+',
  ONegative: 'O-',
};
export const bloodGroups = Object.entries(bloodGroupNames).map(([key, value]) => ({ key, value }));
export const bloodGroupName = (group: Text) => bloodGroups.find(({ key }) => key === group)?.value;

const nothingKnown = ['No Idea', 'Not Recorded'];

/** What is on record; the empty text for nothing. */
export function recorded(history: History, parameter: Parameter) {
  const text = history?.[parameter] || '';
  return nothingKnown.includes(text) ? '' : text;
}

const isInFeet = (height: string) => /['’]/.test(height);

export function parameterText(history: History, parameter: Parameter) {
  const value = recorded(history, parameter);
  if (!value) return '-';
  if (parameter === 'bloodGroup') return bloodGroupName(value) ?? '-';
  if (parameter === 'weight') return `${value} kgs`;
  return isInFeet(value) ? value : `${value} cms`;
}

/** What is left of a weight while it is typed. Many write 7,5 for 7.5. */
export function typedWeight(text: string) {
  // Commas must become points first, or the next step would delete them and turn 7,5 into 75.
  const number = text.replaceAll(',', '.').replace(/[^\d.]/g, '');
  // A text that ends in a point or a zero stays as it is, since parsing would undo typing: "7."
  // would become 7. Others are parsed, so 007 gives 7; what parses to zero or to no number gives
  // an empty text.
  return !number || /[.0]$/.test(number) ? number : String(Number.parseFloat(number) || '');
}

type Checked = { value: string; refusal?: undefined } | { value?: undefined; refusal: string };

/**
 * Both tests are needed: the pattern stops an empty text, which Number reads as 0, and forms like
 * 1e5, while Number stops 1.2.3 and a lone point.
 */
const isNumber = (text: string) => /^[\d.]+$/.test(text) && !Number.isNaN(Number(text));
const notNumeric = { refusal: common.error_enter_number_text };

/**
 * Inches are optional and may end in a double quote; 11 and 12 pass, 13 does not.
 */
const INCHES = String.raw`(\d|[01][0-2])?["”]?`;
const withSign = new RegExp(`^\\d{1,2}['’]${INCHES}$`);
/**
 * Takes a single digit for the feet, so 511 splits into 5 and 11, while 162 fails because 62 are
 * no inches.
 */
const withoutSign = new RegExp(`^(\\d)${INCHES}$`);

function checkFeet(text: string): Checked {
  // parseInt reads the digits in front: 0'5 gives 0, an empty text gives NaN, and both are
  // refused.
  if (Number.parseInt(text, 10) > 0) {
    if (withSign.test(text)) return { value: text };
    // Without the sign it would be read as centimetres.
    const [, feet, inches = '0'] = withoutSign.exec(text) ?? [];
    // A lone 5 becomes 5'0 through the default for the inches.
    if (feet) return { value: `${feet}'${inches}` };
  }
  return { refusal: 'Please enter correct height(ft)' };
}

/** The text to store, or why there is none. */
export function checkParameter(parameter: Parameter, text: string, unit: HeightUnit): Checked {
  if (parameter === 'height' && unit === 'ft') return checkFeet(text);
  // The limit is exclusive: 399.9 passes and 400 does not, while 0 does.
  if (parameter === 'height') return isNumber(text) && Number(text) < 400 ? { value: text } : notNumeric;
  if (parameter === 'weight')
    return isNumber(text) && Number(text) > 0 ? { value: String(Number(text)) } : notNumeric;
  return text ? { value: text } : { refusal: 'Please select a blood group' };
}
