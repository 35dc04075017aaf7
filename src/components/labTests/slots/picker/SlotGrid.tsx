/*
 * Lays out the times of a day in two columns and puts tabs above them that scroll to a part of the
 * day. All parts share one continuous grid, so scroll targets are calculated from the number of
 * earlier slots and the fixed cell size instead of being measured. The measured height of the
 * scroll view is used only to add enough room at the bottom. The chosen slot belongs to the
 * parent, while the selected tab is local state.
 */
import { takeWhile } from 'es-toolkit/array/takeWhile';
import { sumBy } from 'es-toolkit/math/sumBy';
import { useRef, useState } from 'react';
import { StyleSheet, View, type ScrollViewInstance } from 'react-native';
import { PremiumIcon } from '@/components/ui/icons/PremiumIcon';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { slotText, type Phase, type PhaseTitle, type TestSlot } from './model';
import { PhaseTabs } from './PhaseTabs';

type SlotGridProps = {
  phases: readonly Phase[];
  slotDuration: number;
  /**
   * Matched by `key`, so a slot object that was loaded anew still shows as chosen.
   */
  chosen?: TestSlot;
  onChoose: (slot: TestSlot) => void;
};

/**
 * The scroll calculation relies on these three. The height and gap are shared with the styles, but
 * the two columns come from the cell width of 48.5%, so the two must be changed together.
 */
const COLUMNS = 2;
const CELL_HEIGHT = 44;
const GAP = 10;

/** How far down the grid goes on after these parts of the day, which follow each other without a break. */
const endOf = (phases: readonly Phase[]) =>
  Math.floor(sumBy([...phases], ({ slots }) => slots.length) / COLUMNS) * (CELL_HEIGHT + GAP);

/** The times of a day, with tabs that lead to its parts. Another day gets a grid of its own. */
export function SlotGrid({ phases, slotDuration, chosen, onChoose }: SlotGridProps) {
  // Starts on the first part that has slots. Only a tap on a tab changes it; scrolling by hand
  // does not.
  const [selected, setSelected] = useState(phases[0]?.title);
  const grid = useRef<ScrollViewInstance>(null);
  // Zero until the first layout. Afterwards `minHeight` exceeds the visible height by exactly the
  // last part's offset: with an offset of 108 and a height of 300, the content is at least 408
  // tall and can scroll by 108.
  const [height, setHeight] = useState(0);
  // Room below the last part lets it come to the top, too.
  const minHeight = height + endOf(phases.slice(0, -1));

  function select(title: PhaseTitle) {
    setSelected(title);
    // With five morning slots, Afternoon lies at floor(5 / 2) × 54 = 108. That is the third row,
    // which holds the last morning slot beside the first afternoon one. Rounding up would scroll
    // past that afternoon slot.
    const earlier = takeWhile(phases, (phase) => phase.title !== title);
    grid.current?.scrollTo({ y: endOf(earlier), animated: true });
  }

  return (
    <View style={styles.fill}>
      <PhaseTabs phases={phases} selected={selected} onSelect={select} />
      <ScrollView
        ref={grid}
        nestedScrollEnabled
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={styles.fill}
        contentContainerStyle={[styles.content, { minHeight }]}
      >
        <View role="radiogroup" aria-label="Time" style={styles.grid}>
          {phases.flatMap(({ slots }) =>
            slots.map((slot) => (
              <SlotCell
                key={slot.key}
                slot={slot}
                slotDuration={slotDuration}
                isChosen={slot.key === chosen?.key}
                onPress={() => onChoose(slot)}
              />
            )),
          )}
        </View>
      </ScrollView>
    </View>
  );
}

type SlotCellProps = { slot: TestSlot; slotDuration: number; isChosen: boolean; onPress: () => void };

function SlotCell({ slot, slotDuration, isChosen, onPress }: SlotCellProps) {
  // The badge is only an icon, so the label spells out "paid slot" for screen readers.
  const { costsExtra } = slot;
  const text = slotText(slot.slotInfo.startTime, slotDuration);
  return (
    <Touchable
      {...generateTestID('button-TimeSlots')}
      accessibilityLabel={costsExtra ? `${text}, paid slot` : text}
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.cell, isChosen && styles.chosen]}
    >
      <Text testID="diagSlotDuration" style={[styles.time, isChosen && styles.onChosen]}>
        {text}
      </Text>
      {costsExtra && <PremiumIcon style={styles.badge} />}
    </Touchable>
  );
}

/**
 * Two cells of 48.5% leave 3% between the columns. A single cell in the last row stays on the
 * left.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingVertical: GAP },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: GAP },
  cell: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '48.5%',
    height: CELL_HEIGHT,
    borderRadius: 8,
    backgroundColor: colors.SLOT_GRAY,
  },
  chosen: { backgroundColor: colors.APP_GREEN },
  time: { ...fonts.IBMPlexSansMedium(12), color: colors.SHERPA_BLUE },
  onChosen: { color: colors.WHITE },
  badge: { position: 'absolute', top: 2, right: 2, width: 14, height: 14 },
});
