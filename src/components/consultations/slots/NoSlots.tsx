/*
 * Tells that the day has no free times and, if a later free time is known, offers a button that
 * leads there. The date of that time is written out only when the parent allows it through
 * isDayTold, while the button depends on next alone.
 */
import { StyleSheet, View } from 'react-native';
import { dayOfSlot } from '@/components/shared/booking/slots/freeSlots';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { dayName } from './model';

type NoSlotsProps = { next: string; isDayTold: boolean; onShowNext: () => void };

/** Stands in place of the times on a day that has none. */
export function NoSlots({ next, isDayTold, onShowNext }: NoSlotsProps) {
  // An empty next passes through as it is, so dayOfSlot is never asked about a time that does not
  // exist.
  const availability = next && `Next availability - ${dayName(dayOfSlot(next), 'DD MMMM')}`;
  return (
    <View style={styles.area}>
      <Text role="status" style={styles.title}>
        No slots available!
      </Text>
      {isDayTold && !!availability && <Text style={styles.next}>{availability}</Text>}
      {!!next && <Button title="VIEW AVAILABLE SLOTS" onPress={onShowNext} style={styles.button} />}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', gap: 10, paddingHorizontal: 20, paddingVertical: 32 },
  title: { ...fonts.IBMPlexSansSemiBold(17), color: colors.SHERPA_BLUE },
  next: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE },
  button: { maxWidth: 260, marginTop: 10 },
});
