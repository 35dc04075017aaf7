import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import type { DoctorRecord, Mode } from '@/helpers/consultations/doctorRecord';
import { nextSlots, type NextSlot } from './model';
import { useAvailability } from './useAvailability';

/** The next free time of each way to consult, over the button that books it. */
export function NextTimes({ doctor, available }: { doctor: DoctorRecord; available?: Mode }) {
  const slots = nextSlots(doctor, available);
  if (!slots.length) return null;
  return (
    <View style={styles.times}>
      {slots.map((slot) => (
        <Availability key={slot.mode} {...slot} />
      ))}
    </View>
  );
}

function Availability({ mode, time }: NextSlot) {
  const text = useAvailability(time, 'Consult', mode === 'PHYSICAL') || 'BOOK APPOINTMENT';
  return (
    <Text numberOfLines={1} style={styles.time}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  // As wide as the card, for each time to stand over its button.
  times: { flexDirection: 'row', marginTop: 4, marginBottom: -4, marginHorizontal: -12 },
  time: {
    ...fonts.IBMPlexSansSemiBold(13),
    flex: 1,
    paddingHorizontal: 8,
    textAlign: 'center',
    color: colors.SKY_BLUE,
  },
});
