/*
 * Gives the cards of the user's orders their handlers: tracking, rating, reports, invoices and
 * payment. The main button goes through actionOf, whose answer picks one of the four functions in
 * the actions table. Work that asks the back end runs through useSaving, and tracking a collector
 * or paying also blocks the screen until it ends. The only state is the group of orders waiting to
 * be paid together, which the caller draws from payment and clears with closePayment.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Linking } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { inTime } from '@/common/inTime';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { diagnostics } from '@/config/strings/labTests';
import { DIAGNOSTIC_SAMPLE_SUBMITTED_STATUS_ARRAY } from '@/config/tables/labTestStatuses';
import { DIAGNOSTIC_SOURCE_FOR_PAYMENT_LINK } from '@/config/tables/labTestWords';
import { diagnosticsOrderListByParentId, getDiagnosticPhelboDetails } from '@/graphql/calls/labTestOrders';
import { useClient } from '@/graphql/client/context';
import { DiagnosticReportActions } from '@/graphql/enums/labTests';
import {
  DiagnosticTrackOrderViewed,
  DiagnosticTrackPhleboClicked,
  DiagnosticViewReportClicked,
} from '@/helpers/analytics/labTests/orders';
import { downloadDiagnosticReport } from '@/helpers/files';
import { navigateToPayment } from '@/helpers/labTests/payment';
import { mayOpenAddress } from '@/helpers/ownHosts';
import { useSaving } from '@/helpers/useSaving';
import { CommonBugFender } from '@/platform/logging';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import type { UnpaidOrder } from '../../orders/paymentLink/model';
import { useTestsHome } from '../useTestsHome';
import { actionOf } from './model';
import type { TestOrder } from './types';

const SOURCE = DIAGNOSTIC_SOURCE_FOR_PAYMENT_LINK.HOME_PAGE;

/**
 * The order that was tapped, and all orders that its payment covers.
 */
type Payment = { order: TestOrder; group: readonly UnpaidOrder[] };

/** What the cards of the user's orders do. */
export function useOrderActions() {
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  const patient = useCurrentPatient();
  const { cityId } = useTestsHome();
  const { isDiagnosticOrvanaSubscription: isMember } = useDiagnosticsCart();
  const { setLoading, showVelAlert } = useUIElements();
  // A tap that fails is recorded only: the order stands as before, and can be tried again.
  const { run } = useSaving();
  // Undefined while there is no joint payment to show.
  const [payment, setPayment] = useState<Payment>();
  const about = { patient, isMember };

  /** The user waits, so nothing else can be pressed meanwhile. */
  const runBlocking = (issue: string, work: () => Promise<void>) =>
    run(issue, async () => {
      setLoading(true);
      // The finally clears the loading state after a failure too; without it the screen would stay
      // blocked. The error still passes on to run.
      try {
        await work();
      } finally {
        setLoading(false);
      }
    });

  const openOrders = () => navigation.navigate(AppRoutes.YourOrdersTest, { cityId, source: AppRoutes.Tests });

  function trackOrder({ orderStatus, displayId }: TestOrder) {
    DiagnosticTrackOrderViewed({ ...about, latestStatus: orderStatus, orderId: displayId, source: 'Home' });
    openOrders();
  }

  function trackCollector(order: TestOrder) {
    // Records the tap with its outcome, so it is called once the outcome is known and not at the
    // press.
    const tell = (isOpened: boolean) =>
      DiagnosticTrackPhleboClicked({ ...about, orderId: order.id, source: 'Home', isOpened });
    void runBlocking('Tests_onPressOrderStatusOption', async () => {
      const asked = getDiagnosticPhelboDetails(client, [order.id ?? '']);
      // A failed or late answer is recorded as not opened, then thrown again so that run still
      // sees the failure and the steps below are skipped.
      const { data } = await inTime(asked, 'Asking for the collector').catch((error: unknown) => {
        tell(false);
        throw error;
      });
      // An empty or missing list leaves details undefined, which ends as an order without a link.
      const [details] = data.data.getOrderPhleboDetailsBulk?.orderPhleboDetailsBulk ?? [];
      const link = details?.orderPhleboDetails?.phleboTrackLink;
      // The address must pass mayOpenAddress before the system is asked about it. A rejected
      // canOpenURL counts as no.
      const canOpen = !!link && mayOpenAddress(link) && (await Linking.canOpenURL(link).catch(() => false));
      tell(canOpen);
      // There are three outcomes: a usable link is opened, an unusable one is only logged, and
      // without a link the user is taken to the list of orders. That last way also records a
      // tracking event of its own.
      if (canOpen) await Linking.openURL(link);
      else if (link) void CommonBugFender('Tests_getPhelboDetails_Unable_to_open_url', link);
      else trackOrder(order);
    });
  }

  function openReport(order: TestOrder) {
    const { labReportURL: uri, displayId } = order;
    // Recorded before the check below, so taps on a missing report are counted too, with
    // isGenerated false.
    DiagnosticViewReportClicked({
      ...about,
      source: 'Home',
      isGenerated: !!uri,
      action: DiagnosticReportActions.DOWNLOAD,
      orderId: displayId,
    });
    if (uri) navigation.navigate(AppRoutes.TestPdfRender, { uri, order });
    else showVelAlert({ title: common.uhOh, description: diagnostics.responseUnavailableForReport });
  }

  // The keys must be exactly the names that actionOf returns, as its answer is used as the index.
  const actions = {
    rate: (orderDetails: TestOrder) =>
      navigation.navigate(AppRoutes.TestRatingScreen, { orderDetails, source: 'My Orders' }),
    report: openReport,
    trackCollector,
    trackOrder,
  };

  return {
    payment,
    closePayment: () => setPayment(undefined),
    openOrders,
    onPressBookNow: (order: TestOrder) => actions[actionOf(order)](order),

    onPressCard: (order: TestOrder) =>
      navigation.navigate(AppRoutes.TestOrderDetails, {
        orderId: order.id,
        comingFrom: AppRoutes.Tests,
      }),

    /** Opens the invoice. */
    onPressSecondOption({ invoiceURL, orderStatus, displayId }: TestOrder) {
      // The same status group in which withSamples offers the invoice button; in any other status
      // the call does nothing.
      if (!invoiceURL || !DIAGNOSTIC_SAMPLE_SUBMITTED_STATUS_ARRAY.includes(orderStatus ?? '')) return;
      void run('Tests_downloadLabTest', () =>
        downloadDiagnosticReport({
          address: invoiceURL,
          orderStatus,
          orderDisplayId: displayId,
          showsToast: true,
          setLoading,
        }),
      );
    },

    /** Orders of several people that were placed together are paid together: the user sees them first. */
    onPressPayNow(order: TestOrder) {
      const { paymentOrderId } = order;
      void runBlocking('Tests_callMultiUhidApi', async () => {
        // An order for one person goes straight to payment. If it has no payment id, nothing
        // opens.
        if (!order.attributesObj?.isMultiUhid) {
          if (paymentOrderId)
            await navigateToPayment(client, { paymentOrderId, navigation, order, source: SOURCE });
          return;
        }
        // An order without a parent is looked up by its own id, as it may be the parent itself.
        const asked = diagnosticsOrderListByParentId(client, order.parentOrderId || order.id || '');
        const { data } = await inTime(asked, 'Asking for the orders to pay');
        const group = data.getDiagnosticOrdersListByParentOrderID?.ordersList;
        // Throwing hands a missing list to run as a failure, so no payment state is set. An empty
        // list is not caught here.
        if (!group) throw new Error('The answer names no orders');
        setPayment({ order, group: group.filter((one) => one !== null) });
      });
    },
  };
}
