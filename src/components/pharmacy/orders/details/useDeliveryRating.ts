/*
 * Decides whether a delivery can still be rated and holds the state of the popup that asks for it.
 * An order brought to the user's home gives a transaction id, and the feedback stored under that
 * id and the patient settles the answer. Sending feedback then overrides the loaded answer, so the
 * button goes without another request.
 */
import { useState } from 'react';
import { AppRoutes } from '@/common/routes';
import type { Order } from '@/components/shared/orders/medicines/order';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useClient } from '@/graphql/client/context';
import { GET_PATIENT_FEEDBACK } from '@/graphql/documents/account/feedback';
import { useLoad } from '@/helpers/useLoad';
import { usePatientOf } from '@/providers/patients';
import { deliveredAt } from './model';

/** Lets the user rate a delivery, unless they have done so. */
export function useDeliveryRating(order: Order | undefined) {
  const client = useClient();
  const patientId = usePatientOf(order?.patient?.id)?.id ?? '';
  const { showVelAlert } = useUIElements();
  const [isOpen, setIsOpen] = useState(false);
  // Both are needed: a home delivery and a `DELIVERED` entry with a date. An order fetched from a
  // store isn't offered for rating here, even when it has such an entry.
  const wasBrought = order?.deliveryType === 'HOME_DELIVERY' && Boolean(deliveredAt(order));
  const transactionId = wasBrought ? String(order.id) : '';

  const { answer: mayRate = false, take: setMayRate } = useLoad(
    `${AppRoutes.OrderDetailsScene}_updateRateDeliveryBtnVisibility`,
    async () => {
      // No feedback object, or an empty list in it, means that the user may still rate; one entry
      // is enough to end that.
      const variables = { patientId, transactionId };
      const { data } = await client.query({ query: GET_PATIENT_FEEDBACK, variables });
      return !data.getPatientFeedback?.feedback?.length;
    },
    { key: transactionId },
  );

  // `mayRate` is false until the answer is there, so the button appears late but doesn't flash up
  // for somebody who has rated already.
  return {
    mayRate,
    isOpen,
    open: () => setIsOpen(true),
    close: () => setIsOpen(false),
    thank() {
      setIsOpen(false);
      setMayRate(false);
      showVelAlert({
        title: 'Thanks :)',
        description: 'Your feedback has been submitted. Thanks for your time.',
      });
    },
  };
}
