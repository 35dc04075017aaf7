import { common } from '@/config/strings/common';
import type { BloodGroups } from '@/graphql/enums/patients';
import type { Patient } from '@/providers/appCommonValues';

type Text = string | null | undefined;
type History = Patient['patientMedicalHistory'];

export type Parameter = 'height' | 'weight' | 'bloodGroup';
export type HeightUnit = 'cm' | 'ft';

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

/** No unit is stored with a height: feet are known by their sign. */
export const unitOf = (height: string, usual: HeightUnit): HeightUnit =>
  height ? (isInFeet(height) ? 'ft' : 'cm') : usual;

export function parameterText(history: History, parameter: Parameter) {
  const value = recorded(history, parameter);
  if (!value) return '-';
  if (parameter === 'bloodGroup') return bloodGroupName(value) ?? '-';
  if (parameter === 'weight') return `${value} kgs`;
  return isInFeet(value) ? value : `${value} cms`;
}

/** Many write 24,5 for 24.5. */
const withPoint = (text: string) => text.replaceAll(',', '.');

/** What is left of a weight while it is typed. */
export function typedWeight(text: string) {
  const number = withPoint(text).replace(/[^\d.]/g, '');
  return !number || /[.0]$/.test(number) ? number : String(Number.parseFloat(number) || '');
}

type Checked = { value: string; refusal?: undefined } | { value?: undefined; refusal: string };

const isNumber = (text: string) => /^[\d.]+$/.test(text) && Number(text) > 0;
const notNumeric = { refusal: common.error_enter_number_text };

const INCHES = String.raw`(\d|[01][0-2])?["”]?`;
const withSign = new RegExp(`^\\d{1,2}['’]${INCHES}$`);
const withoutSign = new RegExp(`^(\\d)${INCHES}$`);

function checkFeet(text: string): Checked {
  if (Number.parseInt(text, 10) > 0) {
    if (withSign.test(text)) return { value: text };
    // Without the sign it would be read as centimetres.
    const [, feet, inches = '0'] = withoutSign.exec(text) ?? [];
    if (feet) return { value: `${feet}'${inches}` };
  }
  return { refusal: 'Please enter correct height(ft)' };
}

/** The text to store, or why there is none. */
export function checkParameter(parameter: Parameter, typed: string, unit: HeightUnit): Checked {
  if (parameter === 'height' && unit === 'ft') return checkFeet(typed);
  const text = withPoint(typed);
  if (parameter === 'height') return isNumber(text) && Number(text) < 400 ? { value: text } : notNumeric;
  if (parameter === 'weight') return isNumber(text) ? { value: String(Number(text)) } : notNumeric;
  return text ? { value: text } : { refusal: 'Please select a blood group' };
}

const CM_IN_FOOT = 30.48;
const CM_IN_INCH = 2.54;

function centimetres(height: string) {
  const [feet, inches = ''] = height.split(/['’]/);
  return isInFeet(height)
    ? Number(feet) * CM_IN_FOOT + Number.parseInt(inches || '0', 10) * CM_IN_INCH
    : Number(feet);
}

const ADULT = 18;
/** From the least to the most that is taken without a question: centimetres and kilograms. */
const usual = {
  height: { child: [25, 220], adult: [100, 250] },
  weight: { child: [0.4, 200], adult: [25, 300] },
} as const;

/** What to ask before a value is stored that can hardly be somebody's, such as feet that are given as centimetres. */
export function doubtAbout(parameter: Parameter, value: string, age: number) {
  if (parameter === 'bloodGroup') return undefined;
  const [least, most] = usual[parameter][age < ADULT ? 'child' : 'adult'];
  const size = parameter === 'height' ? centimetres(value) : Number(value);
  if (size >= least && size <= most) return undefined;
  return `${parameterText({ [parameter]: value } as History, parameter)} is an unusual ${parameter}. Please check the value and its unit.`;
}
