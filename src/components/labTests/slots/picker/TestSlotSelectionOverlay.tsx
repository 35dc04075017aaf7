/*
 * Combines the day strip and the times of the shown day into one picker, drawn either inline or as
 * a sheet that slides up. `useDaySlots` holds the day, its load state and the chosen slot; this
 * component passes them to the two views and decides when a choice reaches `onSchedule`. A new
 * booking reports each tap at once, whereas moving a visit waits for the "DONE" button.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { dateOf } from '@/components/ui/calendarDays';
import { CrossPopup } from '@/components/ui/icons/CrossPopup';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { DayStrip } from './DayStrip';
import { LoadedDay } from './LoadedDay';
import type { TestSlot } from './model';
import { useDaySlots, type DaySlotsOptions } from './useDaySlots';
import { useWindowEdges } from '@/components/ui/windowEdges';

export type TestSlotSelectionOverlayProps = DaySlotsOptions & {
  heading?: string;
  headingTextStyle?: StyleProp<TextStyle>;
  /**
   * Called with the chosen time, and with the duration of the slots in minutes (0 if it is not known).
   * Every tap on a time counts as a choice; when a visit is moved, only "DONE" does.
   */
  onSchedule: (day: Date, slot: TestSlot, slotDuration: number, time: Date) => void;
  /** The user leaves without a choice. */
  onClose?: () => void;
};

/** Lets the user choose when the samples are collected. Draw it only while it is open. */
export function TestSlotSelectionOverlay(props: TestSlotSelectionOverlayProps) {
  // Moving a visit needs `showInOverlay` as well: "DONE" is drawn only in the sheet, and without
  // it a tap would never reach `onSchedule`.
  const { showInOverlay, isReschdedule, heading = '', onSchedule, onClose } = props;
  const { bottom } = useWindowEdges();
  const picker = useDaySlots(props);
  const { day, load, chosen } = picker;
  // The duration comes with the loaded day, so it is 0 while the day is loading or has failed.
  const slotDuration = load.kind === 'ready' ? load.slotDuration : 0;

  // The picker is told first in both modes, which highlights the time and, when a visit is moved,
  // enables "DONE".
  function choose(slot: TestSlot) {
    picker.choose(slot);
    // `dateOf(day)` is the day now shown, which may be later than `props.date` if empty days were
    // passed over. The last argument is the date the picker was given, whereas "DONE" passes the
    // current moment.
    if (!isReschdedule) onSchedule(dateOf(day), slot, slotDuration, props.date);
  }

  // Shared by both forms, so days and times behave alike inline and in the sheet.
  const content = (
    <>
      <DayStrip days={picker.days} selected={day} emptyDays={picker.emptyDays} onSelect={picker.showDay} />
      <LoadedDay load={load} chosen={chosen} showsWaiting={showInOverlay} onChoose={choose} />
      {showInOverlay && isReschdedule && load.kind === 'ready' && load.slots.length > 0 && (
        <Button
          title="DONE"
          disabled={!chosen}
          onPress={() => chosen && onSchedule(dateOf(day), chosen, slotDuration, new Date())}
        />
      )}
    </>
  );
  // The inline form has no heading and no cross, so `heading` and `onClose` have no effect there.
  if (!showInOverlay) return <View style={styles.inline}>{content}</View>;

  return (
    <Overlay
      ignoresTaps
      darkness={0.6}
      name={heading}
      onClose={onClose}
      animationType="slide"
      style={styles.layer}
    >
      <View style={styles.room}>
        <Touchable
          {...generateTestID('button-cross')}
          accessibilityLabel="Close"
          onPress={onClose}
          style={styles.cross}
        >
          <CrossPopup />
        </Touchable>
        <View style={[styles.sheet, { paddingBottom: 16 + bottom }]}>
          {!!heading && (
            <Text role="heading" aria-level={1} style={[styles.heading, props.headingTextStyle]}>
              {heading}
            </Text>
          )}
          {content}
        </View>
      </View>
    </Overlay>
  );
}

/**
 * The sheet's bottom padding is replaced where it is drawn by 16 plus the window's bottom edge: an
 * edge of 34 gives 50, which keeps the last control clear of it. The column takes 92% of the
 * height and sits at the bottom, leaving a strip free above.
 */
const styles = StyleSheet.create({
  inline: { flex: 1, gap: 8 },
  layer: { justifyContent: 'flex-end' },
  room: { ...viewStyles.sheetColumn, height: '92%' },
  cross: { alignSelf: 'flex-end', marginRight: 16, marginBottom: 12 },
  sheet: {
    ...viewStyles.sheet,
    flex: 1,
    gap: 12,
    padding: 16,
  },
  heading: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 24, color: colors.SHERPA_BLUE },
});
