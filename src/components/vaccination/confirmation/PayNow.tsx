/*
 * Takes up the payment of an existing booking. A press runs goOn through useSaving, which supplies
 * the busy flag that disables the button and the error that SaveNotice puts into words.
 */
import { StyleSheet, View } from 'react-native';
import { useBankCheck } from '@/components/shared/payment/useBankCheck';
import { Button } from '@/components/ui/Button';
import { SaveNotice } from '@/components/ui/SaveNotice';
import { useSaving } from '@/helpers/useSaving';
import { doseLabelOf } from '../labels';
import { goodsOf, usePayment } from '../usePayment';
import type { Booking } from './model';

/**
 * Only a refusal has a wording of its own, since trying again would not help there.
 */
const texts = {
  notSaved: 'We could not open the payment. Please try again.',
  unsure: 'We could not open the payment. Please try again.',
  refused: 'This place can no longer be paid for. Please book another one.',
};

/** The way to the payment of a booking that was left without it. */
export function PayNow({ booking }: { booking: Booking }) {
  const pay = usePayment();
  const isWithBank = useBankCheck();
  const { isBusy, error, run } = useSaving();

  async function goOn() {
    const { id: orderId, display_id: displayId, patient_info: person, dose_number } = booking;
    // The same person and dose go to the bank check and to the payment, so both concern the same
    // goods. A null id becomes undefined.
    const vaccination = { patientId: person?.id ?? undefined, dose: doseLabelOf(dose_number) };
    // A yes ends here without an error, so no second payment is started.
    if (await isWithBank(goodsOf(vaccination))) return;
    const amount = booking.resource_session_details?.selling_price ?? 0;
    await pay({ ...vaccination, orderId, displayId, amount });
  }

  return (
    <View style={styles.box}>
      <Button
        title="PAY NOW"
        disabled={isBusy}
        onPress={() => void run('VaccineBookingConfirmationScreen_pay', goOn)}
      />
      <SaveNotice error={error} texts={texts} />
    </View>
  );
}

const styles = StyleSheet.create({ box: { gap: 8, margin: 20 } });
