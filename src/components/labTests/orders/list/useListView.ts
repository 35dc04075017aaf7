/*
 * Reports to analytics that the orders page was seen, with the first order of the list and where
 * the visit came from. The report is tied to the orders written out as text, so a change of
 * patient, membership or city alone sends nothing; those are read at the moment of sending.
 */
import { useEffect, useEffectEvent } from 'react';
import { AppRoutes } from '@/common/routes';
import type { ShownOrder } from '@/components/shared/orders/labTests/card/model';
import { MY_ORDERS_PAGE_SOURCE } from '@/config/tables/callToOrder';
import { DiagnosticMyOrdersPageViewed } from '@/helpers/analytics/labTests/orders';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';

/**
 * source decides first, and sourceRoute is looked at only if it matches nothing: 'CartPage' gives
 * PAYMENT_SUCCESS_PAGE even when sourceRoute is MyOrdersScreen.
 */
export function pageSource(source?: string, sourceRoute?: string) {
  if (source === 'CartPage' || source === AppRoutes.PaymentStatusDiag)
    return MY_ORDERS_PAGE_SOURCE.PAYMENT_SUCCESS_PAGE;
  if (source === AppRoutes.Tests) return MY_ORDERS_PAGE_SOURCE.HOMEPAGE;
  return sourceRoute === AppRoutes.MyOrdersScreen
    ? MY_ORDERS_PAGE_SOURCE.MY_ACCOUNT
    : MY_ORDERS_PAGE_SOURCE.DEEPLINK;
}

/** Tells which orders the user has seen, once for each state of the list. */
export function useListView(orders: readonly ShownOrder[], source: string) {
  const patient = useCurrentPatient();
  const { isDiagnosticOrvanaSubscription: isMember } = useDiagnosticsCart();
  const { diagnosticServiceabilityData } = useAppCommonData();
  // Orders that are read again and are the same are no news.
  const seen = orders.length ? JSON.stringify(orders) : '';

  const tell = useEffectEvent(() =>
    DiagnosticMyOrdersPageViewed({
      patient,
      isMember,
      source,
      city: diagnosticServiceabilityData?.city || 'Not available',
      latestOrder: orders[0],
    }),
  );
  useEffect(() => {
    // An empty list is '' and is not reported. If it fills again with the same orders, the text
    // has changed and they are reported once more.
    if (seen) tell();
  }, [seen]);
}
