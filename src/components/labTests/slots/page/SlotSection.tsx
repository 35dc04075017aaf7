/*
 * Shows the slot picker under its heading, or just a faded heading while nothing can be scheduled.
 * `canSchedule` decides between the two; `picker` may be absent even then, which leaves the
 * heading alone.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { TestSlotSelectionOverlay } from '../picker/TestSlotSelectionOverlay';
import type { SlotSelection } from './useTestSlotSelection';

const heading = 'Schedule Appointment';

/** The slots of the address. Scrolled to, all of the picker is in sight at once. */
export function SlotSection({ page: { canSchedule, picker } }: { page: SlotSelection }) {
  // Read before the early return, since hooks must run in the same order on every render. The
  // surrounding ScrollView sets no bound to the height of its content, so the picker is given that
  // of the window.
  const { height } = useWindowDimensions();
  if (!canSchedule)
    return (
      <View style={styles.inactive}>
        <Text style={styles.heading}>{heading}</Text>
      </View>
    );
  return (
    <>
      <SectionName leftText={heading} isInside style={styles.title} />
      {picker && (
        <View style={{ height }}>
          <TestSlotSelectionOverlay {...picker} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 4 },
  heading: { ...fonts.IBMPlexSansSemiBold(15), lineHeight: 22, color: colors.SHERPA_BLUE },
  inactive: {
    padding: 14,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.SEPARATOR_LINE,
    opacity: 0.4,
  },
});
