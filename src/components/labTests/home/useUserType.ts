/*
 * Finds out in two steps whether the user has ordered before: first from what the device has
 * stored, then from the orders fetched for their mobile number. The stored answer gives a quick
 * type and recent order; the fetched one replaces both and is stored for the next time. A refresh
 * wanted by the cart provider goes straight to the second step.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { FETCH_ORDER_LIMIT_FOR_RECENT_ORDERS } from '@/config/tables/labTestLists';
import { useClient } from '@/graphql/client/context';
import { fireAppsFlyerHomepageViewed } from '@/helpers/analytics/labTests/home';
import { getDiagnosticUserType } from '@/helpers/labTests/cache';
import { useNewestWins } from '@/helpers/newestWins';
import { storage } from '@/platform/storage';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { keepCached, readCached } from './cache';
import { fetchOrders, logOrdersFailure, recentOrderOf, type Order } from './orders';
import type { UserType } from './types';

/** Whether the user has ordered lab tests before. What they ordered last goes to the cart. */
export function useUserType() {
  const client = useClient();
  const patient = useCurrentPatient();
  const mobileNumber = patient?.mobileNumber;
  const { refreshMyOrders, setRefreshMyOrders, setRecentOrderDetail } = useDiagnosticsCart();
  const [userType, setUserType] = useState<UserType>('');
  const beginnings = useNewestWins();
  const loads = useNewestWins();

  const meet = useEffectEvent((type: 'New' | 'Repeat') => {
    // The cache and the fetched orders may both bring the same type, which is reported once.
    if (type === userType) return;
    setUserType(type);
    fireAppsFlyerHomepageViewed(type, patient?.id);
  });
  const take = useEffectEvent((orders: Order[]) => {
    const type = orders.length ? 'Repeat' : 'New';
    if (orders.length) setUserType(type);
    else meet(type);
    // Set back so that the next order, by setting it to true, changes the effect's dependency and
    // loads again.
    setRefreshMyOrders(false);
    const recent = recentOrderOf(orders);
    setRecentOrderDetail(recent);
    // An empty answer leaves the stored order as it was.
    if (orders.length) keepCached('recentOrdersData', { data: recent });
    void storage.set('diagnosticUserType', JSON.stringify(type)).catch(() => {});
  });
  const load = useEffectEvent((mobile: string) => {
    loads.run(() => fetchOrders(client, mobile, FETCH_ORDER_LIMIT_FOR_RECENT_ORDERS), {
      onAnswer: (orders) => take(orders),
      onFailure: logOrdersFailure,
    });
  });

  const start = useEffectEvent((mobile: string) => {
    const known = Promise.all([
      getDiagnosticUserType().catch(() => true),
      readCached<Order>('recentOrdersData'),
    ]);
    beginnings.run(() => known, {
      onAnswer([isNew, kept]) {
        if (!isNew) meet('Repeat');
        if (kept?.[0]) setRecentOrderDetail(kept[0].data);
        // Meanwhile something may have been ordered.
        load(mobile);
      },
    });
  });
  useEffect(() => {
    if (mobileNumber) start(mobileNumber);
  }, [mobileNumber]);
  // Loaded again whenever a new order has been placed.
  useEffect(() => {
    // Without a mobile number nothing is loaded, and the type stays ''.
    if (mobileNumber && refreshMyOrders) load(mobileNumber);
  }, [mobileNumber, refreshMyOrders]);

  return userType;
}
