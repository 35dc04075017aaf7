/*
 * Shows the guidelines for the registration and a button that starts it. The status decides two
 * things: the third guideline needs a confirmed standing, and the button is disabled once the
 * booking is cancelled.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { vaccineBooking } from '@/config/strings/vaccination';
import { standingOf } from '../status';
import { Bullet } from '../Bullet';
import type { Booking } from './model';

/**
 * Only the status is passed, as nothing else of the booking is shown here. Whom to register is
 * known to the caller, who puts it into onRegister. The type is taken from Booking, so it follows
 * the model.
 */
type NextStepProps = { status: Booking['status']; onRegister: () => void };

/** Sends the user to the government's registry, without which nobody is vaccinated. */
export const NextStep = ({ status, onRegister }: NextStepProps) => (
  <View style={styles.box}>
    <SectionName leftText="Important: Next Step" isInside />
    <Text style={styles.text}>{vaccineBooking.govt_guidlines_text_1}</Text>
    <Bullet>{vaccineBooking.govt_guidlines_text_2}</Bullet>
    {standingOf(status) === 'confirmed' && <Bullet>{vaccineBooking.govt_guidlines_text_3}</Bullet>}
    <Button
      title={vaccineBooking.register_on_cowin}
      disabled={status === 'CANCELLED'}
      onPress={onRegister}
      style={styles.button}
    />
  </View>
);

const styles = StyleSheet.create({
  box: {
    gap: 8,
    marginHorizontal: 20,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.APP_YELLOW,
    backgroundColor: colors.WHITE,
  },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 20, color: colors.SHERPA_BLUE },
  button: { marginTop: 8 },
});
