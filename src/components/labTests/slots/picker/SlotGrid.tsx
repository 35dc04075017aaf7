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
  chosen?: TestSlot;
  onChoose: (slot: TestSlot) => void;
};

/** The times of a day, with tabs that lead to its parts. Another day gets a grid of its own. */
export function SlotGrid({ phases, slotDuration, chosen, onChoose }: SlotGridProps) {
  const [selected, setSelected] = useState(phases[0]?.title);
  const grid = useRef<ScrollViewInstance>(null);
  const [height, setHeight] = useState(0);
  /** Where each part of the day begins. */
  const tops = useRef<Partial<Record<PhaseTitle, number>>>({});

  function select(title: PhaseTitle) {
    setSelected(title);
    grid.current?.scrollTo({ y: tops.current[title] ?? 0, animated: true });
  }

  return (
    <View style={styles.fill}>
      <PhaseTabs phases={phases} selected={selected} onSelect={select} />
      <ScrollView
        ref={grid}
        nestedScrollEnabled
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={styles.fill}
        contentContainerStyle={styles.content}
      >
        {phases.map(({ title, slots }, index) => (
          <View
            key={title}
            role="radiogroup"
            aria-label={title}
            onLayout={({ nativeEvent }) => {
              tops.current[title] = nativeEvent.layout.y;
            }}
            // Room below the last part lets it come to the top, too.
            style={[styles.phase, index > 0 && index === phases.length - 1 && { minHeight: height }]}
          >
            {slots.map((slot) => (
              <SlotCell
                key={slot.key}
                slot={slot}
                slotDuration={slotDuration}
                isChosen={slot.key === chosen?.key}
                onPress={() => onChoose(slot)}
              />
            ))}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

type SlotCellProps = { slot: TestSlot; slotDuration: number; isChosen: boolean; onPress: () => void };

function SlotCell({ slot, slotDuration, isChosen, onPress }: SlotCellProps) {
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

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: 10, paddingVertical: 14 },
  phase: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'flex-start',
    justifyContent: 'space-between',
    rowGap: 10,
  },
  cell: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '48.5%',
    height: 44,
    borderRadius: 8,
    backgroundColor: colors.SLOT_GRAY,
  },
  chosen: { backgroundColor: colors.APP_GREEN },
  time: { ...fonts.IBMPlexSansMedium(13), color: colors.SHERPA_BLUE },
  onChosen: { color: colors.WHITE },
  badge: { position: 'absolute', top: 2, right: 2, width: 14, height: 14 },
});
