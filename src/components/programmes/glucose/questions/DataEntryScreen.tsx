/*
 * Lays out the questionnaire: a bar with back, progress and close, then the answers so far with
 * the current question, and a footer. useQuestions holds the step and the answers, and the parts
 * of the screen read from it and call back into it. The wording comes from the configuration,
 * where the step is looked up as a question id. Only the meal details and the prick have a button
 * to go on; the other questions are answered by a press on an option.
 */
import { RefreshControl, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { FormScrollView } from '@/components/ui/FormScrollView';
import { BackArrow } from '@/components/ui/icons/BackArrow';
import { Cross } from '@/components/ui/icons/Cross';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { AppConfig } from '@/config/AppConfig';
import { digitalTherapeutics as texts } from '@/config/strings/glucose';
import { generateTestID } from '@/helpers/testId';
import { HeaderView } from '../patient/HeaderView';
import { AnswerArea } from './AnswerArea';
import { Answered } from './Answered';
import { isFasting, Question } from './model';
import { ProgressView } from './ProgressView';
import { useQuestions } from './useQuestions';

/** Asks step by step how a reading came about; its value is asked by the form that follows. */
export function DataEntryScreen() {
  // Called once and handed down, so that the answers, the input and the footer share one state. A
  // second call further down would not see the same step.
  const questions = useQuestions();
  const { step } = questions;
  // The progress bar leaves out the first question and fills the pieces whose index is below the
  // step. With five questions there are four pieces, and step 2 fills those at index 0 and 1.
  const { dataEntry } = AppConfig.Configuration.SMBG_HAPPY_FLOW_QUESTIONNAIRE;
  // If the configuration has no question with this id, the body shows just the answers so far.
  const question = dataEntry.find(({ id }) => id === step);
  // Affects only the tint of the back arrow: it is Grey4 at the first question, unless a fasting
  // reading is chosen there. Whether the arrow is announced as disabled depends on the step alone.
  const isBegun = step !== Question.READING || isFasting(questions.reading);
  return (
    <View style={viewStyles.newContainer}>
      <HeaderView showProfileSwitch showDiscardPopUp />
      <View style={styles.way}>
        <Touchable
          {...generateTestID('button-back')}
          accessibilityLabel="Back"
          aria-disabled={step === Question.READING}
          onPress={questions.goBack}
        >
          <BackArrow style={[styles.back, !isBegun && { tintColor: colors.Grey4 }]} resizeMode="contain" />
        </Touchable>
        <View style={styles.progress}>
          {dataEntry.slice(1).map(({ id }, at) => (
            <ProgressView key={id} isFilled={at < step} />
          ))}
        </View>
        <Touchable {...generateTestID('button-close')} accessibilityLabel="Close" onPress={questions.leave}>
          <Cross />
        </Touchable>
      </View>
      <FormScrollView
        bounces={false}
        // A pull is answered, although there is nothing to load anew.
        refreshControl={<RefreshControl refreshing={false} />}
        contentContainerStyle={styles.content}
      >
        <Answered entries={questions.answered} />
        {question && (
          <>
            <Text role="heading" aria-level={2} style={styles.question}>
              {question.question}
            </Text>
            {!!question.topSubHeading && <Text style={styles.hint}>{question.topSubHeading}</Text>}
            <AnswerArea question={question} questions={questions} />
          </>
        )}
      </FormScrollView>
      <View style={styles.footer}>
        {step === Question.DETAILS && (
          <Button
            title={texts.continue}
            disabled={!questions.isDescribed}
            onPress={questions.goOn}
            {...buttonLook(questions.isDescribed)}
          />
        )}
        {step === Question.PRICK && (
          <Button title={texts.proceed} onPress={questions.proceed} {...buttonLook(true)} />
        )}
        <Text style={styles.note}>{texts.footerTxt}</Text>
      </View>
    </View>
  );
}

/**
 * The background has a style of its own for the disabled state, but the title has a single one, so
 * its colour is worked out here. Pass the same condition that enables the button, or the two will
 * disagree. Being a const below the component, it is set by the time the screen first renders.
 */
const buttonLook = (isReady: boolean) => ({
  style: { backgroundColor: colors.Orange12 },
  disabledStyle: { backgroundColor: colors.SmokeWhite },
  titleTextStyle: { color: isReady ? colors.Orange4 : colors.Select },
});

/**
 * The progress bar may shrink, which keeps the back and close buttons on narrow screens. The tint
 * of the arrow is a default that a later style in the array can override.
 */
const styles = StyleSheet.create({
  way: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    height: 48,
    paddingHorizontal: 16,
  },
  back: { width: 24, height: 16, tintColor: colors.Grey1 },
  progress: { flexDirection: 'row', flexShrink: 1 },
  content: { paddingHorizontal: 16, paddingVertical: 20 },
  question: {
    ...fonts.IBMPlexSansSemiBold(18),
    marginBottom: 20,
    textAlign: 'center',
    color: colors.Grey1,
  },
  hint: {
    ...fonts.IBMPlexSansRegular(14),
    lineHeight: 20,
    marginBottom: 20,
    textAlign: 'center',
    color: colors.Grey1,
  },
  footer: { gap: 12, padding: 16 },
  note: {
    ...fonts.IBMPlexSansRegular(12),
    fontStyle: 'italic',
    textAlign: 'center',
    color: colors.Grey1,
  },
});
