import { useEffect, useEffectEvent, useState } from 'react';
import { getVaccinationBooking } from '@/graphql/calls/vaccination';
import { useClient } from '@/graphql/client/context';
import { firePaymentOrderStatusEvent } from '@/helpers/analytics/paymentEvents';
import { ordersSeen } from '@/helpers/payments/bankPayments';
import { useOrdersSeen } from '@/helpers/payments/useOrdersSeen';
import { useLoad } from '@/helpers/useLoad';
import { useVaccinationClient } from '../useVaccinationClient';
import type { ConfirmationParams } from './params';

/** The booking as the back end has it. */
export function useBooking({ appointmentId = '', ...payment }: ConfirmationParams) {
  const client = useClient();
  const buildClient = useVaccinationClient();
  const [isCancelled, setCancelled] = useState(false);

  const { state, answer } = useLoad(
    'VaccineBookingConfirmationScreen_details',
    async () => {
      const found = await getVaccinationBooking(await buildClient(), appointmentId);
      if (!found) throw new Error('There is no such booking');
      return found;
    },
    { isLive: true, isOnce: true },
  );
  // A booking that was cancelled here shows as cancelled, even if it cannot be loaded again.
  const booking = answer && isCancelled ? { ...answer, status: 'CANCELLED' } : answer;
  useOrdersSeen(booking?.id);
  const tellPayment = useEffectEvent(() => {
    const { paymentStatus = '', payload, defaultClevertapEventParams: paid } = payment;
    if (paid) firePaymentOrderStatusEvent(paymentStatus, payload, paid, booking?.status);
  });
  const isKnown = Boolean(answer);
  useEffect(() => {
    if (isKnown) tellPayment();
  }, [isKnown, isCancelled]);

  return {
    booking,
    isLoading: state === 'loading',
    cancelled() {
      setCancelled(true);
      // A bank that had yet to decide need not, which is no news to whoever has cancelled.
      void ordersSeen(client, [appointmentId]);
    },
  };
}
