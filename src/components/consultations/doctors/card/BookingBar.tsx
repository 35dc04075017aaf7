/*
 * Draws a row of booking buttons from the list that bookingButtons makes of a doctor and the modes
 * on offer. That list decides the titles, icons and looks; this code turns them into colours and
 * pictures, and hands the pressed entry back whole, so the caller can tell what is to be booked.
 * The mode serves as the React key, so no two buttons of a doctor may share one.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { HospitalVisit } from '@/components/ui/icons/HospitalVisit';
import { RequestAppointment } from '@/components/ui/icons/RequestAppointment';
import { VideoConsult } from '@/components/ui/icons/VideoConsult';
import { WhiteHospital } from '@/components/ui/icons/WhiteHospital';
import { colors, fonts } from '@/components/ui/theme';
import type { DoctorRecord, Mode } from '@/helpers/consultations/doctorRecord';
import { ifKnown } from '@/helpers/text';
import { bookingButtons, type BookingButton } from './model';

type BookingBarProps = {
  doctor: DoctorRecord;
  available?: Mode;
  onPress: (button: BookingButton) => void;
};

/** The buttons that book a doctor, along the bottom edge of the card. */
export const BookingBar = ({ doctor, available, onPress }: BookingBarProps) => (
  <View style={styles.buttons}>
    {bookingButtons(doctor, available).map((button) => (
      <Button
        key={button.mode}
        title={button.title}
        accessibilityLabel={`${button.title}${ifKnown`, ${doctor.displayName}`}`}
        leftIcon={iconOf(button)}
        onPress={() => onPress(button)}
        style={[styles.button, { backgroundColor: grounds[button.look] }]}
        titleTextStyle={[styles.title, button.look === 'dark' && styles.onDark]}
      />
    ))}
  </View>
);

/**
 * A request or a video looks the same on any ground. What remains is the hospital, whose white
 * picture is for the dark ground, where the other one is replaced.
 */
function iconOf({ icon, look }: BookingButton) {
  if (icon === 'request') return <RequestAppointment style={styles.icon} />;
  if (icon === 'video') return <VideoConsult style={styles.icon} />;
  return look === 'dark' ? <WhiteHospital style={styles.icon} /> : <HospitalVisit style={styles.icon} />;
}

/**
 * Keyed by the look of a button, so a new look in the model needs a colour here too.
 */
const grounds = {
  golden: colors.GOLDEN,
  light: colors.SKY_LIGHT_BLUE,
  dark: colors.SHERPA_BLUE_FOR_ORDER_SUMMARY,
};

/**
 * The buttons have square corners and share the width evenly; the row clips them to its own
 * rounded lower corners. Titles may shrink, as two buttons with icons have to fit side by side.
 */
const styles = StyleSheet.create({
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
