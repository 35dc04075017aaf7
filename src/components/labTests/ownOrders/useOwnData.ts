/*
 * Loads the orders and the care data, meaning prescriptions and subscriptions, for the current
 * patient's mobile number. Orders stay in state here, subscriptions are handed on through
 * applySubscriptions, and prescriptions are also cached so that a later visit can show them before
 * the network answers. Without a mobile number nothing is asked for and neither loading flag is
 * set.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { AppRoutes } from '@/common/routes';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { keepCached, presentSession, readCached } from '../home/cache';
import type { TestsHome } from '../home/types';
import { loadCare, loadOrders } from './loads';
import type { TestOrder, TestPrescription } from './types';

/** The user's latest orders and prescriptions. It lives with the screen: the page is drawn in front only. */
export function useOwnData({ params, applySubscriptions }: TestsHome) {
  const client = useClient();
  const { refreshMyOrders } = useDiagnosticsCart();
  const mobileNumber = useCurrentPatient()?.mobileNumber;
  // Two separate runners, so that a new load of orders does not displace one of care data.
  const orderLoads = useNewestWins();
  const careLoads = useNewestWins();
  const [orders, setOrders] = useState<TestOrder[]>();
  const [prescriptions, setPrescriptions] = useState<TestPrescription[]>();
  const [attempt, setAttempt] = useState(0);
  const [isCareLoading, setIsCareLoading] = useState(true);

  const fetchOrders = useEffectEvent((mobile: string) =>
    orderLoads.run(() => loadOrders(client, mobile), { onAnswer: setOrders }),
  );
  const fetchCare = useEffectEvent((mobile: string) => {
    // Read before anything is awaited: keepCached then gets the session in which the load began,
    // not the one present when it ends.
    const session = presentSession();
    careLoads.run(
      async (isNewest) => {
        const kept = await readCached<TestPrescription[]>('prescriptionData');
        // The cache only fills a gap. Prescriptions already known stay, and a load that is no
        // longer the newest changes nothing here.
        if (kept && isNewest()) setPrescriptions((known) => known ?? kept[0]?.data);
        return loadCare(client, mobile);
      },
      {
        onAnswer(care) {
          setIsCareLoading(false);
          if (care.prescriptions) {
            setPrescriptions(care.prescriptions);
            // An empty list is shown but not written to the cache.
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

  // A dependency only: when it changes, the orders are fetched again.
  const comesFromOrders = params.movedFrom === AppRoutes.YourOrdersTest;
  useEffect(() => {
    if (mobileNumber) fetchOrders(mobileNumber);
  }, [mobileNumber, comesFromOrders, attempt]);
  // An order was placed or paid meanwhile.
  useEffect(() => {
    if (mobileNumber && refreshMyOrders) fetchOrders(mobileNumber);
  }, [mobileNumber, refreshMyOrders]);

  // Once loaded, orders stay visible during a reload, and areOrdersLoading stays false.
  return {
    orders: orders ?? [],
    areOrdersLoading: !!mobileNumber && !orders,
    prescriptions: prescriptions ?? [],
    arePrescriptionsLoading: !!mobileNumber && isCareLoading,
    // A new count reruns both the care effect and the first orders effect.
    loadAgain: () => setAttempt((count) => count + 1),
  };
}

export type OwnData = ReturnType<typeof useOwnData>;
