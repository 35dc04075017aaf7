import { useRef } from 'react';
import { AppRoutes } from '@/common/routes';
import { useClient } from '@/graphql/client/context';
import { useLoad, type Load } from '@/helpers/useLoad';
import { useCurrentPatient } from '@/providers/patients';
import { keepCached, readCached } from '../cache';
import type { TestsHome } from '../types';
import { loadCare, loadCareApart, loadOrders, loadOrdersApart, type Care } from './loads';
import type { TestPrescription } from './types';

/** The user's latest orders and prescriptions. It lives with the screen: the page is drawn in front only. */
export function useOwnData({ params, applySubscriptions }: TestsHome) {
  const client = useClient();
  const mobileNumber = useCurrentPatient()?.mobileNumber ?? '';

  /** What the user asks for again comes in small requests: on a poor line one of them may get through. */
  const isAgain = useRef(false);
  // Both loads record by themselves what fails.
  const orders = useLoad('', () => (isAgain.current ? loadOrdersApart : loadOrders)(client, mobileNumber), {
    key: mobileNumber,
    isLive: true,
    // Whoever comes from the list of orders has seen their latest state.
    isOnce: params.movedFrom !== AppRoutes.YourOrdersTest,
  });

  const kept = useLoad(
    'Tests_keptPrescriptions',
    async () => (await readCached<TestPrescription[]>('prescriptionData'))?.[0]?.data,
    { key: mobileNumber },
  );
  const care = useLoad(
    '',
    async (known?: Care) => {
      const found = await (isAgain.current ? loadCareApart : loadCare)(client, mobileNumber);
      return { ...found, prescriptions: found.prescriptions ?? known?.prescriptions };
    },
    {
      key: mobileNumber,
      isLive: true,
      isOnce: true,
      onAnswer({ prescriptions, subscriptions }) {
        if (prescriptions?.length) keepCached('prescriptionData', { data: prescriptions });
        if (subscriptions) applySubscriptions(subscriptions);
      },
    },
  );

  const isLoading = ({ state }: Load<unknown>) => mobileNumber !== '' && state === 'loading';
  return {
    orders: orders.answer ?? [],
    areOrdersLoading: isLoading(orders),
    prescriptions: care.answer?.prescriptions ?? kept.answer ?? [],
    arePrescriptionsLoading: isLoading(care),
    loadAgain() {
      isAgain.current = true;
      orders.retry();
      care.retry();
    },
  };
}

export type OwnData = ReturnType<typeof useOwnData>;
