/*
 * Shows a card that leads to an order by prescription, and reports the press. The user type, the
 * patient, the cart and the membership are read by hooks at render, and `open` uses those values
 * when the card is pressed. It sends two separate analytics events and then navigates, with the
 * target depending on what the cart already holds.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { RxPrescriptionIcon } from '@/components/ui/icons/RxPrescriptionIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { uploadPrescriptionClicked } from '@/helpers/analytics/prescriptionEvents';
import { generateTestID } from '@/helpers/testId';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { belongsToMember, pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { uploadPrescriptionClickedEvent } from './prescriptionEvents';

/** Leads to an order by prescription alone. */
export function UploadPrescriptionCTANext() {
  const navigation = useNavigation<Navigation>();
  const { pharmacyUserType } = useAppCommonData();
  const patient = useCurrentPatient();
  const cart = useSelector(pharmacyCartSelector);
  const isMember = useSelector(belongsToMember);

  // Both events go out before the navigation, and neither is awaited, so reporting does not hold
  // up the change of screen. The patient may be missing, and the city is sent as an empty string
  // while the cart has no location.
  function open() {
    uploadPrescriptionClickedEvent(pharmacyUserType, patient);
    uploadPrescriptionClicked(patient, cart.cartLocationDetails?.city ?? '', isMember, pharmacyUserType);
    // A cart with one prescription or more opens the list of them; with a length of 0 the user
    // starts at the main upload screen.
    navigation.navigate(
      cart.cartPrescriptions.length ? AppRoutes.UploadPrescriptionList : AppRoutes.UploadPrescriptionMain,
    );
  }

  return (
    <Touchable {...generateTestID('button-myMedicinesPrescriptionCTA')} onPress={open} style={styles.card}>
      <RxPrescriptionIcon style={styles.icon} />
      <Text style={styles.title}>Order via Prescription</Text>
      <ArrowRight />
    </Touchable>
  );
}

/**
 * `flex: 1` on the title takes up the free width, which puts the arrow at the right edge.
 */
const styles = StyleSheet.create({
  card: {
    ...viewStyles.cardViewStyle,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 20,
    padding: 14,
  },
  icon: { width: 30, height: 30, resizeMode: 'contain' },
  title: { ...fonts.IBMPlexSansMedium(16), flex: 1, color: colors.SHERPA_BLUE },
});
