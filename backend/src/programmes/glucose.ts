/*
 * Keeps blood glucose readings for the people of an account and judges them against bands that
 * depend on when the reading was taken. A reading is checked, compared with those already there
 * and added to the account's list; answers about medicine and symptoms are written into it later.
 * History and count read the same list, narrowed to one person. Range and deviation are worked out
 * when asked for and not stored.
 */
import { randomUUID } from 'node:crypto';
import { glucoseBands, glucoseWeek } from '../../demo/glucose.ts';
import { perAccount, type Account, type Person } from '../core/accounts.ts';
import { ownPerson, signedIn, type Context } from '../core/context.ts';
import { DAY } from '../core/dates.ts';
import { refuse } from '../core/errors.ts';

type Maybe<Value> = Value | null | undefined;

type Reading = {
  id: string;
  patientId: string;
  readingType: string;
  mealType: string;
  /** Null when the user does not know it. */
  prickDateTimeInUTC: string | null;
  bloodGlucose: number;
  isMedicineTaken: boolean;
  symptoms: string[];
};

/** The clock of a phone may run ahead. */
const CLOCKS_DIFFER = 5 * 60_000;
/** What meters can show. */
const LOWEST = 20;
const HIGHEST = 600;

/**
 * Takes the first band whose upper limit is not passed, so the bands must be listed in rising
 * order. Rounding down closes the gaps between whole limits: if one band ends at 130 and the next
 * starts at 131, 130.5 belongs to the first. A value above the last limit is OUT_OF_RANGE.
 */
const rangeOf = ({ readingType, bloodGlucose }: Reading) =>
  glucoseBands[readingType]!.find(([, to]) => Math.floor(bloodGlucose) <= to)?.[2] ?? 'OUT_OF_RANGE';

/**
 * Null means acceptable. Otherwise the lower limit of the acceptable band decides: below it is
 * LOW, and the rest must lie above the band, so HIGH.
 */
function deviationOf(reading: Reading) {
  if (rangeOf(reading) === 'ACCEPTABLE') return null;
  const acceptable = glucoseBands[reading.readingType]!.find(([, , range]) => range === 'ACCEPTABLE')!;
  return reading.bloodGlucose < acceptable[0] ? 'LOW' : 'HIGH';
}

/**
 * A member with a partner starts with a week of readings; other accounts start empty. The position
 * in the values sets the day: 0 is seven days ago, 6 is yesterday. The partner gets one reading, a
 * copy of the last with an id and value of its own.
 */
function firstReadings({ kind, people: [self, partner] }: Account): Reading[] {
  if (kind !== 'member' || !self || !partner) return [];
  const readings = glucoseWeek.flatMap(([hour, readingType, mealType, values]) =>
    values.map((bloodGlucose, at) => ({
      id: randomUUID(),
      patientId: self.id,
      readingType,
      mealType,
      prickDateTimeInUTC: new Date(
        new Date(Date.now() - (7 - at) * DAY).setHours(hour, 0, 0, 0),
      ).toISOString(),
      bloodGlucose,
      isMedicineTaken: at % 3 !== 0,
      symptoms: bloodGlucose > 250 ? ['Thirsty', 'Fatigue'] : [],
    })),
  );
  return [...readings, { ...readings.at(-1)!, id: randomUUID(), patientId: partner.id, bloodGlucose: 132 }];
}

const lists = perAccount(firstReadings);
/**
 * The filter makes a new array holding the same objects. Changing a reading found here changes the
 * stored one, but a new reading must be pushed to the account's list itself.
 */
const readingsOf = (context: Context, { id }: Person) =>
  lists(signedIn(context)).filter(({ patientId }) => patientId === id);

type Input = {
  patientId?: Maybe<string>;
  bloodGlucose?: Maybe<number>;
  readingType?: Maybe<string>;
  mealType?: Maybe<string>;
  prickDateTimeInUTC?: Maybe<string>;
};

export function saveBloodGlucose(
  _: unknown,
  { saveBloodGlucoseInput: input }: { saveBloodGlucoseInput?: Maybe<Input> },
  context: Context,
) {
  const person = ownPerson(context, input?.patientId);
  const { bloodGlucose, prickDateTimeInUTC: at } = input!;
  // The limits themselves pass, so 20 and 600 are accepted. Mistakes the user can put right get
  // status false and a message, while an unreadable date throws.
  if (!bloodGlucose || bloodGlucose < LOWEST || bloodGlucose > HIGHEST)
    return { status: false, message: `Please enter a value between ${LOWEST} and ${HIGHEST} mg/dL` };
  // Null stands for an unknown time and NaN for an unreadable one. Only the second is refused, as
  // Number.isNaN(null) is false.
  const time = at ? Date.parse(at) : null;
  if (Number.isNaN(time)) throw refuse('INVALID_DATE');
  if (time !== null && time > Date.now() + CLOCKS_DIFFER)
    return { status: false, message: 'The time of the prick lies ahead' };
  const reading: Reading = {
    id: randomUUID(),
    patientId: person.id,
    readingType: input!.readingType ?? 'RANDOM',
    mealType: input!.mealType ?? 'NA',
    prickDateTimeInUTC: time === null ? null : new Date(time).toISOString(),
    bloodGlucose,
    isMedicineTaken: false,
    symptoms: [],
  };
  // The value is not compared: 64 for the same moment, type and meal as a saved 62 counts as there
  // already. Times match as text because both went through toISOString, so 23:30+05:30 equals
  // 18:00Z. Readings of unknown time are not held to be doubles.
  const isThere = readingsOf(context, person).some(
    (one) =>
      time !== null &&
      one.prickDateTimeInUTC === reading.prickDateTimeInUTC &&
      one.readingType === reading.readingType &&
      one.mealType === reading.mealType,
  );
  // The application has its own words for a value that is there already.
  if (isThere) return { status: false, message: '' };
  lists(signedIn(context)).push(reading);
  return {
    id: reading.id,
    status: true,
    message: 'Your reading is saved',
    rangeType: rangeOf(reading),
    deviationType: deviationOf(reading),
  };
}

type Update = {
  id: string;
  patientId: string;
  isMedicineTaken?: Maybe<boolean>;
  symptoms?: Maybe<Maybe<string>[]>;
};

export function updateBloodGlucoseReading(
  _: unknown,
  { id, patientId, isMedicineTaken, symptoms }: Update,
  context: Context,
) {
  const reading = readingsOf(context, ownPerson(context, patientId)).find((one) => one.id === id);
  if (!reading) throw refuse('INVALID_READING_ID');
  // Both answers are replaced as a whole: leaving one out sets it to false or to an empty list.
  reading.isMedicineTaken = !!isMedicineTaken;
  reading.symptoms = (symptoms ?? []).filter((symptom) => !!symptom) as string[];
  // Without a message the application thanks in its own words.
  return { status: true, message: isMedicineTaken ? 'Your answers are saved with your reading.' : '' };
}

type HistoryArguments = {
  patientId: string;
  readingType?: Maybe<string>;
  mealType?: Maybe<string>;
  fromDate: string;
  toDate: string;
};

/** The calendar day, here, of a moment. */
const dayOf = (moment: string) => new Date(moment).toLocaleDateString('en-CA');

export function getPatientBloodGlucoseHistory(
  _: unknown,
  { patientId, readingType, mealType, fromDate, toDate }: HistoryArguments,
  context: Context,
) {
  const readings = readingsOf(context, ownPerson(context, patientId))
    .filter((one) => !readingType || one.readingType === readingType)
    .filter((one) => !mealType || one.mealType === mealType)
    .flatMap((one) => {
      // Days written as 2024-02-29 sort as text in the order of the calendar, and both ends are
      // included. A reading without a time belongs to no day and drops out, which lets the sorting
      // below rely on a time.
      const day = one.prickDateTimeInUTC && dayOf(one.prickDateTimeInUTC);
      return day && day >= fromDate.slice(0, 10) && day <= toDate.slice(0, 10) ? [one] : [];
    })
    .toSorted((one, other) => one.prickDateTimeInUTC!.localeCompare(other.prickDateTimeInUTC!));
  // An empty list gives null for both limits, since Math.max of nothing would be -Infinity.
  const values = readings.map(({ bloodGlucose }) => bloodGlucose);
  return {
    maxReadingValue: values.length ? Math.max(...values) : null,
    minReadingValue: values.length ? Math.min(...values) : null,
    rangeValues: Object.entries(glucoseBands)
      .filter(([type]) => !readingType || type === readingType)
      .flatMap(([type, bands]) =>
        bands.map(([minValue, maxValue, rangeType]) => ({
          minValue,
          maxValue,
          rangeType,
          readingType: type,
        })),
      ),
    readings: readings.map((reading) => ({ ...reading, rangeType: rangeOf(reading) })),
  };
}

/**
 * Counts undated readings too, so the number can be higher than what the history shows.
 */
export const getBloodGlucoseReadingsCount = (
  _: unknown,
  { patientId }: { patientId: string },
  context: Context,
) => ({ status: true, count: readingsOf(context, ownPerson(context, patientId)).length });
