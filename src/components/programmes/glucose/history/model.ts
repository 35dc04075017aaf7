import dayjs from 'dayjs';
import type {
  GET_ALL_PATIENT_BLOOD_GLUCOSE_HISTORY,
  GET_PATIENT_BLOOD_GLUCOSE_HISTORY,
} from '@/graphql/documents/records/glucose';
import type { ResultOf } from '@/graphql/graphql';
import { nameFormater } from '@/helpers/text';

type History = NonNullable<
  ResultOf<typeof GET_PATIENT_BLOOD_GLUCOSE_HISTORY>['getPatientBloodGlucoseHistory']
>;
export type Reading =
  | NonNullable<History['readings']>[number]
  | NonNullable<
      NonNullable<
        ResultOf<typeof GET_ALL_PATIENT_BLOOD_GLUCOSE_HISTORY>['getAllPatientBloodGlucoseHistory']
      >['readings']
    >[number];

/** The first and the last day that show, "YYYY-MM-DD". */
export type Days = { from: string; to: string };

/** From the first midnight to the one after the last day. */
const limitsOf = ({ from, to }: Days) => [+dayjs(from), +dayjs(to).add(1, 'day')] as const;

const momentOf = ({ prickDateTimeInUTC: at }: Reading) =>
  at
    ? dayjs(at as string)
        .startOf('minute')
        .valueOf()
    : NaN;

/** The readings of the days that show. */
export function readingsWithin(readings: readonly Reading[] | null | undefined, days: Days) {
  const [from, to] = limitsOf(days);
  return (readings ?? []).filter((reading) => momentOf(reading) >= from && momentOf(reading) <= to);
}

export type Point = { at: number; value: number; range: string; details: string };

const NOTHING = 'NA';
const INDENT = ' '.repeat(6);

/** The lines below the value of a reading: meal, symptoms and medicine. */
const detailsOf = ({ mealType, symptoms, isMedicineTaken }: Reading) =>
  [
    `Meal type - ${nameFormater(mealType, 'title') || NOTHING} `,
    `Symptoms - ${symptoms?.join(',') || NOTHING} `,
    `Medicine - ${isMedicineTaken ? 'true' : NOTHING}`,
  ]
    .map((line) => INDENT + line)
    .join('\n');

/** The range that holds the value, or the one that the back end gives the reading: the worse of the two. */
function rangeOf({ bloodGlucose, rangeType }: Reading, bands: History['rangeValues']) {
  const value = bloodGlucose ?? 0;
  const band = bands?.find(({ minValue, maxValue }) => value >= minValue! && value <= maxValue!);
  const ranges = [band?.rangeType, rangeType];
  return (
    ['OUT_OF_RANGE', 'BORDERLINE', 'ACCEPTABLE'].find((range) => ranges.includes(range)) ?? 'OUT_OF_RANGE'
  );
}

export const pointsOf = (readings: readonly Reading[], bands: History['rangeValues']): Point[] =>
  readings
    .map((reading) => ({
      at: momentOf(reading),
      value: reading.bloodGlucose ?? 0,
      range: rangeOf(reading, bands),
      details: detailsOf(reading),
    }))
    .toSorted((one, other) => one.at - other.at);

/** The months of the readings, of which two are named at most. */
export const monthsOf = (points: readonly Point[]) =>
  [...new Set(points.map(({ at }) => dayjs(at).format('MMM')))].slice(0, 2).join(' - ');

type Size = { width: number; height: number };
/** The ends of the axis of values. */
export type Scale = { low: number; high: number };

/** Points between the lowest or highest value and the end of its axis, and around a dot that takes its taps. */
const ROOM = 10;
const DOT = 12;
const FINGER = 22;
const LABEL_ROOM = 26;

/** From the lowest to the highest value that the back end names, and never short of a dot. */
export function scaleOf(
  points: readonly Point[],
  history?: Pick<History, 'minReadingValue' | 'maxReadingValue'> | null,
): Scale {
  const values = points.map(({ value }) => value);
  return {
    low: Math.min(history?.minReadingValue ?? Infinity, ...values) - ROOM,
    high: Math.max(history?.maxReadingValue ?? -Infinity, ...values) + ROOM,
  };
}

/** Where the dots lie, on which side their values stand clear of each other, and from where to where a tap is theirs. */
export function placesOf(points: readonly Point[], days: Days, { width, height, low, high }: Size & Scale) {
  const [from, to] = limitsOf(days);
  const places: { x: number; y: number; isBelow: boolean }[] = [];
  for (const { at, value } of points) {
    const last = places.at(-1);
    const x = Math.max((width * (at - from)) / (to - from), last ? last.x + DOT : 0);
    const y = (height * (high - value)) / (high - low);
    const isNear = last && x - last.x < FINGER && Math.abs(y - last.y) < LABEL_ROOM;
    // Of two neighbours the lower one has its value below.
    if (isNear && y < last.y) last.isBelow = true;
    places.push({ x, y, isBelow: Boolean(isNear && y >= last.y) });
  }
  return places.map((place, at) => {
    const before = places[at - 1]?.x ?? -Infinity;
    const after = places[at + 1]?.x ?? Infinity;
    const left = Math.max((before + place.x) / 2, place.x - FINGER);
    const right = Math.min((place.x + after) / 2, place.x + FINGER);
    return { ...place, left, right };
  });
}
