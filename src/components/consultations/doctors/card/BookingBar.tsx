import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { readable } from '@/components/ui/readable';
import { Text } from '@/components/ui/Text';
import { fonts } from '@/components/ui/theme';
import type { DoctorRecord, Mode } from '@/helpers/consultations/doctorRecord';
import { BookingIcon } from './BookingIcon';
import { bookingButtons, nextSlots, type BookingButton, type NextSlot } from './model';
import { useAvailability } from './useAvailability';

type BookingBarProps = {
  doctor: DoctorRecord;
  available?: Mode;
  hasTimes: boolean;
  onPress: (button: BookingButton) => void;
};

/** The next free time of each way to consult, over the button that books it. */
export function BookingBar({ doctor, available, hasTimes, onPress }: BookingBarProps) {
  const slots = hasTimes ? nextSlots(doctor, available) : [];
  return (
    <View>
      {slots.length > 0 && (
        <View style={styles.times}>
          {slots.map((slot) => (
            <Availability key={slot.mode} {...slot} />
          ))}
        </View>
      )}
      <View style={styles.buttons}>
        {bookingButtons(doctor, available).map((button) => (
          <Button
            key={button.mode}
            title={button.title}
            accessibilityLabel={`${button.title}, ${doctor.displayName}`}
            isOutlined
            leftIcon={<BookingIcon icon={button.icon} isOutlined />}
            onPress={() => onPress(button)}
            style={styles.button}
            titleTextStyle={styles.title}
          />
        ))}
      </View>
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
  times: { flexDirection: 'row', paddingBottom: 8 },
  time: {
    ...fonts.IBMPlexSansSemiBold(13),
    flex: 1,
    paddingHorizontal: 8,
    textAlign: 'center',
    color: readable.blue,
  },
  buttons: { flexDirection: 'row', gap: 8, paddingHorizontal: 12, paddingBottom: 12 },
  button: { flex: 1, width: 'auto', height: 44, gap: 6, paddingHorizontal: 6 },
  title: { flexShrink: 1 },
});
