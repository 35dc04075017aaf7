/*
 * Shows a month calendar in an overlay for picking one day. It reports a picked day or a wish to
 * close and changes nothing else, so the owner has to unmount it in both cases.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CalendarView } from '@/components/ui/CalendarView';
import { Remove } from '@/components/ui/icons/Remove';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { filterGroups } from './model';

/**
 * The day is where the calendar opens; it may lie in another month than today.
 */
type DayPickerProps = { day: Date; onPick: (day: Date) => void; onClose: () => void };

export function DayPicker({ day, onPick, onClose }: DayPickerProps) {
  // Read once on opening, so the earliest day handed to the calendar stays the same object through
  // later renders, even past midnight.
  const [today] = useState(() => new Date());
  // The menu title of the availability group names the overlay and heads the card, so the spoken
  // and the visible name stay the same.
  return (
    <Overlay name={filterGroups.availability.menu} ignoresTaps onClose={onClose} style={styles.layer}>
      <View style={styles.card}>
        <View style={styles.header}>
          <Text style={styles.title}>{filterGroups.availability.menu}</Text>
          <Touchable {...generateTestID('button-closeCalendar')} accessibilityLabel="Close" onPress={onClose}>
            <Remove />
          </Touchable>
        </View>
        <CalendarView
          date={day}
          minDate={today}
          calendarType="MONTH"
          showWeekView={false}
          onPressDate={onPick}
        />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  layer: { padding: 16 },
  card: {
    width: '100%',
    maxWidth: 420,
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: colors.WHITE,
  },
  header: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', padding: 16 },
  title: { ...fonts.IBMPlexSansSemiBold(16), color: colors.SHERPA_BLUE },
});
