/*
 * Sends a confirmed order and leads the user on: to payment while the booking is not done,
 * otherwise to the confirmation page. The returned submit holds a late slot back behind a warning;
 * past that, it runs the inner submit through useSaving, which does the bank check, finds or makes
 * the booking and then picks the next screen. A ref shared by all attempts remembers the orders
 * already sent, so a repeat looks for its earlier booking first.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { PATIENT_GONE } from '@/common/patientGone';
import { AppRoutes } from '@/common/routes';
import { replaced } from '@/helpers/stackActions';
import { useBankCheck } from '@/components/shared/payment/useBankCheck';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { failureOf } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import { cancellationWindow, isLate } from '../labels';
import { goodsOf, usePayment, type Vaccination } from '../usePayment';
import { useVaccinationClient } from '../useVaccinationClient';
import { book, earlierBooking, isPaidHere, type Order } from './book';
import { vaccinationBooked } from './events';

const vaccinationOf = ({ wish }: Order): Vaccination => ({ patientId: wish.patient?.id, dose: wish.dose });
/**
 * Two orders count as the same when patient, dose and slot agree; city, vaccine and payer play no
 * part.
 */
const keyOf = ({ wish, slot }: Order) => [wish.patient?.id, wish.dose, slot.id].join();

/** Books once what the user has confirmed, and hands it to the payment screen or to its own page. */
export function useSubmission() {
  const navigation = useNavigation<Navigation>();
  const buildVaccinationClient = useVaccinationClient();
  const { setLoading, showVelAlert, hideVelAlert } = useUIElements();
  const pay = usePayment();
  const stopIfWithBank = useBankCheck();
  const [isLateAccepted, setIsLateAccepted] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  // Of a patient who is gone the user is told on every page.
  const { isBusy, run } = useSaving((error) => setHasFailed(failureOf(error).code !== PATIENT_GONE));
  const sent = useRef(new Set<string>());

  async function bookOnce(order: Order) {
    const vaccinationClient = await buildVaccinationClient();
    const key = keyOf(order);
    // After a return from the payment screen the same order goes on with the booking that it has made.
    const earlier = sent.current.has(key) && (await earlierBooking(vaccinationClient, order));
    if (earlier) return earlier;
    // Noted before the request goes out, so that a booking whose answer was lost is still looked
    // for at the next try. If none is found then, the order is booked again.
    sent.current.add(key);
    return book(vaccinationClient, order);
  }

  async function submit(order: Order) {
    setLoading(true);
    try {
      if (await stopIfWithBank(goodsOf(vaccinationOf(order)))) return;
      const booking = await bookOnce(order);
      const { id: appointmentId, displayId } = booking;
      if (!booking.isDone) {
        const amount = order.slot.selling_price ?? 0;
        // The await keeps the loading sign up until pay has settled; a bare return would let the
        // finally block clear it at once.
        return await pay({ ...vaccinationOf(order), orderId: appointmentId, displayId, amount });
      }
      navigation.dispatch(replaced(AppRoutes.VaccineBookingConfirmationScreen, { appointmentId, displayId }));
      if (!isPaidHere(order.slot)) vaccinationBooked({ ...order, displayId });
    } finally {
      // Runs after a stop, a success and an error alike; the error still goes on to useSaving.
      setLoading(false);
    }
  }

  function warn() {
    const time = cancellationWindow();
    showVelAlert({
      title: 'Alert !',
      description: `This booking will be Non-cancellable/Non-Refundable as the slot time is less than ${time} from now. Booking cancellation window is till ${time} before slot time only`,
      unDismissable: true,
      // OK only records the consent and sends nothing: the user has to submit again.
      onPressOk() {
        setIsLateAccepted(true);
        hideVelAlert();
      },
    });
  }

  return {
    isBusy,
    hasFailed,
    closeFailure: () => setHasFailed(false),
    /** Called for another slot, whose lateness the user has to accept anew. */
    forgetWarning: () => setIsLateAccepted(false),
    submit(order: Order) {
      if (isLate(order.slot) && !isLateAccepted) return warn();
      return void run('VaccineBookingScreen_submit', () => submit(order));
    },
  };
}
