/*
 * Edits one text row, on one line or, for notes, in a taller box. The text lives with the caller.
 * Each change is checked against the row's filter first and is passed on only if it fits, so a
 * refused change leaves the value as it was.
 */
import { useRef, type ComponentRef, type ReactNode } from 'react';
import { StyleSheet, View, type KeyboardTypeOptions } from 'react-native';
import { Text, type TextInput } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { filters } from '../entry';
import type { TextRow } from '../kinds/kind';
import { FieldLabel } from './FieldLabel';
import { Input, numberKeyboard } from './Input';

type TextFieldProps = {
  row: TextRow;
  value: string;
  keyboardType?: KeyboardTypeOptions;
  onChange: (text: string) => void;
  /** Stands beside the label. */
  right?: ReactNode;
};

/**
 * Drawn in front of the input and never part of the value, so the entry holds the name or the
 * amount alone.
 */
const prefixes: { [Row in TextRow['row']]?: string } = { doctor: 'Dr.', amount: 'Rs' };
const isNumeric = ({ row }: TextRow) => row === 'amount' || row === 'age';

/**
 * The whole new text is tested, not just the last key. For an amount '12.5' passes and '12a' is
 * refused; the empty string passes too, so the field can be cleared. Notes take any text.
 */
function canBeTyped(row: TextRow, text: string) {
  if (row.row === 'notes') return true;
  return isNumeric(row) ? filters.number(text) : filters.text(text);
}

export function TextField({ row, value, keyboardType, onChange, right }: TextFieldProps) {
  const { label, isRequired } = row;
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  // Notes get several lines and no pencil; in other rows the pencil puts the cursor into the
  // input.
  const isNotes = row.row === 'notes';
  const prefix = prefixes[row.row];
  return (
    <>
      <FieldLabel
        {...{ label, isRequired, right }}
        onEdit={isNotes ? undefined : () => field.current?.focus()}
      />
      <View style={styles.row}>
        {prefix && <Text style={styles.prefix}>{prefix}</Text>}
        <Input
          ref={field}
          label={label.trim()}
          placeholder={row.placeholder}
          multiline={isNotes}
          keyboardType={isNumeric(row) ? numberKeyboard : keyboardType}
          value={value}
          onChangeText={(text) => canBeTyped(row, text) && onChange(text)}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  prefix: { ...fonts.IBMPlexSansMedium(16), color: colors.SHERPA_BLUE },
});
