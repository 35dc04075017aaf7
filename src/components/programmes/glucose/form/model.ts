import dayjs from 'dayjs';
import { digitalTherapeutics as texts } from '@/config/strings/glucose';
import type { GlucoseField } from '@/config/tables/glucoseQuestions';
import type { SAVE_BLOOD_GLUCOSE_VALUES } from '@/graphql/documents/records/glucose';
import type { VariablesOf } from '@/graphql/graphql';
import { Question } from '../questions/model';
import { prickTexts } from '../time';
import { entryReadingType, mealTypeMapping, readingEntryMapping, type GlucoseEntry } from '../vocabulary';

/** The fields of the form, by their numbers. */
export const Field = { KIND: 1, MEAL: 2, DETAILS: 3, GAP: 4, DAY: 5, TIME: 6, VALUE: 7 } as const;

type Values = {
  kind: string;
  meal: string;
  details: string;
  gap: string;
  /** The meal in the user's own words. */
  description: string;
  prickedAt?: number;
  glucose: string;
};

export type ReadingInput = NonNullable<
  VariablesOf<typeof SAVE_BLOOD_GLUCOSE_VALUES>['saveBloodGlucoseInput']
>;

export function valuesFrom(entries: readonly GlucoseEntry[] = []): Values {
  const answerTo = (id: number) => entries.find((entry) => entry.id === id);
  const chosen = (id: number) => answerTo(id)?.selectedOption ?? '';
  return {
    kind: chosen(Question.READING),
    meal: chosen(Question.MEAL),
    details: chosen(Question.DETAILS),
    gap: chosen(Question.GAP),
    description: answerTo(Question.DETAILS)?.optionalValue ?? '',
    prickedAt: answerTo(Question.PRICK)?.prickedAt,
    glucose: '',
  };
}

/** Nobody has eaten before a fasting reading. */
const isFasting = ({ kind }: Values) => readingEntryMapping(kind) === 'MORNING_FASTING';

export function textOf(values: Values, id: number) {
  const prick = values.prickedAt === undefined ? undefined : prickTexts(values.prickedAt);
  const shown: Record<number, string | undefined> = {
    [Field.KIND]: values.kind,
    [Field.MEAL]: values.meal,
    [Field.DETAILS]: values.details,
    [Field.GAP]: values.gap,
    [Field.DAY]: prick?.date,
    [Field.TIME]: prick?.time,
  };
  return shown[id] ?? '';
}

export const fieldsShown = (table: readonly GlucoseField[], values: Values) =>
  table
    .filter(({ id }) => id <= Field.TIME)
    .filter(({ id }) => !isFasting(values) || (id !== Field.MEAL && id !== Field.DETAILS));

/** Whether a field can be filled in: each waits for the one before it. */
export function isOpenTo(values: Values, id: number) {
  if (id === Field.KIND) return true;
  if (!values.kind) return false;
  if (isFasting(values) || id === Field.DAY || id === Field.TIME || id === Field.MEAL) return true;
  return Boolean(values.meal && (id === Field.DETAILS || values.details));
}

const FIRST_AFTER_RANDOM = 3;

export function optionsOf(field: GlucoseField, { kind }: Values) {
  const { id, dropDownOptions = [] } = field;
  if (id === Field.MEAL && kind === entryReadingType.PRE_MEAL) return dropDownOptions.slice(1);
  if (id !== Field.GAP) return dropDownOptions;
  if (kind === entryReadingType.RANDOM) return dropDownOptions.slice(FIRST_AFTER_RANDOM);
  return (field.dropDownOptionsNew ?? dropDownOptions).filter(
    ({ isFasting: afterFasting }) => afterFasting === (kind === entryReadingType.FASTING),
  );
}

/** The values after a choice, which empties what depends on it. */
export function withChoice(values: Values, id: number, value: string): Values {
  if (!isOpenTo(values, id) || textOf(values, id) === value) return values;
  if (id === Field.KIND)
    return { ...valuesFrom(), kind: value, prickedAt: Date.now(), glucose: values.glucose };
  if (id === Field.MEAL) return { ...values, meal: value, details: '', gap: '' };
  if (id === Field.DETAILS) return { ...values, details: value, gap: '' };
  return { ...values, gap: value };
}

/** What can be typed as a value. A decimal point stays, since 10.4 of another unit must not become 104. */
export const typedGlucose = (text: string) => text.replaceAll(',', '.').replace(/[^\d.]/g, '');

/** What still keeps a reading from being saved. */
export function problemWith(values: Values) {
  const { kind, meal, details, gap, prickedAt, glucose } = values;
  if (glucose.includes('.')) return texts.wrongUnit;
  const isDescribed = kind && gap && prickedAt && (isFasting(values) || (meal && details));
  return isDescribed && Number(glucose) > 0 ? undefined : texts.errorMessageText;
}

export const inputOf = (values: Values, patientId: string): ReadingInput => ({
  bloodGlucose: Number(values.glucose),
  gapTime: values.gap || null,
  mealDetails: values.details || null,
  mealType: values.meal ? mealTypeMapping(values.meal) : null,
  patientId,
  // As it is shown, without seconds: they would hide that a value is there already.
  prickDateTimeInUTC: values.prickedAt ? dayjs(values.prickedAt).startOf('minute').toISOString() : null,
  readingType: readingEntryMapping(values.kind) ?? 'RANDOM',
  units: texts.glucoseUnitTxt,
});
