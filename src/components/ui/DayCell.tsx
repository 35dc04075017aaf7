/*
 * Draws one day as a round cell that can be pressed. It shows the bare number, speaks the full
 * date with its weekday, and hands its own `day` back on a press. Which day is selected and which
 * are disabled is up to the parent.
 */
import dayjs from 'dayjs';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { generateTestID } from '@/helpers/testId';
import { Text } from './Text';
import { colors, fonts } from './theme';
import { Touchable } from './Touchable';
import type { Day } from '@/helpers/days';

type DayCellProps = { day: Day; selected: boolean; disabled: boolean; onPress: (day: Day) => void };

/**
 * `memo` skips cells whose props are unchanged, so a new selection redraws few of them. That holds
 * only while the parent passes the same `onPress` function each time.
 */
export const DayCell = memo(function DayCell({ day, selected, disabled, onPress }: DayCellProps) {
  // The last two characters are the day of the month, and `Number` drops a leading zero: "05" is
  // shown as 5.
  const number = Number(day.slice(-2));
  // A day that is both selected and disabled gets no disc, and its pale grey overrides the white
  // number.
  return (
    <Touchable
      {...generateTestID('button-dayDate')}
      accessibilityLabel={dayjs(day).format('dddd, D MMMM YYYY')}
      isChosen={selected}
      disabled={disabled}
      // Keyboard users would otherwise pass many disabled days on the way to the one that can be chosen.
      tabIndex={disabled ? -1 : 0}
      opacity={0.5}
      onPress={() => onPress(day)}
      style={[styles.cell, selected && !disabled && styles.disc]}
    >
      <Text style={[styles.number, selected && styles.selected, disabled && styles.disabled]}>{number}</Text>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  cell: { width: 32, height: 32, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  disc: { backgroundColor: colors.APP_GREEN },
  number: { ...fonts.IBMPlexSansSemiBold(14), color: colors.APP_GREEN },
  selected: { color: colors.WHITE, letterSpacing: 0.35 },
  disabled: { color: 'rgba(128,128,128, 0.3)', letterSpacing: 0 },
});
