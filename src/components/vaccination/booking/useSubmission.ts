import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { replaced } from '@/helpers/stackActions';
import { usePaymentKit } from '@/components/shared/payment/customer/usePaymentKit';
import { useBankCheck } from '@/components/shared/payment/useBankCheck';
import type { PaymentParams } from '@/components/shared/payment/types';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { AppConfig } from '@/config/AppConfig';
import { useClient } from '@/graphql/client/context';
import { goods } from '@/helpers/payments/bankPayments';
import { useSaving } from '@/helpers/useSaving';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { cancellationWindow, isLate } from '../labels';
import { useVaccinationClient } from '../useVaccinationClient';
import { book, earlierBooking, isPaidHere, payFor, type Booking, type Order } from './book';
import { vaccinationBooked } from './events';

const goodsOf = ({ wish }: Order) => [goods.vaccination(wish.patient?.id, wish.dose)];
const keyOf = ({ wish, slot }: Order) => [wish.patient?.id, wish.dose, slot.id].join();

/** Books once what the user has confirmed, and hands it to the payment screen or to its own page. */
export function useSubmission() {
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  const buildVaccinationClient = useVaccinationClient();
  const currentPatient = useCurrentPatient();
  const { setauthToken } = useAppCommonData();
  const { setLoading, showVelAlert, hideVelAlert } = useUIElements();
  const { customerId } = usePaymentKit(AppConfig.Configuration.merchantId);
  const isWithBank = useBankCheck();
  const [isLateAccepted, setIsLateAccepted] = useState(false);
  const [isFailureShown, setIsFailureShown] = useState(false);
  const { isBusy, error, run } = useSaving(() => setIsFailureShown(true));
  /** What was sent before, and the payment orders of what came of it. */
  const sent = useRef(new Set<string>());
  const payments = useRef(new Map<string, string>());

  async function bookOnce(order: Order) {
    const vaccinationClient = await buildVaccinationClient();
    const key = keyOf(order);
    // Who comes back from the payment screen goes on with what was booked.
    const earlier = sent.current.has(key) && (await earlierBooking(vaccinationClient, order));
    if (earlier) return earlier;
    sent.current.add(key);
    return book(vaccinationClient, order);
  }

  async function pay(booking: Booking, order: Order) {
    const { slot, wish } = order;
    const { id: orderId, displayId } = booking;
    const amount = slot.selling_price ?? 0;
    const paymentId =
      payments.current.get(orderId) ?? (await payFor(client, booking, amount, currentPatient?.id));
    payments.current.set(orderId, paymentId);
    // The token of the last payment is not this one's.
    setauthToken('');
    const params: PaymentParams = {
      paymentId,
      amount,
      orderDetails: { orderId, displayId, patientIds: wish.patient && [wish.patient.id] },
      businessLine: 'vaccination',
      paysFor: goodsOf(order),
      customerId,
    };
    navigation.navigate(AppRoutes.PaymentMethods, params);
  }

  async function submit(order: Order) {
    setLoading(true);
    try {
      if (await isWithBank(goodsOf(order))) return;
      const booking = await bookOnce(order);
      if (!booking.isDone) return await pay(booking, order);
      const { id: appointmentId, displayId } = booking;
      navigation.dispatch(replaced(AppRoutes.VaccineBookingConfirmationScreen, { appointmentId, displayId }));
      if (!isPaidHere(order.slot)) vaccinationBooked({ ...order, displayId });
    } finally {
      setLoading(false);
    }
  }

  function warn() {
    const hours = cancellationWindow();
    showVelAlert({
      title: 'Alert !',
      description: `This booking will be Non-cancellable/Non-Refundable as the slot time is less than ${hours} hours from now. Booking cancellation window is till ${hours} hours before slot time only`,
      unDismissable: true,
      onPressOk() {
        setIsLateAccepted(true);
        hideVelAlert();
      },
    });
  }

  return {
    isBusy,
    failure: isFailureShown ? error : undefined,
    closeFailure: () => setIsFailureShown(false),
    /** Another slot may be as late, and is warned of again. */
    forgetWarning: () => setIsLateAccepted(false),
    submit(order: Order) {
      if (isLate(order.slot) && !isLateAccepted) return warn();
      return void run('VaccineBookingScreen_submit', () => submit(order));
    },
  };
}
