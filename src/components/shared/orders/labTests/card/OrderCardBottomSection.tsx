/*
 * Sets up to three columns side by side: slot, patient and payment. Their texts are derived on
 * each render from the order, except that the patient's name may come from the shared list of
 * profiles. A lead has no slot column, and an order still waiting for payment has no payment
 * column.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { diagnosticsOrders } from '@/config/strings/labTestOrders';
import { exactRupees } from '@/helpers/money';
import { extractPatientDetails, getPatientNameById } from '@/helpers/profiles';
import { useAllCurrentPatients } from '@/providers/patients';
import { slotTextsOf } from '../order';
import type { OrderCardActions } from './actions';
import type { CardOffers, ShownOrder } from './model';
import { PatientMenu } from './PatientMenu';

type OrderCardBottomSectionProps = { order: ShownOrder; offers: CardOffers; actions: OrderCardActions };

/** When the samples are collected, for whom, and how they are paid. */
export function OrderCardBottomSection({ order, offers, actions }: OrderCardBottomSectionProps) {
  const { patientObj, paymentType, totalPrice } = order;
  const { allCurrentPatients } = useAllCurrentPatients();
  const { time, day } = slotTextsOf(order);
  const { patientName, patientSalutation } = extractPatientDetails(patientObj);
  // The patient stored with the order comes first. Only without one is the id looked up among the
  // user's profiles, with '' standing in for a missing id.
  const name = patientObj ? patientName : getPatientNameById(allCurrentPatients, order.patientId ?? '');
  // `!= null` drops null and undefined but lets an amount of 0 be shown. An order with
  // prescription data shows the way of payment without an amount.
  const hasAmount = totalPrice != null && !order.prescriptionItemsObj;
  // Empty parts are filtered out before joining, so a salutation of 'Ms' with a blank name gives
  // 'Ms' with no trailing space. The menu for changing the patient needs both the offer and its
  // handler. Any payment type other than 'ONLINE_PAYMENT', a missing one included, gets the `cod`
  // wording.
  return (
    <View style={styles.row}>
      {!offers.isLead && (
        <View style={styles.slot}>
          <Text style={styles.heading}>{diagnosticsOrders.testSlot}</Text>
          {!!time && <Text style={styles.text}>{time}</Text>}
          {!!day && <Text style={styles.text}>{day}</Text>}
        </View>
      )}
      <View style={styles.patient}>
        <Text style={styles.heading}>{diagnosticsOrders.testsBooked}</Text>
        <View style={styles.name}>
          <Text style={[styles.text, styles.nameText]}>
            {[patientSalutation, name.trim()].filter(Boolean).join(' ')}
          </Text>
          {offers.changeOfPatient && actions.onPressEditPatient && (
            <PatientMenu order={order} actions={actions} />
          )}
        </View>
      </View>
      {order.orderStatus !== 'PAYMENT_PENDING' && (
        <View style={styles.payment}>
          <Text style={styles.heading}>{diagnosticsOrders.payment}</Text>
          <Text style={styles.text}>
            {paymentType === 'ONLINE_PAYMENT' ? diagnosticsOrders.online : diagnosticsOrders.cod}
          </Text>
          {hasAmount && <Text style={styles.text}>{exactRupees(totalPrice)}</Text>}
        </View>
      )}
    </View>
  );
}

/**
 * The patient column takes the spare width but keeps at least 70; when the three no longer fit,
 * `flexWrap` moves a column to the next line. `nameText` shrinks so that a long name leaves room
 * for the menu.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 12 },
  slot: { gap: 2 },
  patient: { flex: 1, minWidth: 70, gap: 2 },
  payment: { gap: 2 },
  heading: { ...fonts.IBMPlexSansRegular(11), lineHeight: 16, color: colors.BLUE_BAYOUX },
  text: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  name: { flexDirection: 'row', alignItems: 'flex-start', gap: 6 },
  nameText: { flexShrink: 1 },
});
