/*
 * Renders the button that leads on from a payment. Its title, route and parameters come from
 * wayOnFrom, which decides by the order; the component adds the navigation and, for consultations,
 * the event that a room was entered.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Button } from '@/components/ui/Button';
import { useConsultData } from '@/providers/ConsultData';
import { useAllCurrentPatients } from '@/providers/patients';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import { roomEntered } from './events';
import { wayOnFrom, type PaidOrder } from './wayOn';

/** The next step after a payment. */
export function PaymentStatusAction(order: PaidOrder) {
  const navigation = useNavigation<Navigation>();
  const { currentPatient: patient, allCurrentPatients: family } = useAllCurrentPatients();
  const membership = useSelector(orvanaMembershipSelector);
  const consultData = useConsultData();
  const { title, route, params } = wayOnFrom(order);

  const goOn = () => {
    // Both conditions count: a consultation whose next step leads elsewhere enters no room, so no
    // event is recorded. It is recorded before navigating away.
    if (order.paymentFor === 'consult' && route === AppRoutes.Consult)
      roomEntered(order.item, { patient, family, membership, consultData });
    navigation.navigate(route, params);
  };
  return <Button title={title} onPress={goOn} style={styles.button} />;
}

const styles = StyleSheet.create({ button: { alignSelf: 'center', width: '80%', marginVertical: 15 } });
