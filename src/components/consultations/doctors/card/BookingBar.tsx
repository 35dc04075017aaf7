import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { HospitalVisit } from '@/components/ui/icons/HospitalVisit';
import { RequestAppointment } from '@/components/ui/icons/RequestAppointment';
import { VideoConsult } from '@/components/ui/icons/VideoConsult';
import { WhiteHospital } from '@/components/ui/icons/WhiteHospital';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import type { DoctorRecord, Mode } from '@/helpers/consultations/doctorRecord';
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
            leftIcon={iconOf(button)}
            onPress={() => onPress(button)}
            style={[styles.button, { backgroundColor: grounds[button.look] }]}
            titleTextStyle={[styles.title, button.look === 'dark' && styles.onDark]}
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

function iconOf({ icon, look }: BookingButton) {
  if (icon === 'request') return <RequestAppointment style={styles.icon} />;
  if (icon === 'video') return <VideoConsult style={styles.icon} />;
  return look === 'dark' ? <WhiteHospital style={styles.icon} /> : <HospitalVisit style={styles.icon} />;
}

const grounds = {
  golden: colors.GOLDEN,
  light: colors.SKY_LIGHT_BLUE,
  dark: colors.SHERPA_BLUE_FOR_ORDER_SUMMARY,
};

const styles = StyleSheet.create({
  times: { flexDirection: 'row', paddingBottom: 8 },
  time: {
    ...fonts.IBMPlexSansSemiBold(13),
    flex: 1,
    paddingHorizontal: 8,
    textAlign: 'center',
    color: colors.SKY_BLUE,
  },
  buttons: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
  },
  button: { flex: 1, width: 'auto', height: 44, gap: 5, paddingHorizontal: 4, borderRadius: 0 },
  title: { ...fonts.IBMPlexSansSemiBold(13), flexShrink: 1, color: colors.SHERPA_BLUE },
  onDark: { color: colors.WHITE },
  icon: { width: 18, height: 18 },
});
