/*
 * Draws one entry of a radio group: a heading with an icon and a radio mark, more content below
 * it, and room for parts outside the touch area. It keeps no state, so the mark follows `checked`
 * from the parent.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RadioButtonIcon } from '@/components/ui/icons/RadioButtonIcon';
import { RadioButtonUnselectedIcon } from '@/components/ui/icons/RadioButtonUnselectedIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable, TouchArea } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type PrescriptionOptionProps = {
  title: string;
  checked: boolean;
  /**
   * Switches off both touch areas, but fades the heading alone.
   */
  isDisabled?: boolean;
  testID?: string;
  onPress: () => void;
  leftIcon?: ReactNode;
  /** Below the title; it may hold buttons of its own. */
  subtitle?: ReactNode;
  /** What belongs to the option, but does not choose it. */
  children?: ReactNode;
};

/** One way to provide the prescription. */
export function PrescriptionOption(props: PrescriptionOptionProps) {
  // `title` has to come before `testID` here, because the default is built from it: "Upload" gives
  // "button-Upload".
  const { title, checked, isDisabled, testID = `button-${title}`, onPress, leftIcon, subtitle } = props;
  const Mark = checked ? RadioButtonIcon : RadioButtonUnselectedIcon;
  // The outer area lets a press on the subtitle choose the option too. The inner one carries the
  // role, label and state, so a screen reader meets the heading as the radio button. `children`
  // stand outside both, and a press there does not choose the option.
  return (
    <View style={[styles.option, checked && styles.chosen]}>
      <TouchArea opacity={1} disabled={isDisabled} onPress={onPress} style={styles.row}>
        <Touchable
          {...generateTestID(testID)}
          accessibilityLabel={title}
          role="radio"
          aria-checked={checked}
          aria-disabled={isDisabled}
          disabled={isDisabled}
          onPress={onPress}
          style={[styles.head, isDisabled && styles.disabled]}
        >
          {leftIcon}
          <Text style={styles.title}>{title}</Text>
          <Mark />
        </Touchable>
        {subtitle}
      </TouchArea>
      {props.children}
    </View>
  );
}

const styles = StyleSheet.create({
  option: { gap: 10, padding: 12, borderRadius: 10 },
  row: { gap: 10 },
  chosen: { backgroundColor: '#F7F8F5' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  disabled: { opacity: 0.4 },
  title: { ...fonts.IBMPlexSansSemiBold(15), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
});
