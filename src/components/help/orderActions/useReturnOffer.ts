/*
 * Finds out whether an order can be returned and holds what the overlay needs to say so. `show`
 * asks for the returnable items and the policy together, stores them as one offer and answers
 * whether there is anything to show. While an offer is held, `overlay` carries the props made from
 * it, and closing drops the offer.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { getReturnPolicyData, type ReturnPolicy } from '@/api/staticFiles';
import { AppRoutes } from '@/common/routes';
import { inTime } from '@/common/inTime';
import type { ReturnPolicyOverlayProps } from '@/components/shared/orders/medicines/ReturnPolicyOverlay';
import type { ReturnableOrder } from '@/components/shared/orders/medicines/returns';
import { useClient } from '@/graphql/client/context';
import { GET_ORDER_RETURN_ITEM_DETAILS } from '@/graphql/documents/pharmacy/returns';
import type { KnownOrder } from './useMedicineOrder';

type Offer = {
  returnable: ReturnableOrder;
  policy?: ReturnPolicy;
  order: KnownOrder['medicineOrderDetails'];
};

/** Tells by which rules an order can be returned, and leads on to the return. */
export function useReturnOffer() {
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const [offer, setOffer] = useState<Offer>();

  async function askForReturnable(orderId: number) {
    const query = client.query({
      query: GET_ORDER_RETURN_ITEM_DETAILS,
      variables: { orderId },
    });
    const { data } = await inTime(query, 'Asking what can be returned');
    return data.getOrderReturnItemsDetails;
  }

  // A policy that fails to load becomes undefined instead of a rejection, so the offer still
  // shows, with an empty policy text. A failure in `askForReturnable` does reject `show`.
  const askForPolicy = () =>
    inTime(getReturnPolicyData(), 'Loading the return policy').then(
      ({ data }) => data,
      () => undefined,
    );

  /** Shows the rules, or answers that this order cannot be returned. */
  async function show({ medicineOrderDetails: order }: KnownOrder, orderId: number) {
    const [returnable, policy] = await Promise.all([askForReturnable(orderId), askForPolicy()]);
    // Either flag is enough. With `orderReturnable` false and `showReturnButton` true, the overlay
    // opens with the text for non-returnable orders and an OK button.
    if (!returnable?.orderReturnable && !returnable?.showReturnButton) return false;
    setOffer({ returnable, policy, order });
    return true;
  }

  const close = () => setOffer(undefined);

  function overlayOf({ returnable, policy, order }: Offer): ReturnPolicyOverlayProps {
    // An order that is returnable but already has a request keeps the returnable text, yet its
    // button says OK and only closes.
    const canRequest = returnable.orderReturnable && !returnable.returnRequestRaised;
    return {
      isVisible: true,
      onClose: close,
      returnPolicy:
        (returnable.orderReturnable
          ? policy?.return_policy_for_returnable
          : policy?.return_policy_for_non_returnable) ?? '',
      commonText: policy?.common_text,
      onReturnPolicyPress() {
        // The address comes with the policy, so without one the press does nothing and the overlay
        // stays open.
        if (!policy) return;
        close();
        navigation.navigate(AppRoutes.CommonWebView, { url: policy.policy_url, isGoBack: true });
      },
      buttonText: canRequest ? 'CONTINUE' : 'OK',
      onButtonPress() {
        // Closes first, so that the overlay does not stand over the page that opens next.
        close();
        if (!canRequest || !order?.orderAutoId) return;
        navigation.navigate(AppRoutes.ReturnMedicineOrder, {
          orderId: order.orderAutoId,
          returnOrderItemDetails: returnable,
          orderDetails: order,
        });
      },
    };
  }

  return { show, overlay: offer && overlayOf(offer) };
}
