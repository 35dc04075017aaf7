import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';
import { useCurrentPatient } from '@/providers/patients';
import { keepCached, presentSession, readCached } from '../cache';
import type { TestsHome } from '../types';
import { loadCare, loadOrders } from './loads';
import type { TestOrder, TestPrescription } from './types';

/** The user's latest orders and prescriptions. It lives with the screen: the page is drawn in front only. */
export function useOwnData({ applySubscriptions }: TestsHome) {
  const client = useClient();
  const isFocused = useIsFocused();
  const mobileNumber = useCurrentPatient()?.mobileNumber;
  const orderLoads = useNewestWins();
  const careLoads = useNewestWins();
  const [orders, setOrders] = useState<TestOrder[]>();
  const [prescriptions, setPrescriptions] = useState<TestPrescription[]>();
  const [attempt, setAttempt] = useState(0);
  const [isCareLoading, setIsCareLoading] = useState(true);

  const fetchOrders = useEffectEvent((mobile: string) =>
    orderLoads.run(() => loadOrders(client, mobile), {
      onAnswer: (found) => setOrders((known) => found ?? known ?? []),
    }),
  );
  const fetchCare = useEffectEvent((mobile: string) => {
    const session = presentSession();
    careLoads.run(
      async (isNewest) => {
        const kept = await readCached<TestPrescription[]>('prescriptionData');
        if (kept && isNewest()) setPrescriptions((known) => known ?? kept[0]?.data);
        return loadCare(client, mobile);
      },
      {
        onAnswer(care) {
          setIsCareLoading(false);
          if (care.prescriptions) {
            setPrescriptions(care.prescriptions);
            if (care.prescriptions.length)
              keepCached('prescriptionData', { data: care.prescriptions }, session);
          }
          if (care.subscriptions) applySubscriptions(care.subscriptions);
        },
      },
    );
  });

  useEffect(() => {
    if (mobileNumber) fetchCare(mobileNumber);
  }, [mobileNumber, attempt]);

  // Orders move on while the user is elsewhere, and there they can be placed, paid and cancelled.
  useEffect(() => {
    if (mobileNumber && isFocused) fetchOrders(mobileNumber);
  }, [mobileNumber, isFocused, attempt]);

  return {
    orders: orders ?? [],
    areOrdersLoading: !!mobileNumber && !orders,
    prescriptions: prescriptions ?? [],
    arePrescriptionsLoading: !!mobileNumber && isCareLoading,
    loadAgain: () => setAttempt((count) => count + 1),
  };
}

export type OwnData = ReturnType<typeof useOwnData>;
