import { put } from 'redux-saga/effects';
import { PubSubTypes, type NavigationRequest } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { ONE_CLICK_PAYMENT } from '@/graphql/documents/payments/orders';
import type { ResultOf, VariablesOf } from '@/graphql/graphql';
import { fireCTEventsForDirectlyPlacingOrderThroughHCs } from '@/helpers/analytics/cartEvents';
import type { Profile } from '@/helpers/analytics/people';
import { CommonBugFender } from '@/platform/logging';
import { publish } from '@/platform/bus';
import type { PharmacyActionTypes } from '../actionTypes';
import { pharmacyHomepageSelector } from '../pharmacyHomepage/slice';
import { answerOf, read, type Steps } from '../steps';
import type { Buyer } from './paymentOrder';
import { raiseCartError } from './routines';
import { cartChangesArrived } from './serverCalls';
import { pharmacyCartSelector, setCartLoading } from './slice';

export type PayWithHealthCredits = {
  type: typeof PharmacyActionTypes.ONE_CLICK_PAYMENT_FLOW;
  payload: Buyer & {
    /** The current patient, for the reports. */
    patient?: Profile | null;
    oneClickPaymentInputVariables: VariablesOf<typeof ONE_CLICK_PAYMENT>;
  };
};

const proceedToOneClickPayment = ({
  client,
  oneClickPaymentInputVariables: variables,
}: PayWithHealthCredits['payload']) =>
  client.mutate({ mutation: ONE_CLICK_PAYMENT, variables, fetchPolicy: 'no-cache' });

/** Why the order is not paid for; nothing when it is. */
function refusalOf(answer: ResultOf<typeof ONE_CLICK_PAYMENT>['oneClickPayment']) {
  const message = answer?.errorMessage?.filter(Boolean).join(' ');
  if (message) return message;
  if (!answer?.status) return pharmacyStrings.paymentNotCompleted;
  const { paymentStatus, paymentOrderID } = answer.data ?? {};
  return paymentOrderID && paymentStatus === 'TXN_SUCCESS' ? undefined : pharmacyStrings.somethingWentWrong;
}

/** Pays for the whole order with health credits, in one step. */
export function* oneclickPaymentThroughHC({ payload }: PayWithHealthCredits): Steps {
  let isPaid = false;
  try {
    yield* answerOf(cartChangesArrived);
    const { data } = yield* answerOf(() => proceedToOneClickPayment(payload));
    const refusal = refusalOf(data.oneClickPayment);
    if (refusal) {
      yield* raiseCartError(refusal);
      return;
    }
    isPaid = true;
    const payment = data.oneClickPayment?.data;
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
    const params = { paymentStatus: payment?.paymentStatus, paymentId: payment?.paymentOrderID };
    const request: NavigationRequest = { name: AppRoutes.PaymentStatusPharma, params };
    publish(PubSubTypes.Navigation, request);
  } catch (error) {
    void CommonBugFender('pharmacyCart_oneclickPaymentThroughHC', error);
    yield* raiseCartError(pharmacyStrings.somethingWentWrong);
  } finally {
    if (!isPaid) yield put(setCartLoading(false));
  }
}
