/*
 * Draws one button for each entry that `profileButtons` returns for the doctor and the kind of
 * consult now explained. The pressed entry goes whole to `booking.press`, so this code decides
 * nothing about booking, only about looks. The mode serves as the key and must therefore differ
 * between entries.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { HospitalVisit } from '@/components/ui/icons/HospitalVisit';
import { RequestAppointment } from '@/components/ui/icons/RequestAppointment';
import { VideoConsult } from '@/components/ui/icons/VideoConsult';
import { WhiteHospital } from '@/components/ui/icons/WhiteHospital';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { colors, fonts } from '@/components/ui/theme';
import { profileButtons, type ProfileButton } from './model';
import type { SectionProps } from './useProfile';

/** The buttons that book or ask for an appointment. They stay at the bottom of the page. */
export const BookingButtons = ({ doctor, profile: { explained, booking } }: SectionProps) => (
  <StickyBottomComponent position={false} defaultBG>
    {profileButtons(doctor, explained.isVideo).map((button) => (
      <Button
        key={button.mode}
        title={button.title}
        leftIcon={iconOf(button)}
        onPress={() => booking.press(button)}
        style={[
          styles.button,
          button.isRequest ? styles.request : button.mode === 'PHYSICAL' && styles.visit,
        ]}
        titleTextStyle={[styles.title, !button.isRequest && button.mode === 'PHYSICAL' && styles.onDark]}
      />
    ))}
  </StickyBottomComponent>
);

/**
 * The order matters: 'BOTH' and 'ONLINE' have one icon each, whether by request or not. Only what
 * remains, a visit, has separate icons for asking and for booking.
 */
function iconOf({ mode, isRequest }: ProfileButton) {
  if (mode === 'BOTH') return <RequestAppointment style={styles.icon} />;
  if (mode === 'ONLINE') return <VideoConsult style={styles.icon} />;
  return isRequest ? <HospitalVisit style={styles.icon} /> : <WhiteHospital style={styles.icon} />;
}

/**
 * In a style array the later entry wins, so `request` or `visit` replaces the golden ground of
 * `button`, and a video consult keeps it. White text goes with the dark ground of a bookable visit
 * alone; a requested visit keeps the dark title on light blue.
 */
const styles = StyleSheet.create({
  button: {
    flex: 1,
    width: 'auto',
    height: 44,
    gap: 5,
    paddingHorizontal: 4,
    backgroundColor: colors.GOLDEN,
  },
  request: { backgroundColor: colors.SKY_LIGHT_BLUE },
  visit: { backgroundColor: colors.SHERPA_BLUE_FOR_ORDER_SUMMARY },
  title: { ...fonts.IBMPlexSansSemiBold(13), flexShrink: 1, color: colors.SHERPA_BLUE },
  onDark: { color: colors.WHITE },
  icon: { width: 18, height: 18 },
});
