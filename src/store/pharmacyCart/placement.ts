import type { Task } from 'redux-saga';
import { call, cancel, fork, put, race, take } from 'redux-saga/effects';
import { cartChanges, PharmacyActionTypes } from '../actionTypes';
import { read, type Steps } from '../steps';
import { oneclickPaymentThroughHC, type PayWithHealthCredits } from './oneClickPayment';
import { paymentOrderV4, type PlaceOrder } from './paymentOrder';
import { pharmacyCartSelector, setCallSaveMedicineOrderV4Api } from './slice';

const { CART_ORDER_PAYMENT_FLOW, ONE_CLICK_PAYMENT_FLOW } = PharmacyActionTypes;

/**
 * Places an order, unless the user changes the cart before the payment opens: then they no longer want to pay for
 * what it held.
 */
function* placeUntilChanged(action: PlaceOrder, isSecondAttempt: boolean): Steps {
  yield race({ placed: call(paymentOrderV4, action, isSecondAttempt), changed: take(cartChanges) });
}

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
      ? fork(placeUntilChanged, action, isSecondAttempt)
      : fork(oneclickPaymentThroughHC, action)) as Task;
  }
}
