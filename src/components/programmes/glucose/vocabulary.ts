import { MEAL_TYPE, READING_TYPE } from '@/graphql/enums/help';

export type ReadingType = keyof typeof READING_TYPE;
export type MealType = keyof typeof MEAL_TYPE;

export const mealType = {
  BREAKFAST: 'Breakfast',
  LUNCH: 'Lunch',
  DINNER: 'Dinner',
  SNACKS: 'Snacks',
} as const;

/** The kinds of reading in the words of the questions. */
export const entryReadingType = {
  FASTING: 'Fasting',
  PRE_MEAL: 'Pre-Meal',
  POST_MEAL: 'Post Meal',
  RANDOM: 'Random',
} as const;

/** The same in the words of the form. */
export const localEntryReadingType = {
  MORNING_FASTING: 'Morning fasting',
  PRE_MEAL: 'Pre Meal',
  POST_MEAL: 'Post Meal',
  RANDOM: 'Random',
} as const;

/** The rows of the table of readings. */
export const readingMealType = {
  FASTING: 'Fasting',
  POST_BREAKFAST: 'Post-Breakfast',
  PRE_LUNCH: 'Pre-Lunch',
  POST_LUNCH: 'Post-Lunch',
  PRE_DINNER: 'Pre-Dinner',
  POST_DINNER: 'Post-Dinner',
} as const;

/** How the history is shown: as a chart or as a table. */
export const lineMenuType = { LINE: 'line', MENU: 'menu' } as const;

/** The kinds of reading that the history can be narrowed to. */
export const READING_TYPE_FILTER = [
  READING_TYPE.MORNING_FASTING,
  READING_TYPE.PRE_MEAL,
  READING_TYPE.POST_MEAL,
] as const;

type TableRow = { title: string; readingType: ReadingType; mealType: MealType };

/** A reading belongs to the row of its kind and its meal. */
export const createTabularFormatReadingMealType = (): TableRow[] => [
  { title: readingMealType.FASTING, readingType: 'MORNING_FASTING', mealType: 'NA' },
  { title: readingMealType.POST_BREAKFAST, readingType: 'POST_MEAL', mealType: 'BREAKFAST' },
  { title: readingMealType.PRE_LUNCH, readingType: 'PRE_MEAL', mealType: 'LUNCH' },
  { title: readingMealType.POST_LUNCH, readingType: 'POST_MEAL', mealType: 'LUNCH' },
  { title: readingMealType.PRE_DINNER, readingType: 'PRE_MEAL', mealType: 'DINNER' },
  { title: readingMealType.POST_DINNER, readingType: 'POST_MEAL', mealType: 'DINNER' },
];

export const MAX_MEAL_DETAILS_CHARACTERS = 50;

const meals = new Map<string, MealType>([
  [mealType.BREAKFAST, 'BREAKFAST'],
  [mealType.LUNCH, 'LUNCH'],
  [mealType.DINNER, 'DINNER'],
  [mealType.SNACKS, 'SNACKS'],
]);

const readings = new Map<string, ReadingType>([
  [entryReadingType.FASTING, 'MORNING_FASTING'],
  [localEntryReadingType.MORNING_FASTING, 'MORNING_FASTING'],
  [entryReadingType.PRE_MEAL, 'PRE_MEAL'],
  [localEntryReadingType.PRE_MEAL, 'PRE_MEAL'],
  [entryReadingType.POST_MEAL, 'POST_MEAL'],
  [entryReadingType.RANDOM, 'RANDOM'],
]);

export const mealTypeMapping = (text: string) => meals.get(text) ?? 'NA';

/** Nothing for words that name no kind of reading. */
export const readingEntryMapping = (text: string) => readings.get(text);

/** What the description of a meal may hold. */
export const checkIfLettersDigitsAndSpace = (text: string) => /^[a-z\d][a-z\d/\s]*$/i.test(text);

/** An answer to the questions, as they hand it to the form. */
export type GlucoseEntry = {
  /** Of the question: 1 the kind of reading, 2 the meal, 3 its description, 4 the gap since, 5 the prick. */
  id: number;
  ques: string;
  selectedOption: string;
  /** What the user wrote about the meal; the day of the prick. */
  optionalValue?: string;
  /** The moment of the prick, whose texts are not meant to be read back. */
  prickedAt?: number;
};
