/*
 * Gathers the state and the actions of an order's page into the one object that the page renders
 * from. `useLoadedOrder` brings the bill, the tracking and the collector, and from the bill's
 * order come the actions, the feedback and `tracked`. Loading and failure are judged by the tab
 * that shows, so the trouble of one tab does not spill over to the other. On the side it asks for
 * the family when no patient is known and reports that the tracking was viewed.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useOrderFeedback } from '@/components/shared/orders/labTests/useOrderFeedback';
import { useBackPress } from '@/components/ui/useBackPress';
import { DiagnosticTrackOrderViewed } from '@/helpers/analytics/labTests/orders';
import { navigateToScreenWithEmptyStack } from '@/helpers/navigation';
import { useOrdersSeen } from '@/helpers/payments/useOrdersSeen';
import { useAuth } from '@/providers/Auth';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { useOrderHelp } from '../actions/useOrderHelp';
import { useTestOrderActions } from '../actions/useTestOrderActions';
import { latestStatusOf, type TrackedOrder } from '../timeline/model';
import { useTimelineView } from '../timeline/useTimelineView';
import { SUMMARY, TRACK, type TestOrderParams } from './model';
import { useLoadedOrder } from './useLoadedOrder';

export function useTestOrderDetails(params: TestOrderParams) {
  const navigation = useNavigation<Navigation>();
  const patient = useCurrentPatient();
  const { isDiagnosticOrvanaSubscription: isMember } = useDiagnosticsCart();
  const { bill, tracking, collector, isUnknown } = useLoadedOrder(params);
  // The parameter counts only for the first render; afterwards `changeTab` decides.
  const [tab, setTab] = useState(params.showOrderSummaryTab ? SUMMARY : TRACK);
  const timeline = useTimelineView();
  const order = bill.answer?.order;
  useOrdersSeen(order?.displayId);
  const actions = useTestOrderActions();
  const openHelp = useOrderHelp();
  const feedback = useOrderFeedback(order, 'TestOrderDetails_updateRateDeliveryBtnVisibility');

  const hasPatient = Boolean(patient);
  const { getPatientApiCall } = useAuth();
  // A failure is swallowed, as the order can show without a patient.
  const loadFamily = useEffectEvent(() => void getPatientApiCall().catch(() => {}));
  useEffect(() => {
    if (!hasPatient) loadFamily();
  }, [hasPatient]);

  const latestStatus = tracking.answer && latestStatusOf(tracking.answer);
  // Turns true when the history has a status while the tracking tab shows. The effect below
  // depends on this alone, so a newer status is not reported again, but a return to the tab is.
  const isTracked = tab === TRACK && Boolean(latestStatus);
  const tellTracked = useEffectEvent(() =>
    DiagnosticTrackOrderViewed({
      patient,
      isMember,
      latestStatus,
      orderId: params.orderId,
      source: 'My Order',
    }),
  );
  useEffect(() => {
    if (isTracked) tellTracked();
  }, [isTracked]);

  function leave() {
    if (params.goToHomeOnBack && params.comingFrom === 'CartPage')
      navigateToScreenWithEmptyStack(AppRoutes.YourOrdersTest, { source: AppRoutes.PaymentStatusDiag });
    else navigation.goBack();
  }
  useBackPress(useIsFocused(), leave);

  // `mayRate` holds only for a feedback list that is there and empty; as long as it is undefined,
  // rating is not offered.
  const tracked: TrackedOrder | undefined = order && {
    order,
    actions: actions(order),
    collector: collector.answer ?? undefined,
    isCollectorLoading: collector.state === 'loading',
    mayRate: feedback?.length === 0,
  };
  // An unknown order ends the loading and counts as failed, since no load would ever settle it.
  return {
    tab,
    changeTab(title: string) {
      timeline.followAgain();
      // With tracking disabled, a press on either tab leads to the summary.
      setTab(params.disableTrackOrder ? SUMMARY : title);
    },
    bill: bill.answer,
    tracking: tracking.answer,
    tracked,
    timeline,
    isLoading: !isUnknown && (bill.state === 'loading' || (tab === TRACK && tracking.state === 'loading')),
    hasFailed: isUnknown || (tab === TRACK ? tracking : bill).state === 'failed',
    reload: bill.retry,
    leave,
    openHelp: () => openHelp(order),
  };
}
