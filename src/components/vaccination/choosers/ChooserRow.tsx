/*
 * Draws a menu entry that the city, slot and text choosers share. Fading and disabling are
 * separate: one changes the colour, the other removes the press, and neither brings the other
 * along.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';

type ChooserRowProps = {
  text: string;
  /**
   * Colour only. The heading rows that take a choice back are faded and can still be pressed.
   */
  isFaded?: boolean;
  /**
   * Drops onPress and tells assistive tools; a caller that wants the row to look disabled sets
   * isFaded too.
   */
  isDisabled?: boolean;
  onPress: () => void;
  /** Stands at the left of the text; children stand at its right. */
  icon?: ReactNode;
  children?: ReactNode;
};

/** One entry of a chooser's menu. */
export const ChooserRow = ({ text, isFaded, isDisabled, onPress, icon, children }: ChooserRowProps) => (
  <Touchable
    role="menuitem"
    aria-disabled={isDisabled}
    onPress={isDisabled ? undefined : onPress}
    style={styles.row}
  >
    {icon}
    <Text style={[styles.text, isFaded && styles.faded]}>{text}</Text>
    {children}
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    ...viewStyles.lightSeparatorStyle,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingVertical: 4,
    marginHorizontal: 16,
  },
  text: { ...fonts.IBMPlexSansMedium(16), flex: 1, color: colors.SHERPA_BLUE },
  faded: { color: colors.TEXT_LIGHT_BLUE },
});
