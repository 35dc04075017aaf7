/*
 * Lets the user pick one option from a list, with an optional free text such as a description of a
 * meal. A press marks the row at once but hands the option to the parent after a short delay, so
 * that the mark can be seen. Where an option has a text field, a press without text only marks the
 * row, and `submit` takes it later. The text area moves through three views: the field, a note
 * that the text was submitted, and a footer with the text and an edit link.
 */
import { Fragment, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { ScrollView } from '@/components/ui/ScrollView';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { digitalTherapeutics as texts } from '@/config/strings/glucose';
import type { GlucoseChoice } from '@/config/tables/glucoseQuestions';
import { generateTestID } from '@/helpers/testId';
import { MealDescription } from './MealDescription';
import { OptionRow } from './OptionRow';

/** Milliseconds for which the choice shows before it is taken. */
const AFTER_TAP = 500;
/**
 * Milliseconds, longer than after a tap, so that the note can be seen before the option is taken.
 */
const AFTER_SUBMIT = 1000;
/**
 * Milliseconds for which the note stands in place of the footer.
 */
const NOTE = 3000;

type DropDownOptionListProps = {
  options: readonly GlucoseChoice[];
  /** The value chosen before. */
  selectedOption: string;
  mealDetailText?: string;
  onPressOption: (option: GlucoseChoice) => void;
  textInputValue?: (text: string) => void;
  cardContainer?: StyleProp<ViewStyle>;
};

/** One of several options; where one of them is free text, none is taken until it is written. */
export function DropDownOptionList(props: DropDownOptionListProps) {
  const { options, onPressOption, textInputValue, mealDetailText = '' } = props;
  const { height } = useWindowDimensions();
  // The prop is just the starting value; later changes to it don't move the mark.
  const [selected, setSelected] = useState(props.selectedOption);
  // Kept apart from `selected`, which may come from an earlier visit. Submitting a text takes an
  // option only if one was pressed since the list was mounted.
  const [pressed, setPressed] = useState<GlucoseChoice>();
  const [text, setText] = useState(mealDetailText);
  // What was last submitted, while `text` follows the typing. Both start with the earlier detail,
  // so an existing one opens in the footer and not in the field.
  const [submitted, setSubmitted] = useState(mealDetailText);
  const [isEditing, setIsEditing] = useState(false);
  const [isNoted, setIsNoted] = useState(false);
  const taking = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The option with the text field gets no row of its own; it just switches the text area on.
  const hasText = options.some((option) => option.hasTextField);

  // One timer serves all choices, so the last one wins: with A pressed at 0 ms and B at 300 ms, A
  // is cancelled and B is taken at 800 ms.
  function take(option: GlucoseChoice, after: number) {
    clearTimeout(taking.current);
    taking.current = setTimeout(() => onPressOption(option), after);
  }

  function press(option: GlucoseChoice) {
    setSelected(option.value);
    setPressed(option);
    // The row stays marked and the field is told that its text is missing; `pressed` remembers the
    // option for `submit`.
    if (hasText && !text) return;
    // A text counts even if the user did not press the button beside it.
    if (text !== submitted) textInputValue?.(text);
    take(option, AFTER_TAP);
  }

  function submit() {
    textInputValue?.(text);
    setSubmitted(text);
    setIsEditing(false);
    setIsNoted(true);
    setTimeout(() => setIsNoted(false), NOTE);
    // Restarts the timer, so an option pressed just before is taken once, after the longer delay.
    if (pressed) take(pressed, AFTER_SUBMIT);
  }

  // The list scrolls within a share of the window: a height of 800 allows 320, while 700 falls
  // under the other divisor and allows about 241.
  return (
    <View style={[styles.card, { maxHeight: height / (height > 700 ? 2.5 : 2.9) }, props.cardContainer]}>
      <ScrollView bounces={false} nestedScrollEnabled>
        {hasText && (!submitted || isEditing) && (
          <MealDescription
            text={text}
            isMissing={Boolean(selected) && !text}
            onChange={setText}
            onSubmit={submit}
          />
        )}
        {hasText && isNoted && (
          <Text role="status" style={styles.note}>
            {texts.submittedText}
          </Text>
        )}
        {options
          .filter((option) => !option.hasTextField)
          .map((option, at) => (
            <Fragment key={option.value}>
              {at > 0 && <Separator />}
              <OptionRow
                option={option}
                isSelected={option.value === selected}
                onPress={() => press(option)}
              />
            </Fragment>
          ))}
        {hasText && !isEditing && !isNoted && !!submitted && (
          <View style={styles.footer}>
            <Text style={styles.description}>{`${texts.mealDetailsText} ${text}`}</Text>
            <Touchable {...generateTestID('button-editMeal')} onPress={() => setIsEditing(true)}>
              <Text style={styles.link}>{texts.editText}</Text>
            </Touchable>
          </View>
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.Grey4,
    backgroundColor: colors.Grey7,
  },
  note: { ...fonts.IBMPlexSansMedium(14), paddingVertical: 12, textAlign: 'center', color: colors.Grey1 },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  description: { ...fonts.IBMPlexSansRegular(12), flex: 1, lineHeight: 16, color: colors.Grey2 },
  link: { ...fonts.IBMPlexSansSemiBold(12), color: colors.Orange5 },
});
