/*
 * Asks the diabetes questions as groups of radio buttons and hands the chosen words to
 * onPressSubmit. The choices live in local state, by the position of the question, until the
 * button is pressed. Sending them is left to the caller, whose isBusy shows the spinner over the
 * card.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { RadioButtonIcon } from '@/components/ui/icons/RadioButtonIcon';
import { RadioButtonUnselectedIcon } from '@/components/ui/icons/RadioButtonUnselectedIcon';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { sectionText } from '../sections/sectionText';
import { PopupCard } from './PopupCard';
import { PopupHead } from './PopupHead';

type Question = { QUESTION: string; OPTIONS: readonly { key: string; value: string }[] };

type DiabeticQuestionairePopupProps = {
  heading: string;
  subHeading: string;
  ctaText: string;
  /**
   * At most two, since the answers below have two places. The question's text is also its React
   * key, so two questions must not read the same.
   */
  questions: readonly Question[];
  isBusy?: boolean;
  onClose: () => void;
  /** Told the chosen words; empty ones where nothing was chosen. */
  onPressSubmit: (answerOne: string, answerTwo: string) => void;
};

export function DiabeticQuestionairePopup({ questions, ...props }: DiabeticQuestionairePopupProps) {
  // One place per question, empty until something is chosen. A tap makes a copy through with(),
  // which throws for an index outside the array. Choosing "A" in the second question turns ['',
  // ''] into ['', 'A'], and submitting then passes '' and 'A'.
  const [answers, setAnswers] = useState(['', '']);
  const [one = '', two = ''] = answers;
  return (
    <PopupCard name={props.heading} onClose={props.onClose}>
      <PopupHead heading={props.heading.toUpperCase()} onClose={props.onClose} />
      <Text style={[sectionText.body, styles.centred]}>{props.subHeading}</Text>
      {questions.map(({ QUESTION: question, OPTIONS: options }, at) => (
        <View key={question} role="radiogroup" accessibilityLabel={question} style={styles.question}>
          <Text style={styles.optional}>*Optional</Text>
          <Text style={sectionText.heading}>{question}</Text>
          <View style={styles.options}>
            {options.map(({ key, value }) => {
              // Compares the value and not the key, so the values within one question have to
              // differ or two options would be marked together. Tapping a chosen option sets the
              // same value again; a choice can be changed but not taken back.
              const isChosen = answers[at] === value;
              const Mark = isChosen ? RadioButtonIcon : RadioButtonUnselectedIcon;
              return (
                <Touchable
                  key={key}
                  {...generateTestID(`button-${value}`)}
                  accessibilityLabel={value}
                  role="radio"
                  aria-checked={isChosen}
                  onPress={() => setAnswers(answers.with(at, value))}
                  style={styles.option}
                >
                  <Mark style={styles.mark} />
                  <Text style={[sectionText.body, isChosen && styles.chosen]}>{value}</Text>
                </Touchable>
              );
            })}
          </View>
        </View>
      ))}
      <Button title={props.ctaText} onPress={() => props.onPressSubmit(one, two)} />
      <Spinner visible={props.isBusy === true} />
    </PopupCard>
  );
}

/**
 * Two options of 50% fill a row exactly. The space between them is therefore paddingRight inside
 * the option, and the wrapper sets rowGap alone: a column gap would push the second option onto
 * the next line.
 */
const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  question: { gap: 4 },
  optional: { ...fonts.IBMPlexSansMedium(11), lineHeight: 15, color: colors.DEEP_RED },
  options: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, marginTop: 8 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 8, width: '50%', paddingRight: 8 },
  mark: { width: 20, height: 20 },
  chosen: { color: colors.APP_GREEN },
});
