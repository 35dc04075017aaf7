/*
 * Renders one condition of the form as a question with Yes and No, followed by its rows and, on
 * demand, further details. It keeps no state: answer, open details and entered values come in with
 * `section`, and changes go back through `onSet` and `onChange`. Hiding rows therefore discards
 * nothing that was entered.
 */
import { StyleSheet, View } from 'react-native';
import { PhrAddTestDetailsIcon } from '@/components/ui/icons/PhrAddTestDetailsIcon';
import { PhrMinusCircleIcon } from '@/components/ui/icons/PhrMinusCircleIcon';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { Entry } from './entry';
import { FieldLabel } from './fields/FieldLabel';
import { TickBox } from './fields/TickBox';
import { FormRow } from './FormRow';
import type { Condition } from './kinds/kind';
import type { Section } from './sections';

type ConditionSectionProps = {
  section: Section;
  kind: Condition;
  /** Whether the user is asked at all: a condition that is on record needs no question. */
  asks: boolean;
  onChange: (fields: Partial<Entry>) => void;
  /**
   * `isAnswered` means Yes. While it is false, No is ticked and no row is shown, even if `isOpen`
   * is set.
   */
  onSet: (flags: Partial<Pick<Section, 'isAnswered' | 'isOpen'>>) => void;
};

/** Asks whether there is such a condition, and then for it. */
export function ConditionSection({ section, kind, asks, onChange, onSet }: ConditionSectionProps) {
  const { isAnswered, isOpen } = section;
  const DetailIcon = isOpen ? PhrMinusCircleIcon : PhrAddTestDetailsIcon;
  // The button for the details sits beside the last of the permanent rows, and stays there when
  // the details open below it. A kind without such rows would have no button.
  const [last] = kind.rows.slice(-1);
  // Serves both boxes, so pressing the one that is already ticked switches to the other answer.
  const switchAnswer = () => onSet({ isAnswered: !isAnswered });
  const toggle = (
    <Touchable
      {...generateTestID(`button-details${kind.type}`)}
      accessibilityLabel={isOpen ? 'Fewer details' : 'More details'}
      aria-expanded={isOpen}
      onPress={() => onSet({ isOpen: !isOpen })}
    >
      <DetailIcon size="sm" />
    </Touchable>
  );
  return (
    <View testID={kind.type} role="group" accessibilityLabel={kind.question}>
      {asks && (
        <>
          <FieldLabel label={kind.question} />
          <View role="radiogroup" accessibilityLabel={kind.question} style={styles.answers}>
            <TickBox label="Yes" isRadio isTicked={isAnswered} onPress={switchAnswer} />
            <TickBox label="No" isRadio isTicked={!isAnswered} onPress={switchAnswer} />
          </View>
        </>
      )}
      {isAnswered &&
        [...kind.rows, ...(isOpen ? kind.details : [])].map((row) => (
          <FormRow
            key={'name' in row ? row.name : row.row}
            {...{ row, section, onChange }}
            right={row === last && toggle}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({ answers: { flexDirection: 'row', gap: 24 } });
