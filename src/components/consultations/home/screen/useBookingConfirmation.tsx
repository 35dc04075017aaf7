/*
 * Sends a booking one of two ways. A free consultation becomes state that the page shows until
 * closeBooked clears it, while a hospital visit goes to the shared alert from an effect on mount.
 * Both are decided when the screen mounts, so parameters that change later bring no new
 * confirmation.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { PopUpButton } from '@/components/ui/PopUpButton';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { dateFormatter } from '@/helpers/dates';
import { plainRupees } from '@/helpers/money';
import type { ConsultHomeParams } from '../types';

/** Confirms a booking that led here, once. For a free consultation it returns what the page's own popup shows. */
export function useBookingConfirmation(params: ConsultHomeParams) {
  const navigation = useNavigation<Navigation>();
  const { showVelAlert, hideVelAlert } = useUIElements();
  const { isFreeConsult, isPhysicalConsultBooked, appointmentData } = params;
  // A physical booking wins if both flags are set, so the popup and the alert do not appear
  // together.
  const [booked, setBooked] = useState(
    isFreeConsult && !isPhysicalConsultBooked ? appointmentData : undefined,
  );

  // As an effect event it reads current values without being a dependency, so a new render does
  // not raise the alert again.
  const confirmVisit = useEffectEvent(() => {
    if (!isPhysicalConsultBooked) return;
    // The alert belongs to the shared UI context and not to this screen, so it is hidden
    // explicitly before leaving.
    const open = () => {
      hideVelAlert();
      navigation.navigate(AppRoutes.Consult);
    };
    showVelAlert({
      title: 'Appointment Confirmation',
      physical: true,
      physicalText: <VisitText {...params} />,
      children: <PopUpButton title="VIEW DETAILS" testID="viewDetails" onPress={open} />,
    });
  });
  useEffect(() => confirmVisit(), []);

  return { booked, closeBooked: () => setBooked(undefined) };
}

function VisitText({ doctorName = '', appointmentData, toPay }: ConsultHomeParams) {
  const { appointmentDateTime, doctorInfo } = appointmentData ?? {};
  // "Dr X" stays as it is, and "X" becomes "Dr X".
  const doctor = doctorName.includes('Dr') ? doctorName : `Dr ${doctorName}`;
  const hospital = doctorInfo?.doctorHospital?.[0]?.facility?.name ?? '';
  // A toPay of 0 is kept as the amount; only null or undefined falls back to the doctor's fee.
  return (
    <Text style={styles.text}>
      {`Your appointment has been successfully booked with ${doctor} for `}
      <Text style={styles.fact}>{`${dateFormatter(appointmentDateTime)} at ${hospital}.\n\n`}</Text>
      {'Please note that you will need to pay '}
      <Text style={styles.fact}>
        {`${plainRupees(toPay ?? doctorInfo?.physicalConsultationFees)} + One-time registration charges`}
      </Text>
      {' (For new users) at the hospital Reception.'}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: {
    ...fonts.IBMPlexSansMedium(16),
    lineHeight: 24,
    marginTop: 8,
    marginHorizontal: 20,
    color: colors.SKY_BLUE,
  },
  fact: { color: '#02475B' },
});
