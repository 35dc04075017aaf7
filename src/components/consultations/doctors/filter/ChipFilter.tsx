/*
 * Shows the choices of one filter group as chips that toggle, and for availability adds a button
 * that opens a calendar. The choices belong to the parent: each tap computes a new set and hands
 * it up through onChange. Only whether the calendar is open is kept here, so it is lost when the
 * parent mounts the filter anew for another group.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CalendarClose } from '@/components/ui/icons/CalendarClose';
import { CalendarShow } from '@/components/ui/icons/CalendarShow';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { FilterProps } from './CityFilter';
import { DayPicker } from './DayPicker';
import { chipsOf, toggled, withoutDays, type FilterGroup } from './model';

/**
 * Cities are excluded because they have a searchable list of their own. The picked day travels
 * through onPickDay, apart from onChange, since the parent also has to remember it for the next
 * opening.
 */
type ChipFilterProps = FilterProps & {
  group: Exclude<FilterGroup, 'city'>;
  /** The day at which the calendar opens. */
  day: Date;
  onPickDay: (day: Date) => void;
};

/**
 * These groups show their chips without a heading, even when their choices carry a label.
 */
const withoutHeading: readonly FilterGroup[] = ['availability', 'brands'];

export function ChipFilter({ group, options, choices, onChange, day, onPickDay }: ChipFilterProps) {
  const [isPicking, setIsPicking] = useState(false);
  const { label, chosen } = choices[group];
  const Calendar = isPicking ? CalendarClose : CalendarShow;

  // The button opens and closes the calendar, and in both directions the choices are passed up
  // after withoutDays. Closing from inside DayPicker leaves the choices as they are.
  function toggleCalendar() {
    setIsPicking(!isPicking);
    onChange(withoutDays(choices));
  }

  // The chips are built from the options and from what is chosen, so a chosen value can bring a
  // chip of its own, such as '14 Feb 2027' after that day is picked. The index in the key keeps
  // chips apart should a value occur twice.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {group === 'availability' && (
        <Touchable
          {...generateTestID('button-calendar')}
          accessibilityLabel="Choose a day"
          onPress={toggleCalendar}
          style={styles.calendar}
        >
          <Calendar />
        </Touchable>
      )}
      {!!label && !withoutHeading.includes(group) && <Text style={styles.heading}>{label}</Text>}
      <View style={styles.chips}>
        {chipsOf(options, group, chosen).map(({ value, title }, index) => {
          // Tells the chip's look and its checkbox state alike, so what is seen and what a screen
          // reader says cannot differ.
          const isChosen = chosen.includes(value);
          return (
            <Touchable
              key={`${value} ${index}`}
              {...generateTestID(`button-filter-${value}`)}
              role="checkbox"
              aria-checked={isChosen}
              accessibilityLabel={title}
              onPress={() => onChange(toggled(choices, group, value))}
              style={[styles.chip, isChosen && styles.chosen]}
            >
              <Text style={[styles.title, isChosen && styles.chosenTitle]}>{title}</Text>
            </Touchable>
          );
        })}
      </View>
      {isPicking && (
        <DayPicker
          day={day}
          onClose={() => setIsPicking(false)}
          onPick={(picked) => {
            // The parent stores the day and updates the choices; closing the calendar is left to
            // this component, as DayPicker does not close itself.
            onPickDay(picked);
            setIsPicking(false);
          }}
        />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { padding: 12, gap: 12 },
  calendar: { alignSelf: 'flex-end' },
  heading: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: colors.APP_GREEN,
    backgroundColor: colors.WHITE,
  },
  chosen: { backgroundColor: colors.APP_GREEN },
  title: { ...fonts.IBMPlexSansMedium(13), color: colors.SHERPA_BLUE },
  chosenTitle: { color: colors.WHITE },
});
