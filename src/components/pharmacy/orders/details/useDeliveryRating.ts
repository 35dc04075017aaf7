import { useEffect, useEffectEvent, useState } from 'react';
import { AppRoutes } from '@/common/routes';
import type { Order } from '@/components/shared/orders/medicines/order';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useClient } from '@/graphql/client/context';
import { GET_PATIENT_FEEDBACK } from '@/graphql/documents/account/feedback';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { usePatientOf } from '@/providers/patients';
import { deliveredAt } from './model';

/** Lets the user rate a delivery, unless they have done so. */
export function useDeliveryRating(order: Order | undefined) {
  const client = useClient();
  const patientId = usePatientOf(order?.patient?.id)?.id ?? '';
  const { showVelAlert } = useUIElements();
  const loads = useNewestWins();
  const [mayRate, setMayRate] = useState(false);
  const [isOpen, setIsOpen] = useState(false);
  const wasBrought = order?.deliveryType === 'HOME_DELIVERY' && Boolean(deliveredAt(order));
  const transactionId = wasBrought ? String(order.id) : undefined;

  async function askForFeedback(id: string) {
    const { data } = await client.query({
      query: GET_PATIENT_FEEDBACK,
      variables: { patientId, transactionId: id },
    });
    return data.getPatientFeedback?.feedback ?? [];
  }

  const check = useEffectEvent((id: string) =>
    loads.run(() => askForFeedback(id), {
      onAnswer: (given) => setMayRate(given.length === 0),
      onFailure: (error) =>
        void CommonBugFender(`${AppRoutes.OrderDetailsScene}_updateRateDeliveryBtnVisibility`, error),
    }),
  );
  useEffect(() => {
    if (transactionId) check(transactionId);
  }, [transactionId]);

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
