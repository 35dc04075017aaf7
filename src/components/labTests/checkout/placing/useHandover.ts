/*
 * Takes an order that the back end has saved and leads it to one of three ends: a changed
 * cash-on-delivery order, an order with nothing to pay, or the payment methods screen. The first
 * two go through `finish`, which keeps the result in a ref before its request starts and clears it
 * once the request has succeeded. After a failure the ref stays filled, and `resume` asks the back
 * end about that payment before anything is ordered again. A caller therefore runs `resume` before
 * it saves an order, and `complete` once it has a payment id.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { completeOrder, isCompleted } from '@/components/shared/payment/completeOrder';
import type { PaymentParams } from '@/components/shared/payment/types';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import { PaymentInitiated } from '@/helpers/analytics/paymentEvents';
import { getSelectedAddress } from '@/helpers/labTests/addresses';
import { balanceOf } from '@/helpers/payments/healthCredits';
import { CommonBugFender } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import type { PlanInCart } from '@/providers/diagnosticsCartValues';
import { useAllCurrentPatients } from '@/providers/patients';
import type { LabTestResultParams } from '../../paymentResult/model';
import type { Review, ReviewAmounts } from '../review/types';
import { eventAttributes, goodsIn, orderDetails, verticalSpecificData } from './records';
import { payCollector, paymentLinesOf, type SavedOrder } from './steps';

type Placed = {
  orders: SavedOrder[];
  /** What was ordered. It goes with the payment: if that fails, others may have been ordered since. */
  input: object;
  paymentId: string;
  total: number;
  /**
   * Read on the way to the payment screen; the two routes through `finish` pass on no plan.
   */
  plan?: PlanInCart;
};

/** Hands a saved order to the payment screen, or to its result page where nothing is paid online. */
export function useHandover(review: Review, amounts: ReviewAmounts) {
  const { mode, order, isModifyCOD } = review;
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  const cart = useDiagnosticsCart();
  const { currentPatient, allCurrentPatients } = useAllCurrentPatients();
  const { setauthToken, healthCredits } = useAppCommonData();
  const { showVelAlert } = useUIElements();
  /** An order that may have been completed, though nobody said so. */
  const unconfirmed = useRef<LabTestResultParams>(undefined);

  /** Completes an order that takes no online payment. */
  async function finish(issue: string, result: LabTestResultParams, work: () => Promise<unknown>) {
    // Set before the request: if the connection drops after the back end has acted, `resume` still
    // knows which payment to ask about.
    unconfirmed.current = result;
    try {
      await work();
      unconfirmed.current = undefined;
      navigation.navigate(AppRoutes.PaymentStatusDiag, result);
    } catch (error) {
      // The error ends here, so the caller's promise resolves normally. The user stays on the page
      // and the ref stays filled for the next press.
      void CommonBugFender(issue, error);
      showVelAlert({ title: common.uhOh, description: common.tryAgainLater });
    }
  }

  return {
    async complete({ orders, input, paymentId, total, plan }: Placed) {
      const shared = {
        paymentId,
        orderDetails: { ...orderDetails(cart, review, orders, total), input },
        eventAttributes: eventAttributes(cart, review, orders, amounts, currentPatient?.id),
        verticalSpecificData: verticalSpecificData(
          review,
          allCurrentPatients ?? [],
          amounts.areMemberPricesShown,
        ),
        isResampleFlow: mode === 'resample',
      };
      // Built ahead of the branches because all three use it: two as the result to show, the
      // online one for its `isModify`, which becomes `modifiedOrder`.
      const result: LabTestResultParams = {
        ...shared,
        isCOD: true,
        paymentStatus: 'success',
        isModify: mode === 'modify' && order?.id ? { ...order, id: order.id } : null,
      };
      setauthToken('');
      if (isModifyCOD) {
        // The first order is the one that is settled. With an empty list the request is skipped,
        // and `finish` goes straight on to the result page.
        const [change] = orders;
        const address = getSelectedAddress(cart.addresses, cart.deliveryAddressId);
        // Reported before the request is sent, so the event also counts an attempt that then
        // fails.
        PaymentInitiated(
          cart.grandTotal,
          'diagnostics',
          'Cash',
          paymentId,
          'COD',
          address,
          'Cash',
          shared.verticalSpecificData,
        );
        return finish('processDiagnosticsCODOrder_ReviewOrder', result, async () => {
          if (change) await payCollector(client, change, paymentId);
        });
      }
      // The total includes a plan's price. Tests that cost 0 with a plan of 99 give 99 and go on
      // to the payment screen; tests that cost 0 without a plan end here.
      if (total === 0) {
        const payment = {
          mobileNumber: currentPatient?.mobileNumber,
          vertical: 'diagnostics',
          displayId: shared.orderDetails.displayId ?? '',
          paymentId,
          amount: total,
          availableHc: balanceOf(healthCredits),
        };
        return finish(
          'createJusPayOrder_ReviewOrder',
          {
            ...result,
            amount: total,
            isOrvanaAddedToCart: cart.isOrvanaAddedToCart,
            defaultClevertapEventParams: payment,
          },
          () => completeOrder(client, paymentId),
        );
      }
      // `orderId` names the first order alone, while `orderResponse` is made from all of them, as
      // several patients may have an order each.
      const params: PaymentParams & { orderId?: string; orderResponse: object } = {
        ...shared,
        amount: total,
        orderId: orders[0]?.id,
        orderResponse: paymentLinesOf(orders),
        businessLine: 'diagnostics',
        paysFor: goodsIn(cart, review),
        customerId: review.customerId,
        isOrvanaAddedToCart: cart.isOrvanaAddedToCart,
        selectedOrvanaPlan: plan,
        modifiedOrder: result.isModify,
      };
      return navigation.navigate(AppRoutes.PaymentMethods, params);
    },

    /** Whether an earlier order turned out to be completed: its result shows, and nothing is ordered twice. */
    async resume() {
      const earlier = unconfirmed.current;
      // False tells the caller to go on and place the order, since there is nothing to ask about.
      if (!earlier?.paymentId) return false;
      try {
        const isThere = await isCompleted(client, earlier.paymentId);
        // Cleared on either answer, as the question is settled. If `isCompleted` throws, this line
        // is not reached and the next press asks again.
        unconfirmed.current = undefined;
        if (isThere) navigation.navigate(AppRoutes.PaymentStatusDiag, earlier);
        return isThere;
      } catch (error) {
        void CommonBugFender('ReviewOrder_isCompleted', error);
        showVelAlert({ title: common.uhOh, description: common.tryAgainLater });
        // True although nothing is known: the caller stops on true, and ordering now could book
        // the same tests twice.
        return true;
      }
    },
  };
}
