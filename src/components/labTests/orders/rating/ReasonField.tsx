/*
 * Lets the user pick a reason from a list that folds out, with a text field for the choice that
 * stands for others. The reason and the own words live in the feedback of the parent; only whether
 * the list is open is kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DropDown } from '@/components/ui/DropDown';
import { DropdownGreen } from '@/components/ui/icons/DropdownGreen';
import { Text } from '@/components/ui/Text';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { isOthers, type OverallFeedback } from './model';

const HINT = 'Select reason';

type ReasonFieldProps = {
  options: readonly string[];
  feedback: OverallFeedback;
  onChange: (feedback: OverallFeedback) => void;
};

/** The reason for a rating, one of a list or in the patient's own words. */
export function ReasonField({ options, feedback, onChange }: ReasonFieldProps) {
  // An empty reason means that none is chosen yet, so the field falls back to the dimmed hint.
  const { reason, ownWords } = feedback;
  const [isOpen, setIsOpen] = useState(false);
  // Spreading the feedback keeps the own words, so they are back in the field when the user
  // switches to another reason and returns.
  const choose = (option: string) => {
    onChange({ ...feedback, reason: option });
    setIsOpen(false);
  };
  return (
    <View>
      <Touchable
        {...generateTestID('button-selectReason')}
        accessibilityLabel={reason || HINT}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.field}
      >
        <Text style={[styles.reason, !reason && styles.hint]}>{reason || HINT}</Text>
        <DropdownGreen />
      </Touchable>
      {isOthers(reason) && (
        <TextInputComponent
          placeholder="Write your reason"
          maxLength={200}
          value={ownWords ?? ''}
          onChangeText={(text) => {
            // Text that starts with a space is dropped and the field keeps its old value. So own
            // words are never just spaces, and isOverallComplete can do without trimming. Clearing
            // the field still works, as an empty text passes.
            if (!text.startsWith(' ')) onChange({ ...feedback, ownWords: text });
          }}
        />
      )}
      {isOpen && (
        <DropDown
          options={options.map((optionText) => ({ optionText, onPress: () => choose(optionText) }))}
          cardContainer={styles.list}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 44,
    borderBottomWidth: 2,
    borderBottomColor: colors.INPUT_BORDER_SUCCESS,
  },
  reason: { ...fonts.IBMPlexSansMedium(16), flexShrink: 1, lineHeight: 22, color: colors.SHERPA_BLUE },
  hint: { opacity: 0.5 },
  list: { marginHorizontal: 0 },
});
