/*
 * Chooses the input that fits the current question: coloured rows for the type of reading, day and
 * time fields for the prick, and chips for the rest, with a text field below them for the meal
 * details. It keeps no answers; it reads them from questions and sends each change back through
 * its callbacks.
 */
import { View } from 'react-native';
import { colors } from '@/components/ui/theme';
import type { GlucoseQuestion } from '@/config/tables/glucoseQuestions';
import { MealDetails } from './MealDetails';
import { optionsOf, Question, readingLabel, readingsOf } from './model';
import { OptionChips } from './OptionChips';
import { PrickFields } from './PrickFields';
import { ReadingView } from './ReadingView';
import type { Questions } from './useQuestions';

/**
 * Found by id - 1, so the order must follow the ids of the readings: id 1 takes the first pair, id
 * 4 the last.
 */
const looks = [
  { color: colors.Fasting, bgColor: colors.bgFasting },
  { color: colors.PreMeal, bgColor: colors.bgPreMeal },
  { color: colors.PostMeal, bgColor: colors.bgPostMeal },
  { color: colors.Random, bgColor: colors.bgRandom },
];

type AnswerAreaProps = { question: GlucoseQuestion; questions: Questions };

/** Where the current question is answered. */
export function AnswerArea({ question, questions }: AnswerAreaProps) {
  const { reading, chosen, details, prickedAt } = questions;
  if (question.id === Question.READING) {
    const readings = readingsOf(question);
    // The answer is stored as a label, while the text of a row can go on after a colon. The part
    // before the colon is therefore turned into a label and compared; without a match no row is
    // marked.
    const selected = readings.find(({ text }) => readingLabel(text.split(':')[0]!) === reading);
    return (
      <View style={{ gap: 13 }}>
        {readings.map(({ id, text }) => (
          <ReadingView
            key={id}
            {...looks[id - 1]!}
            text={text}
            index={id}
            selectTextId={selected?.id}
            handleSelect={questions.chooseReading}
          />
        ))}
      </View>
    );
  }
  // Draws nothing as long as there is no time of the prick to show.
  if (question.id === Question.PRICK)
    return prickedAt !== undefined && <PrickFields prickedAt={prickedAt} onPick={questions.pick} />;
  // The options depend on the reading as well as on the question, so the same question can offer
  // different chips.
  return (
    <>
      <OptionChips options={optionsOf(question, reading)} chosen={chosen} onPress={questions.choose} />
      {question.id === Question.DETAILS && (
        <MealDetails heading={question.bottomSubHeading} value={details} onChange={questions.describe} />
      )}
    </>
  );
}
