/*
 * Draws a question with its reasons as a single choice, and below them a text field for a
 * suggestion. It holds no state: the chosen reason and the note come in as props, and presses and
 * typing go back through `onReason` and `onNote`.
 */
import { StyleSheet } from 'react-native';
import { RadioSelectionItem } from './RadioSelectionItem';
import { Separator } from './Separator';
import { Text } from './Text';
import { TextInputComponent } from './TextInputComponent';
import { colors, fonts } from './theme';

/**
 * `reason` is compared with the options by its words. Undefined, or a text that is not among them,
 * leaves the list without a choice.
 */
export type FeedbackReasonsProps = {
  question: string;
  options: readonly string[];
  reason?: string;
  onReason: (reason: string) => void;
  note?: string;
  onNote: (note: string) => void;
};

/** The reasons as a list, and room for a suggestion. */
export function FeedbackReasons(props: FeedbackReasonsProps) {
  const { question, options, reason, onReason, note, onNote } = props;
  // An option's words are its key, its title and the value reported, so the options must differ:
  // two equal ones would both be marked. The first stands 16 below the question, the others 12
  // below the one before.
  return (
    <>
      <Separator style={styles.separator} />
      <Text style={styles.heading}>{question}</Text>
      {options.map((option, index) => (
        <RadioSelectionItem
          key={option}
          title={option}
          isSelected={option === reason}
          onPress={() => onReason(option)}
          hideSeparator
          containerStyle={{ marginTop: index ? 12 : 16 }}
        />
      ))}
      <Separator style={styles.separator} />
      <Text style={styles.heading}>What can be improved?</Text>
      <TextInputComponent placeholder="Write your suggestion here..." value={note} onChangeText={onNote} />
    </>
  );
}

const styles = StyleSheet.create({
  separator: { marginVertical: 16 },
  heading: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE },
});
