/*
 * Gathers what can be done with a placed lab test order into one object of callbacks. The hook
 * returns a function rather than the object: the page passes in the order, and each callback is
 * then bound to it. Client, navigation, loader and pop-up state belong to the hook, so they are
 * shared by whatever orders are passed in.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { DIAGNOSTIC_SOURCE_FOR_PAYMENT_LINK } from '@/config/tables/labTestWords';
import { useClient } from '@/graphql/client/context';
import { downloadDiagnosticReport } from '@/helpers/files';
import { navigateToPayment } from '@/helpers/labTests/payment';
import { useSaving } from '@/helpers/useSaving';
import type { OrderDetails } from '@/components/shared/orders/labTests/order';
import { useCollectorCall } from './useCollectorCall';
import { useOrderReport } from './useOrderReport';
import { useOrderWork } from './useOrderWork';
import { useSampleRequests } from './useSampleRequests';

/** What the page of an order lets the user do. `TestOrderLayers` draws what some of it asks first. */
export function useTestOrderActions() {
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const { setLoading } = useUIElements();
  const viewReport = useOrderReport('TestOrderDetails_fetchTestReportsData');
  const call = useCollectorCall('_callDiagnosticExotelApi_TestOrderDetails');
  const { requestRefund, requestResample } = useSampleRequests();
  const pay = useOrderWork();
  // This runs apart from `pay`, and the download is handed `setLoading` to drive the loader
  // itself.
  const download = useSaving();
  const [isPayNowPopUpOpen, setPayNowPopUp] = useState(false);

  return (order: OrderDetails) => ({
    call,
    isPayNowPopUpOpen,
    setPayNowPopUp,
    viewReport: () => viewReport(order),
    requestRefund: () => requestRefund(order),
    requestResample: () => requestResample(order),
    callCollector: (name: string) => call.ask(order, name),
    // A missing invoice address is passed on as an empty string, so it is left to the download to
    // deal with that case.
    downloadInvoice: () =>
      void download.run('YourOrderTests_downloadLabTest', () =>
        downloadDiagnosticReport({
          address: order.invoiceURL ?? '',
          orderStatus: order.orderStatus,
          orderDisplayId: order.displayId,
          showsToast: true,
          setLoading,
        }),
      ),
    /** Orders of several people that were booked together are paid together: the user sees them first. */
    payNow() {
      const { paymentOrderId, attributesObj } = order;
      // This comes before the check of the payment id, so the pop-up opens even for an order that
      // has none.
      if (attributesObj?.isMultiUhid) return setPayNowPopUp(true);
      // Without a payment order there is nothing to pay for, and the press does nothing.
      if (!paymentOrderId) return;
      const source = DIAGNOSTIC_SOURCE_FOR_PAYMENT_LINK.TRACK_ORDER;
      void pay('', () => navigateToPayment(client, { paymentOrderId, navigation, order, source }));
    },
    rateOrder: () =>
      navigation.navigate(AppRoutes.TestRatingScreen, { orderDetails: order, source: 'Track Order' }),
    openMembership: () =>
      navigation.navigate(AppRoutes.MembershipDetails, {
        membershipType: 'ORVANA PLAN',
        isActive: true,
        orvanaEventSource: 'Cart(Diagnostic)',
      }),
  });
}

/**
 * Two steps are needed: the inner type is the function that takes an order, the outer one is the
 * object it returns.
 */
export type TestOrderActions = ReturnType<ReturnType<typeof useTestOrderActions>>;
