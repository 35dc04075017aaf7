/*
 * Decides what the order page offers about returns and carries the user from there to a new or an
 * existing request. The order gives the delivery status, which with the settings decides whether
 * the policy and the returnable items are loaded; the items' answer then supplies the flags for
 * `summary`, the text and button of the policy overlay, and the request id for the feedback
 * question. Pressing for a return opens the policy first, and the button there leads on to the
 * request form.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { getReturnPolicyData } from '@/api/staticFiles';
import { AppRoutes } from '@/common/routes';
import type { OrderAnswer, OrderSteps } from '@/components/shared/orders/medicines/types';
import { AppConfig } from '@/config/AppConfig';
import { useClient } from '@/graphql/client/context';
import { GET_ORDER_RETURN_ITEM_DETAILS } from '@/graphql/documents/pharmacy/returns';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';
import { useReturnEvent } from '../events';
import { useFeedbackRequest } from './useFeedbackRequest';

type Params = { shouldRefetchOrderReturnsData?: boolean } | undefined;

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
  const [isPolicyShown, setPolicyShown] = useState(false);

  // Looks through the whole status list, not just the current status, so an order that has moved
  // on to a return still counts as delivered.
  const wasDelivered = order?.medicineOrdersStatus?.some(({ orderStatus }) => orderStatus === 'DELIVERED');
  const isOffered = Boolean(AppConfig.Configuration.RETURNS_ENABLED && wasDelivered);
  const { answer: policy, load: loadPolicy } = useLoad(
    'getReturnPolicyData',
    async () => (await getReturnPolicyData()).data,
    { isWanted: isOffered },
  );

  const orderId = order?.orderAutoId;
  // The page's route can ask for the return details too, even where `isOffered` is false.
  const isAsked = isOffered || params?.shouldRefetchOrderReturnsData;
  const returnable = useLoad(
    'getOrderReturnItemsDetails',
    async () => {
      const variables = { orderId: orderId ?? 0 };
      const { data } = await client.query({ query: GET_ORDER_RETURN_ITEM_DETAILS, variables });
      return data.getOrderReturnItemsDetails;
    },
    {
      key: orderId && isAsked ? String(orderId) : '',
      params: details ?? undefined,
      onFailure: (error) => handleGraphQlError(error),
    },
  ).answer;
  const feedback = useFeedbackRequest(order, returnable?.returnRequestId);

  // False until the answer is there, so the overlay's button reads OK till then.
  const canRequest = Boolean(returnable?.orderReturnable && !returnable.returnRequestRaised);
  const reportStep = (step: Parameters<typeof report>[0]) =>
    void report(step, { returnRequestId: returnable?.returnRequestId });

  // Serves both forms of the overlay's button. With `orderReturnable` true and no request raised
  // it opens the request form; with one raised already, or an order that can't be returned, it
  // just closes the overlay and reports the press.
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
      // The policy may not have been loaded yet, or its load may have failed. The overlay opens
      // without waiting for it and gets an empty text until it comes.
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
    // Closes the overlay before moving on, as its visibility is state of this hook and doesn't
    // change with the move itself.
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
