/*
 * Draws one menu option as a line of text that can be pressed. The caller's styles come after the
 * row's own and so win over them, and onPress must already know its option, since the row passes
 * none along.
 */
import { StyleSheet } from 'react-native';
import { HospitalIdMark } from './HospitalIdMark';
import type { MenuRowProps } from './menuRow';
import { Text } from './Text';
import { colors, fonts, viewStyles } from './theme';
import { Touchable } from './Touchable';

export function MenuOption({ option, selected, onPress, containerStyle, textStyle }: MenuRowProps) {
  // The label is made a string because value need not be one.
  return (
    <Touchable
      role="menuitem"
      isChosen={Boolean(selected)}
      aria-label={String(option.value)}
      onPress={onPress}
      style={[styles.row, containerStyle]}
    >
      <Text style={[styles.text, textStyle]}>{option.value}</Text>
      <Text testID="uhid"> </Text>
      <HospitalIdMark option={option} selected={selected} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    ...viewStyles.lightSeparatorStyle,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 38,
    marginHorizontal: 16,
  },
  text: { ...fonts.IBMPlexSansMedium(18), flexShrink: 1, color: colors.SHERPA_BLUE },
});
