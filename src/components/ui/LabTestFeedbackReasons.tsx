/*
 * Asks for one reason and shows either a selector that opens a menu in an overlay, or a text field
 * once the reason is one of the free-text entries. The chosen reason and the note belong to the
 * parent and come back as props; only whether the menu is open is kept here. A choice therefore
 * travels up through onReason before the selector or the field is drawn anew.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { generateTestID } from '@/helpers/testId';
import { DropDown } from './DropDown';
import type { FeedbackReasonsProps } from './FeedbackReasons';
import { DropdownGreen } from './icons/DropdownGreen';
import { Overlay } from './Overlay';
import { ScrollView } from './ScrollView';
import { Separator } from './Separator';
import { Text } from './Text';
import { TextInputComponent } from './TextInputComponent';
import { colors, fonts } from './theme';
import { Touchable } from './Touchable';

/**
 * Matched letter for letter: an option spelled in another way, such as "others", counts as an
 * ordinary reason and brings up no field.
 */
const OWN_WORDS = ['Others', 'Others (Please specify)'];

/** The reasons as a menu. "Others" puts a field for the patient's own words in place of the menu. */
export function LabTestFeedbackReasons(props: FeedbackReasonsProps) {
  const { question, options, reason, onReason, note, onNote } = props;
  const [isOpen, setIsOpen] = useState(false);
  // Both updates fall into one press, so the menu goes as the new reason appears. After a
  // free-text entry the selector is gone too, and the menu returns only when the parent changes
  // the reason.
  const choose = (option: string) => {
    onReason(option);
    setIsOpen(false);
  };
  return (
    <>
      <Separator style={styles.separator} />
      <Text style={styles.question}>{question}</Text>
      {reason && OWN_WORDS.includes(reason) ? (
        <TextInputComponent
          placeholder="Write your reason"
          value={note ?? ''}
          onChangeText={(text) => {
            // The field shows the parent's note, so a text that is not passed on does not stay. "
            // late" is refused and "too late" accepted, while an emptied field passes, since an
            // empty text starts with no space.
            if (!text.startsWith(' ')) onNote(text);
          }}
        />
      ) : (
        <Touchable
          {...generateTestID(`button-${reason ?? ''}`)}
          accessibilityLabel={reason || 'Select reason'}
          onPress={() => setIsOpen(true)}
          style={styles.selector}
        >
          <Text numberOfLines={1} style={[styles.reason, !reason && styles.hint]}>
            {reason || 'Select reason'}
          </Text>
          <DropdownGreen />
        </Touchable>
      )}
      {isOpen && (
        <Overlay name="Reasons" onClose={() => setIsOpen(false)}>
          <ScrollView style={styles.list}>
            <DropDown
              options={options.map((optionText) => ({ optionText, onPress: () => choose(optionText) }))}
            />
          </ScrollView>
        </Overlay>
      )}
    </>
  );
}

/**
 * Without growth the list is only as high as its options; a long one stops at 80% of the overlay's
 * room and scrolls.
 */
const styles = StyleSheet.create({
  separator: { marginVertical: 16 },
  question: { ...fonts.IBMPlexSansMedium(15), lineHeight: 18.2, color: colors.SHERPA_BLUE },
  selector: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    marginTop: 8,
    borderBottomWidth: 2,
    borderBottomColor: colors.INPUT_BORDER_SUCCESS,
  },
  reason: { ...fonts.IBMPlexSansMedium(18), flex: 1, color: colors.SHERPA_BLUE },
  hint: { opacity: 0.3 },
  list: { flexGrow: 0, maxHeight: '80%', width: '100%', maxWidth: 480 },
});
