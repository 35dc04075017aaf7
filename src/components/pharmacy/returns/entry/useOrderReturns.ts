import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { getReturnPolicyData, type ReturnPolicy } from '@/api/staticFiles';
import { AppRoutes } from '@/common/routes';
import type { ReturnableOrder } from '@/components/shared/orders/medicines/returns';
import type { OrderAnswer, OrderSteps } from '@/components/shared/orders/medicines/types';
import { AppConfig } from '@/config/AppConfig';
import { useClient } from '@/graphql/client/context';
import { GET_ORDER_RETURN_ITEM_DETAILS } from '@/graphql/documents/pharmacy/returns';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useReturnEvent } from '../events';
import { useFeedbackRequest } from './useFeedbackRequest';

type Params = { email?: string; shouldRefetchOrderReturnsData?: boolean } | undefined;

/**
 * The returns of the order that a page shows: what its summary offers, and what `OrderReturnPopups` draws. Give it
 * the newest answer about the order.
 */
export function useOrderReturns(details: OrderAnswer | undefined) {
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const { params } = useRoute<RouteProp<{ order: Params }>>();
  const order = details?.medicineOrderDetails;
  const report = useReturnEvent(order);
  const loads = useNewestWins();
  const policyLoads = useNewestWins();
  const [returnable, setReturnable] = useState<ReturnableOrder>();
  const [policy, setPolicy] = useState<ReturnPolicy>();
  const [isPolicyShown, setPolicyShown] = useState(false);
  const feedback = useFeedbackRequest(order, returnable?.returnRequestId);

  const loadPolicy = () =>
    policyLoads.run(getReturnPolicyData, {
      onAnswer: ({ data }) => setPolicy(data),
      onFailure: (error) => void CommonBugFender('getReturnPolicyData', error),
    });

  async function askForReturnable(orderId: number) {
    const { data } = await client.query({
      query: GET_ORDER_RETURN_ITEM_DETAILS,
      variables: { orderId },
    });
    return data.getOrderReturnItemsDetails;
  }

  const load = useEffectEvent(() => {
    const number = order?.orderAutoId;
    if (!number) return;
    const wasDelivered = order.medicineOrdersStatus?.some(({ orderStatus }) => orderStatus === 'DELIVERED');
    const isOffered = AppConfig.Configuration.RETURNS_ENABLED && wasDelivered;
    if (isOffered) loadPolicy();
    if (isOffered || params?.shouldRefetchOrderReturnsData)
      loads.run(() => askForReturnable(number), {
        onAnswer: (answer) => answer && setReturnable(answer),
        onFailure: (error) => {
          void CommonBugFender('getOrderReturnItemsDetails', error);
          handleGraphQlError(error);
        },
      });
  });
  // The page stays open below the request for a return, which comes back to it with other parameters.
  useEffect(() => load(), [order, params]);

  const canRequest = Boolean(returnable?.orderReturnable && !returnable.returnRequestRaised);
  const reportStep = (step: Parameters<typeof report>[0]) =>
    void report(step, { returnRequestId: returnable?.returnRequestId ?? null });

  function goOn() {
    setPolicyShown(false);
    if (!canRequest || !returnable || !order?.orderAutoId) return reportStep('RETURN_REQUEST_OKAY');
    reportStep('RETURN_REQUEST_CONTIUE');
    navigation.navigate(AppRoutes.ReturnMedicineOrder, {
      orderId: order.orderAutoId,
      returnOrderItemDetails: returnable,
      orderDetails: order,
    });
  }

  const summary: Pick<
    OrderSteps,
    'showReturnRequest' | 'returnRequestRaised' | 'onReturnPress' | 'onViewReturnRequestPress'
  > = {
    showReturnRequest: returnable?.showReturnButton ?? undefined,
    returnRequestRaised: returnable?.returnRequestRaised ?? undefined,
    onReturnPress() {
      reportStep('RETURN_REQUEST_CLICKED');
      if (!policy) loadPolicy();
      setPolicyShown(true);
    },
    onViewReturnRequestPress() {
      reportStep('RETURN_VIEW_REQUEST');
      if (!returnable?.returnRequestId) return;
      navigation.navigate(AppRoutes.ReturnMedicineOrderDetails, {
        returnRequestId: returnable.returnRequestId,
        order,
      });
    },
  };

  const policyOverlay = {
    isVisible: isPolicyShown,
    onClose: () => setPolicyShown(false),
    returnPolicy:
      (returnable?.orderReturnable
        ? policy?.return_policy_for_returnable
        : policy?.return_policy_for_non_returnable) ?? '',
    commonText: policy?.common_text,
    onReturnPolicyPress() {
      if (!policy) return;
      setPolicyShown(false);
      navigation.navigate(AppRoutes.CommonWebView, { url: policy.policy_url, isGoBack: true });
    },
    buttonText: canRequest ? 'CONTINUE' : 'OK',
    onButtonPress: goOn,
  };

  return { summary, popups: { order, returnable, policyOverlay, feedback } };
}
