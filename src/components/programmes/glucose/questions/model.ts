import { digitalTherapeutics as texts } from '@/config/strings/glucose';
import type { GlucoseQuestion } from '@/config/tables/glucoseQuestions';
import { entryReadingType, localEntryReadingType, type GlucoseEntry } from '../vocabulary';

/** The questions, by their numbers. */
export const Question = { READING: 1, MEAL: 2, DETAILS: 3, GAP: 4, PRICK: 5 } as const;

const titleOf = (text: string) => text.split(':')[0]!;

const { morning, preMeal, postMeal, random } = texts.remoteValues.answer;
const labels = new Map<string, string>([
  [titleOf(morning), entryReadingType.FASTING],
  [titleOf(preMeal), entryReadingType.PRE_MEAL],
  [titleOf(postMeal), entryReadingType.POST_MEAL],
  [titleOf(random), entryReadingType.RANDOM],
]);

/** The kind of reading that a title stands for. */
export const readingLabel = (title: string) => labels.get(title) ?? title;

export const isFasting = (reading: string) => /fasting/i.test(reading);

const isPreMeal = (reading: string) =>
  reading.replaceAll('-', ' ').toLowerCase() === localEntryReadingType.PRE_MEAL.toLowerCase();

/** After a fasting reading nobody is asked for a meal. */
export const stepAfter = (step: number, reading: string) =>
  step === Question.READING && isFasting(reading) ? Question.GAP : Math.min(step + 1, Question.PRICK);

export const stepBefore = (step: number, reading: string) =>
  step === Question.GAP && isFasting(reading) ? Question.READING : Math.max(step - 1, Question.READING);

/** The kinds of reading to choose from, each a title and a description joined by a colon. */
export const readingsOf = ({ answer }: GlucoseQuestion) =>
  Array.isArray(answer)
    ? answer.filter((one) => typeof one === 'object').filter(({ id }) => id >= 1 && id <= 4)
    : [];

const plainAnswers = ({ answer }: GlucoseQuestion) =>
  Array.isArray(answer) ? answer.filter((one) => typeof one === 'string') : [];

/** What a question offers after a kind of reading. */
export function optionsOf(question: GlucoseQuestion, reading: string) {
  const options = plainAnswers(question);
  if (question.id === Question.MEAL && isPreMeal(reading)) return options.slice(1);
  if (question.id !== Question.GAP || !question.dropDownOptions) return options;
  return question.dropDownOptions
    .filter((option) => option.isFasting === isFasting(reading))
    .map(({ value }) => value);
}

/** The answers with a new one, in the order of the questions. */
export function withAnswer(
  entries: readonly GlucoseEntry[],
  id: number,
  answer: Omit<GlucoseEntry, 'id' | 'ques'>,
): GlucoseEntry[] {
  const ques = texts.selectQuesShortTxt.find((one) => one.id === id)!.ques;
  return [...entries.filter((entry) => entry.id !== id), { id, ques, ...answer }].toSorted(
    (one, other) => one.id - other.id,
  );
}
