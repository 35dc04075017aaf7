/*
 * Draws one value of a filter as a pressable row with a mark and a title. The mark is a check box
 * where several values can be chosen and a radio button where one can, while the role stays the
 * same. The caller owns the choice: `isChecked` comes in, and a press only calls `onPress`.
 */
import { StyleSheet } from 'react-native';
import { generateTestID } from '@/helpers/testId';
import { CheckBox } from './icons/CheckBox';
import { CheckBoxFilled } from './icons/CheckBoxFilled';
import { RadioButtonIcon } from './icons/RadioButtonIcon';
import { RadioButtonUnselectedIcon } from './icons/RadioButtonUnselectedIcon';
import { Text } from './Text';
import { colors, fonts } from './theme';
import { Touchable } from './Touchable';

/**
 * `isMulti` changes nothing but the mark. That choosing one value ends the choice of another is up
 * to the caller.
 */
type FilterCheckBoxProps = { title: string; isMulti: boolean; isChecked: boolean; onPress: () => void };

/** A value to choose, alone or among others. */
export function FilterCheckBox({ title, isMulti, isChecked, onPress }: FilterCheckBoxProps) {
  // The checked mark must come first in both pairs. With `isMulti` false and `isChecked` true,
  // `Mark` becomes `RadioButtonIcon`.
  const [Checked, Unchecked] = isMulti
    ? [CheckBoxFilled, CheckBox]
    : [RadioButtonIcon, RadioButtonUnselectedIcon];
  const Mark = isChecked ? Checked : Unchecked;
  return (
    <Touchable
      {...generateTestID(`button-filter-${title}`)}
      accessibilityLabel={title}
      // A single choice can be taken back too, which radio buttons cannot.
      role="checkbox"
      aria-checked={isChecked}
      onPress={onPress}
      style={styles.row}
    >
      <Mark style={styles.mark} />
      <Text style={[styles.title, isChecked && styles.checked]}>{title}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  mark: { width: 20, height: 20 },
  title: { ...fonts.IBMPlexSansRegular(13), flex: 1, color: colors.SHERPA_BLUE },
  checked: { ...fonts.IBMPlexSansSemiBold(13) },
});
