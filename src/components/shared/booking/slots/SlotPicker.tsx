/*
 * Shows a calendar, tabs for the parts of the day and the free times of the selected part. The
 * picker that the caller passes in owns the day, the part and the time, and presses go back to it
 * through chooseDay, choosePart and choose. The only state kept here is the layout of the
 * calendar. What the picker then holds decides whether the area under the tabs is blank, a
 * sentence or a group of buttons.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dateOf } from '@/components/ui/calendarDays';
import { dayOf, today } from '@/helpers/days';
import { CALENDAR_TYPE, CalendarView, type CalendarType } from '@/components/ui/CalendarView';
import { Afternoon } from '@/components/ui/icons/Afternoon';
import { AfternoonUnselected } from '@/components/ui/icons/AfternoonUnselected';
import { Evening } from '@/components/ui/icons/Evening';
import { EveningUnselected } from '@/components/ui/icons/EveningUnselected';
import { Morning } from '@/components/ui/icons/Morning';
import { MorningUnselected } from '@/components/ui/icons/MorningUnselected';
import { Night } from '@/components/ui/icons/Night';
import { NightUnselected } from '@/components/ui/icons/NightUnselected';
import { TabsComponent } from '@/components/ui/TabsComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { useEachMinute } from '@/helpers/useEachMinute';
import type { SlotDoctor } from '../types';
import { SlotButton } from './SlotButton';
import { useNoSlotsEvent } from './useNoSlotsEvent';
import type { SlotPickerState } from './useSlotPicker';

type SlotPickerProps = {
  picker: SlotPickerState;
  doctor: SlotDoctor;
  /** The way to consult, where a part of the day without times is told to analytics. */
  reportedMode?: 'Online' | 'Physical';
  /** Offers the calendar by the week, too. */
  hasWeeks?: boolean;
};

/** A calendar over the free times of its day. */
export function SlotPicker({ picker, doctor, reportedMode, hasWeeks = true }: SlotPickerProps) {
  const [calendar, setCalendar] = useState<CalendarType>(CALENDAR_TYPE.MONTH);
  // The function itself is handed over, not a day worked out here, so the hook can call it again.
  // Its result is the lower limit of the calendar.
  const earliest = useEachMinute(today);
  // Runs on every render whatever the mode, as a hook must; without a reportedMode it sends
  // nothing.
  useNoSlotsEvent(picker, doctor, reportedMode);
  return (
    <View style={styles.column}>
      <CalendarView
        date={dateOf(picker.day)}
        minDate={dateOf(earliest)}
        calendarType={calendar}
        showWeekView={hasWeeks}
        onCalendarTypeChanged={setCalendar}
        onPressDate={(date) => picker.chooseDay(dayOf(date))}
        styles={styles.card}
      />
      <View style={[viewStyles.cardViewStyle, styles.clipped]}>
        <TabsComponent
          data={parts}
          selectedTab={picker.part}
          showIcons
          onChange={picker.choosePart}
          style={styles.tabs}
        />
        <Times picker={picker} doctor={doctor} />
      </View>
    </View>
  );
}

/**
 * Shares the props type of SlotPicker but reads just the picker and the doctor.
 */
function Times({ picker, doctor }: SlotPickerProps) {
  const { status, part } = picker;
  // A part that matches no label counts as one without times, so the lookup cannot fail.
  const times = picker.parts.find(({ label }) => label === part)?.time ?? [];
  // Has to come before the check for an empty list: until a day is loaded its parts are divided
  // from an empty list, and the doctor would be called unavailable too early. Offline and failed
  // loads keep the blank area as well.
  if (status !== 'ready') return <View style={styles.waiting} />;
  if (!times.length) {
    // An empty name falls back like a missing one. For the part "Evening" that gives "The doctor
    // is not available in the evening slot :(".
    const text = `${doctor.displayName || 'The doctor'} is not available in the ${part.toLowerCase()} slot :(`;
    return (
      <Text role="status" style={styles.none}>
        {text}
      </Text>
    );
  }
  // The picker keeps its chosen time when the user changes the tab, so none of these buttons may
  // be selected although a time is chosen.
  return (
    <View role="radiogroup" aria-label={part} style={styles.slots}>
      {times.map((slot) => (
        <SlotButton
          key={slot}
          slot={slot}
          isSelected={slot === picker.slot}
          onPress={picker.choose}
          style={styles.slot}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 16 },
  card: { borderRadius: 10 },
  clipped: { paddingBottom: 4 },
  tabs: { borderTopLeftRadius: 10, borderTopRightRadius: 10, backgroundColor: colors.WHITE },
  waiting: { height: 120 },
  none: { ...fonts.IBMPlexSansMedium(14), margin: 20, lineHeight: 20, color: colors.SHERPA_BLUE },
  slots: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, padding: 14 },
  // Three in a row on the smallest phones.
  slot: { minWidth: 84, paddingHorizontal: 4 },
});

/**
 * The selected tab is given as picker.part, which is a label out of picker.parts, so these titles
 * have to be spelled like those labels.
 */
const parts = [
  { title: 'Morning', selectedIcon: <Morning />, unselectedIcon: <MorningUnselected /> },
  { title: 'Afternoon', selectedIcon: <Afternoon />, unselectedIcon: <AfternoonUnselected /> },
  { title: 'Evening', selectedIcon: <Evening />, unselectedIcon: <EveningUnselected /> },
  { title: 'Night', selectedIcon: <Night />, unselectedIcon: <NightUnselected /> },
];
