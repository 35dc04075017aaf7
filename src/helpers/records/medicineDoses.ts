import type { Maybe } from '@/common/maybe';
import { MEDICINE_CONSUMPTION_DURATION, MEDICINE_TIMINGS, MEDICINE_UNIT } from '@/graphql/enums/records';

const severalToADose: string[] = [
  MEDICINE_UNIT.PUFF,
  MEDICINE_UNIT.SPRAY,
  MEDICINE_UNIT.TABLET,
  MEDICINE_UNIT.UNIT,
];

/** The units of medicines, in words. */
export const medUnitFormatArray = Object.values(MEDICINE_UNIT).map((key) => {
  const words = key.toLowerCase().replaceAll('_', ' ');
  return { key, value: severalToADose.includes(key) ? `${words}(s)` : words };
});

/** The order in which a dose pattern such as 1-0-0-1 names the times of the day. */
const timesOfDay: string[] = [
  MEDICINE_TIMINGS.MORNING,
  MEDICINE_TIMINGS.NOON,
  MEDICINE_TIMINGS.EVENING,
  MEDICINE_TIMINGS.NIGHT,
];

const daysIn: Record<string, number | undefined> = {
  [MEDICINE_CONSUMPTION_DURATION.MONTHS]: 30,
  [MEDICINE_CONSUMPTION_DURATION.WEEKS]: 7,
};

/** A whole dose, or a part of a tablet such as 1/2. */
function doseOf(piece: string) {
  const [numerator, denominator] = piece.split(/[/\\]/).map(Number);
  return denominator === undefined ? numerator : (numerator || 1) / (denominator || 1);
}

function unitsADay(timings: Maybe<readonly Maybe<string>[]>, pattern: Maybe<string>, dose: Maybe<number>) {
  const doses = pattern ? pattern.split('-').map(doseOf) : timesOfDay.map(() => dose || 1);
  const units = (timings ?? []).reduce((sum, timing) => {
    const time = timesOfDay.indexOf(timing ?? '');
    return sum + (time < 0 ? 1 : (doses[time] ?? NaN));
  }, 0);
  return units || 1;
}

/** How many packs a prescribed medicine takes. Only tablets and capsules can be counted. */
export function getPrescriptionItemQuantity(
  unit: Maybe<string>,
  timings: Maybe<readonly Maybe<string>[]>,
  dosePattern: Maybe<string>,
  dose: Maybe<number>,
  duration: Maybe<number>,
  durationUnit: Maybe<string>,
  packSize: Maybe<number>,
) {
  const isCounted = unit === MEDICINE_UNIT.TABLET || unit === MEDICINE_UNIT.CAPSULE;
  if (!isCounted || !packSize) return 1;
  const days = (duration || 1) * (daysIn[durationUnit ?? ''] ?? 1);
  return Math.ceil((unitsADay(timings, dosePattern, dose) * days) / packSize);
}
