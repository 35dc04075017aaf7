type Range = 'ACCEPTABLE' | 'BORDERLINE' | 'OUT_OF_RANGE';

const bands = (acceptable: [number, number], borderline: number): [from: number, to: number, Range][] => [
  [0, 69, 'OUT_OF_RANGE'],
  [70, acceptable[0] - 1, 'BORDERLINE'],
  [...acceptable, 'ACCEPTABLE'],
  [acceptable[1] + 1, borderline, 'BORDERLINE'],
  [borderline + 1, 600, 'OUT_OF_RANGE'],
];

/** What the blood sugar of an adult with diabetes should be, in mg/dL. */
export const glucoseBands: Record<string, ReturnType<typeof bands>> = {
  MORNING_FASTING: bands([80, 130], 180),
  PRE_MEAL: bands([80, 130], 180),
  POST_MEAL: bands([80, 180], 250),
  RANDOM: bands([80, 180], 250),
};

/** One week of the member's readings: hour, kind, meal, and the value of each of seven days. */
export const glucoseWeek: [hour: number, type: string, meal: string, values: number[]][] = [
  [7, 'MORNING_FASTING', 'NA', [118, 126, 122, 134, 119, 124, 116]],
  [10, 'POST_MEAL', 'BREAKFAST', [158, 171, 149, 186, 162, 155, 151]],
  [15, 'POST_MEAL', 'LUNCH', [166, 178, 172, 259, 169, 174, 160]],
];

export const programme = {
  id: 'blood-sugar-30',
  title: 'Diabetes Care Journey',
  description:
    'Measure your blood sugar three times a day for a month. You see at once how food, movement and medicines change it, and your doctor sees it with you.',
  duration: 30,
  isActive: true,
  renewAfterDays: 30,
  routineDetails: 'Before breakfast, and two hours after breakfast and lunch.',
};
