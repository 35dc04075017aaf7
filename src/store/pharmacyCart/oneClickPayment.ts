import { put } from 'redux-saga/effects';
import { AppRoutes } from '@/common/routes';
import { cartFailures } from '@/config/strings/cartFailures';
import { fireCTEventsForDirectlyPlacingOrderThroughHCs } from '@/helpers/analytics/creditOrderEvents';
import type { Profile } from '@/helpers/analytics/people';
import { navigateToScreenWithEmptyStack } from '@/helpers/navigation';
import { isUnsure } from '@/helpers/settle';
import { CommonBugFender } from '@/platform/logging';
import type { PharmacyActionTypes } from '../actionTypes';
import { pharmacyHomepageSelector } from '../pharmacyHomepage/slice';
import { answerOf, read, type Steps } from '../steps';
import type { Buyer } from './paymentOrder';
import { earlierPayment, proceedToOneClickPayment, type CreditPayment } from './creditPayment';
import { confirmCart, raiseCartError } from './routines';
import { pharmacyCartSelector, setCartLoading } from './slice';

export type PayWithHealthCredits = {
  type: typeof PharmacyActionTypes.ONE_CLICK_PAYMENT_FLOW;
  payload: Buyer & {
    /** The current patient, for the reports. */
    patient?: Profile | null;
    oneClickPaymentInputVariables: CreditPayment;
  };
};

/** Why the order is not paid for; nothing when it is. */
function refusalOf(answer: Awaited<ReturnType<typeof proceedToOneClickPayment>>) {
  // The back end gives a text or a list, of which the first counts.
  const [message] = [answer?.errorMessage].flat();
  if (message) return message;
  if (!answer?.status) return cartFailures.paymentNotCompleted;
  if (answer.order) return undefined;
  const { paymentStatus, paymentOrderID } = answer.data ?? {};
  return paymentOrderID && paymentStatus === 'TXN_SUCCESS' ? undefined : cartFailures.somethingWentWrong;
}

/** Pays for the whole order with health credits, in one step. */
export function* oneclickPaymentThroughHC({ payload }: PayWithHealthCredits): Steps {
  try {
    yield put(setCartLoading(true));
    const { client, oneClickPaymentInputVariables: input } = payload;
    let answer = yield* answerOf(() => earlierPayment(client, input));
    if (!answer) {
      if (!(yield* confirmCart(client))) return;
      // A change of the cart that `confirmCart` waited for has cleared the flag.
      yield put(setCartLoading(true));
      answer = yield* answerOf(() => proceedToOneClickPayment(client, input));
    }
    const refusal = refusalOf(answer);
    if (refusal) {
      yield* raiseCartError(refusal);
      return;
    }
    const payment = answer?.data;
    const { addresses, storeId, stores } = yield* read(pharmacyHomepageSelector);
    fireCTEventsForDirectlyPlacingOrderThroughHCs(
      payload.patient,
      payload.healthCredits,
      payload.pharmacyUserTypeAttribute,
      addresses,
      storeId,
      stores,
      yield* read(pharmacyCartSelector),
      payment,
      payload.pharmacyOrvanaAttributes,
    );
    const params = { paymentStatus: 'TXN_SUCCESS', paymentId: payment?.paymentOrderID, ...answer?.order };
    // The cart below would offer to pay once more.
    navigateToScreenWithEmptyStack(AppRoutes.PaymentStatusPharma, params);
  } catch (error) {
    void CommonBugFender('pharmacyCart_oneclickPaymentThroughHC', error);
    yield* raiseCartError(cartFailures[isUnsure(error) ? 'paymentUnconfirmed' : 'somethingWentWrong']);
  } finally {
    yield put(setCartLoading(false));
  }
}
