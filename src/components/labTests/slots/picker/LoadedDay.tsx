/*
 * Turns the load state of one day into what the user sees below the day strip. Loading gives a box
 * with an optional spinner, a failure gives nothing, and a loaded day gives a charge banner if
 * there is one, followed by either the grid of times or a notice that there are none. The slots
 * are split into parts of the day here, and taps in the grid go straight to `onChoose`.
 */
import { StyleSheet, View } from 'react-native';
import { EmptySlot } from '@/components/ui/icons/EmptySlot';
import { PremiumIcon } from '@/components/ui/icons/PremiumIcon';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';
import { phasesOf, type TestSlot } from './model';
import { SlotGrid } from './SlotGrid';
import type { DayLoad } from './useDaySlots';

type LoadedDayProps = {
  load: DayLoad;
  chosen?: TestSlot;
  /**
   * Without it the loading box still fills the space, but its spinner stays hidden.
   */
  showsWaiting?: boolean;
  onChoose: (slot: TestSlot) => void;
};

const noSlots = 'Sorry! No Slots are Available';

/** The slots of a day, or that they are loading. */
export function LoadedDay({ load, chosen, showsWaiting = false, onChoose }: LoadedDayProps) {
  if (load.kind === 'loading')
    return (
      <View style={styles.fill}>
        <Spinner visible={showsWaiting} backgroundColor={colors.CLEAR} />
      </View>
    );
  // Nothing is drawn after a failure, so times of a day shown earlier cannot be mistaken for this
  // one's.
  if (load.kind === 'failed') return null;

  // The notice depends on the phases, not on `load.slots`: `phasesOf` drops times before 06:00 and
  // from 23:00 on, so a day with only "05:30 AM" counts as empty here.
  const phases = phasesOf(load.slots);
  return (
    <>
      {load.charge > 0 && (
        <View style={styles.banner}>
          <PremiumIcon />
          <Text {...generateTestID('paidSlot')} style={styles.charge}>
            Paid Slot - Additional charge of {`₹${load.charge}`} will be levied
          </Text>
        </View>
      )}
      {phases.length ? (
        <SlotGrid phases={phases} slotDuration={load.slotDuration} chosen={chosen} onChoose={onChoose} />
      ) : (
        <View style={styles.notice}>
          <EmptySlot />
          <Text role="status" style={styles.text}>
            {noSlots}
          </Text>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  notice: { flex: 1, alignItems: 'center', gap: 16, paddingTop: 32 },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, textAlign: 'center', color: colors.SHERPA_BLUE },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 8,
    backgroundColor: colors.TEST_CARD_BUTTOM_BG,
  },
  charge: { ...fonts.IBMPlexSansMedium(12), flex: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
});
