import type { Task } from 'redux-saga';
import { cancel, fork, put, take } from 'redux-saga/effects';
import { PharmacyActionTypes } from '../actionTypes';
import { read, type Steps } from '../steps';
import { oneclickPaymentThroughHC, type PayWithHealthCredits } from './oneClickPayment';
import { paymentOrderV4, type PlaceOrder } from './paymentOrder';
import { pharmacyCartSelector, setCallSaveMedicineOrderV4Api } from './slice';

const { CART_ORDER_PAYMENT_FLOW, ONE_CLICK_PAYMENT_FLOW } = PharmacyActionTypes;

/**
 * One order, however often it is asked for: while one is being placed, further taps are ignored. Only a cart
 * that was refreshed because the back end asked for it may start again.
 */
export function* placeOneOrderAtATime(): Steps {
  let placement: Task | undefined;
  for (;;) {
    const action = (yield take([CART_ORDER_PAYMENT_FLOW, ONE_CLICK_PAYMENT_FLOW])) as
      PlaceOrder | PayWithHealthCredits;
    const { callSaveMedicineOrderV4Api: isSecondAttempt } = yield* read(pharmacyCartSelector);
    if (placement?.isRunning() && !isSecondAttempt) continue;
    if (placement) yield cancel(placement);
    yield put(setCallSaveMedicineOrderV4Api(false));
    placement = (yield action.type === CART_ORDER_PAYMENT_FLOW
      ? fork(paymentOrderV4, action, isSecondAttempt)
      : fork(oneclickPaymentThroughHC, action)) as Task;
  }
}
