/*
 * Puts the booking choices into one scrolled list: the strip of days, the times of the chosen day
 * by quarter, and the options below them. Data and actions come from the screen object; local
 * state serves the display alone. While another day is loading, the quarters shown before stay in
 * place but do not react to taps. Each row reports its position when laid out, and opening a
 * quarter scrolls to the position reported.
 */
import { useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollView } from '@/components/ui/ScrollView';
import { renderSlotItemShimmer } from '@/components/ui/shimmer/consultations';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { consultModeTab } from '@/config/strings/consultations';
import { BookingChoices } from './BookingChoices';
import { DayStrip } from './DayStrip';
import { dayTitle, stripOf } from './model';
import { NoSlots } from './NoSlots';
import { QuarterRow } from './QuarterRow';
import type { SlotSelectionState } from './useSlotSelection';

const SCROLL_DELAY = 300;

/** The days, the free times of the chosen one, and the other choices of the booking. */
export function SlotList({ screen }: { screen: SlotSelectionState }) {
  const { doctor, tab, free, chosen } = screen;
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  // Kept in a ref, so that noting a position does not render the list again. The keys are the
  // quarter labels, the same ones that openQuarter looks up.
  const tops = useRef(new Map<string, number>());
  const isVisit = tab === consultModeTab.HOSPITAL_VISIT;
  // What could not be loaded goes on waiting: it is asked for again once the connection is back.
  const isLoading = free.status !== 'ready';
  // False just for a hospital visit to a doctor with tessaroSync; the video tab of the same doctor
  // still has counts.
  const hasCounts = !(isVisit && doctor?.tessaroSync);
  // The times of the last day stay until those of the next one are there.
  const [last, setLast] = useState(chosen);
  // Setting state while rendering makes React start this render over before it draws the children,
  // so no outdated frame appears. The comparison ends the loop, which needs chosen to remain the
  // same object as long as nothing changes.
  if (!isLoading && last !== chosen) setLast(chosen);
  // On a first load there are no counts, so chosen is taken and the placeholders can show. When
  // counts are there and a day is loading, last still holds the former quarters, open label and
  // slot.
  const { quarters, openLabel, slot } = isLoading && free.counts.size > 0 ? last : chosen;

  // Opening one quarter closes another, which can move the rows. The position is therefore looked
  // up inside the timer, after the rows have had 300 ms to report where they now stand, and not at
  // the moment of the tap.
  function openQuarter(label: string) {
    chosen.openQuarter(label);
    setTimeout(
      () => list.current?.scrollTo({ y: tops.current.get(label) ?? 0, animated: true }),
      SCROLL_DELAY,
    );
  }

  return (
    <ScrollView ref={list} bounces={false} style={styles.list}>
      <DayStrip
        days={stripOf(free.counts)}
        selected={free.day}
        isLoading={isLoading}
        hasCounts={hasCounts}
        onChoose={screen.chooseDay}
      />
      {(free.slots || free.counts.size > 0) && (
        <Text role="heading" aria-level={3} style={styles.day}>
          {dayTitle(free.day)}
        </Text>
      )}
      {screen.hasNoSlots && <NoSlots next={free.next} isDayTold={hasCounts} onShowNext={screen.showNext} />}
      {isLoading && !quarters.length ? (
        <View style={styles.waiting}>
          {[1, 2, 3, 4, 5, 6].map((key) => (
            <View key={key}>{renderSlotItemShimmer()}</View>
          ))}
        </View>
      ) : (
        quarters.map((quarter) => (
          <QuarterRow
            key={quarter.label}
            {...quarter}
            isOpen={quarter.label === openLabel}
            isLoading={isLoading}
            selected={slot}
            onOpen={() => openQuarter(quarter.label)}
            onChoose={(time) => !isLoading && chosen.choose(time)}
            onLayout={({ nativeEvent }) => tops.current.set(quarter.label, nativeEvent.layout.y)}
          />
        ))
      )}
      {!isLoading && !screen.hasNoSlots && (
        <BookingChoices
          hasWhatsApp={screen.hasWhatsApp}
          toggleWhatsApp={screen.toggleWhatsApp}
          sharesRecords={screen.sharesRecords}
          toggleRecords={screen.toggleRecords}
          isVisit={isVisit}
        />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.WHITE },
  day: {
    ...fonts.IBMPlexSansSemiBold(14),
    marginHorizontal: 20,
    marginVertical: 4,
    color: colors.SHERPA_BLUE,
  },
  waiting: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingHorizontal: 20, paddingVertical: 12 },
});
