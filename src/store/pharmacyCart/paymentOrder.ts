/*
 * Places the cart as a medicine order and opens the payment screen for it. The cart is first
 * confirmed against the back end, then the order is sent, and a usable answer is combined with
 * cart, address and store data into the screen's parameters. When the back end wants the cart
 * refreshed, a flag in the store invites one more attempt, which comes in as a new action and not
 * as a loop here. Failures end as a cart message, and the loading flag is cleared at the end
 * unless another order has taken over.
 */
import { cancelled, put } from 'redux-saga/effects';
import { AppRoutes } from '@/common/routes';
import { inTime } from '@/common/inTime';
import { cartFailures } from '@/config/strings/cartFailures';
import { callSaveMedicineOrderV4 } from '@/graphql/calls/pharmacy';
import type { VeloraClient } from '@/graphql/client/client';
import { GET_ORDER_INFO } from '@/graphql/documents/payments/orders';
import type { SAVE_MEDICINE_ORDER_V4 } from '@/graphql/documents/pharmacy/placement';
import type { ResultOf, VariablesOf } from '@/graphql/graphql';
import {
  getCheckoutCompletedEventAttributes,
  getCleverTapCheckoutCompletedEventAttributes,
} from '@/helpers/analytics/builders';
import type { MembershipAttributes } from '@/helpers/analytics/membership';
import type { UserTypeAttributes } from '@/helpers/analytics/people';
import { goTo } from '@/helpers/goTo';
import { CommonBugFender } from '@/platform/logging';
import { twoDecimals } from '@/helpers/money';
import { PharmacyActionTypes } from '../actionTypes';
import { pharmacyHomepageSelector } from '../pharmacyHomepage/slice';
import { answerOf, read, type Steps } from '../steps';
import { confirmCart, raiseCartError } from './routines';
import { goodsInCart, pharmacyCartSelector, setCallSaveMedicineOrderV4Api, setCartLoading } from './slice';
import { orderedCart } from './terms';

export type Buyer = {
  client: VeloraClient;
  /** The user's balance of health credits. */
  healthCredits?: number | null;
  pharmacyUserTypeAttribute?: UserTypeAttributes | null;
  pharmacyOrvanaAttributes?: MembershipAttributes | null;
};

export type PlaceOrder = {
  type: typeof PharmacyActionTypes.CART_ORDER_PAYMENT_FLOW;
  payload: Buyer & {
    /** The current patient, whose cart is shown. The order may be for the patient of a consultation. */
    patientId: string;
    saveMedicineOrderV4Variables: NonNullable<
      VariablesOf<typeof SAVE_MEDICINE_ORDER_V4>['medicineOrderInput']
    >;
    /** The user's number at the payment service. */
    cusId?: string | null;
  };
};

type PlacedOrders = NonNullable<
  NonNullable<ResultOf<typeof SAVE_MEDICINE_ORDER_V4>['saveMedicineOrderV4']>['data']
>;

/** The amount to pay; undefined when that fails, as the orders are placed and must be paid for all the same. */
async function callGetOrderInternal(client: VeloraClient, paymentOrderId: string) {
  try {
    const variables = { order_id: paymentOrderId };
    const { data } = await client.query({ query: GET_ORDER_INFO, variables });
    return data.getOrderInternal?.total_amount;
  } catch (error) {
    // Logged and not rethrown: the catch in paymentOrderV4 would show an error and open no
    // payment. With undefined, openPayment falls back to an estimate.
    void CommonBugFender('pharmacyCart_callGetOrderInternal', error);
    return undefined;
  }
}

/**
 * Needs both a transaction id and a payment id. A null answer, missing data and missing payment
 * attributes all end in the same message, and no screen is opened.
 */
function* openPayment(payload: PlaceOrder['payload'], placed?: PlacedOrders | null): Steps {
  const { transactionId, paymentAttrs } = placed ?? {};
  const orders = placed?.orders ?? [];
  const paymentId = paymentAttrs?.paymentOrderId;
  if (!transactionId || !paymentId) {
    yield* raiseCartError(cartFailures.somethingWentWrong);
    return;
  }

  const total = yield* answerOf(() => callGetOrderInternal(payload.client, paymentId));
  const cart = yield* read(pharmacyCartSelector);
  const { deliveryTime, addresses, storeId, stores } = yield* read(pharmacyHomepageSelector);
  const { pharmacyUserTypeAttribute: userType, pharmacyOrvanaAttributes: membership } = payload;
  // Stands in for a total that could not be looked up. Estimates of 120.50 and 79.25 give 199.75;
  // if no order carries one, the sum is 0, which is falsy, and the cart's own estimate is used.
  const estimate = orders.reduce((sum, order) => sum + (order.estimatedAmount ?? 0), 0);
  // A looked-up total of 0 is kept, since ?? replaces just null and undefined. The goods go along
  // in paysFor because confirmCart compares bank payments with what is in the cart. Cash on
  // delivery is disabled unless eligibility is exactly true, so null disables it. Health credits
  // need the cart's preference and either a known total or a balance above 0.
  const params = {
    paymentId,
    amount: total ?? twoDecimals(estimate || (cart.serverCartAmount?.estimatedAmount ?? 0)),
    orderDetails: {
      displayId: transactionId,
      patientIds: [payload.saveMedicineOrderV4Variables.patientId],
      orders,
      orderInfo: payload.saveMedicineOrderV4Variables,
      cart: yield* read(orderedCart),
      deliveryTime,
      isStorePickup: false,
    },
    businessLine: 'pharma' as const,
    paysFor: goodsInCart(cart),
    customerId: payload.cusId,
    checkoutEventAttributes: getCheckoutCompletedEventAttributes(
      addresses,
      storeId,
      stores,
      paymentId,
      userType,
      { ...cart, cartOrvanaSubscriptionId: cart.cartSubscriptionDetails?.userSubscriptionId ?? '' },
      membership,
    ),
    cleverTapCheckoutEventAttributes: getCleverTapCheckoutCompletedEventAttributes(
      addresses,
      storeId,
      stores,
      paymentId,
      userType,
      orders,
      cart,
      membership,
    ),
    disableCOD: paymentAttrs.isCodEligible !== true,
    paymentCodMessage: paymentAttrs.codMessage,
    hcEnabled: cart.isHCPreferred && (total != null || (payload.healthCredits ?? 0) > 0),
  };
  goTo({ name: AppRoutes.PaymentMethods, params });
}

/** Turns the cart into orders and opens their payment. */
export function* paymentOrderV4({ payload }: PlaceOrder, isSecondAttempt: boolean): Steps {
  const { client, saveMedicineOrderV4Variables: order } = payload;
  try {
    yield put(setCartLoading(true));
    // When this gives false, the user has been told the reason already. The return still runs the
    // finally block, which makes the screen usable again.
    if (!(yield* confirmCart(client))) return;
    // A change of the cart that `confirmCart` waited for has cleared the flag.
    yield put(setCartLoading(true));
    const answer = yield* answerOf(() => inTime(callSaveMedicineOrderV4(client, order), 'Placing the order'));
    // Only an explicit false is a refusal. A null answer or a missing status goes to openPayment,
    // which finds no ids and raises the error there.
    if (answer?.status !== false) {
      yield* openPayment(payload, answer?.data);
    } else if (!answer.refreshCart) {
      yield* raiseCartError(answer.message?.value || cartFailures.somethingWentWrong);
    } else if (isSecondAttempt) {
      // A refresh is granted once. Without this branch, a back end that keeps asking for one would
      // cause order after order.
      yield* raiseCartError(cartFailures.somethingWentWrong);
    } else if (yield* confirmCart(client)) {
      // Set only if the cart read again has the same terms. With this flag placeOneOrderAtATime
      // accepts the next action even while this saga is still running, cancels it, and passes
      // isSecondAttempt as true.
      yield put(setCallSaveMedicineOrderV4Api(true));
    }
  } catch (error) {
    void CommonBugFender('pharmacyCart_paymentOrderV4', error);
    yield* raiseCartError(cartFailures.somethingWentWrong);
  } finally {
    // Cancelled by another order, which keeps the cart busy itself.
    if (!(yield cancelled())) yield put(setCartLoading(false));
  }
}
