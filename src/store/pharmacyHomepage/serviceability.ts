import { put } from 'redux-saga/effects';
import { inTime } from '@/common/inTime';
import { pharmacyCartSelector } from '../pharmacyCart/slice';
import { answerOf, read, type Steps } from '../steps';
import { pharmacyHomepageActions as actions, pharmacyHomepageSelector } from './slice';

/** Loaded when needed: the store belongs to the start, which does without the functions for places. */
async function ask(pincode: string) {
  const { checkIfPincodeIsServiceable } = await import('@/helpers/location');
  return checkIfPincodeIsServiceable(pincode);
}

/**
 * Keeps what the slice knows of the cart's pin code in step with it: whether the pharmacy serves it, and from
 * which hub. A pin code counts as served until the back end has said otherwise.
 */
export function* followPincode(): Steps {
  const pincode = (yield* read(pharmacyCartSelector)).cartLocationDetails?.zipcode ?? '';
  if (pincode === (yield* read(pharmacyHomepageSelector)).checkedPincode) return;
  yield put(actions.setServiceability({ checkedPincode: '' }));
  if (!pincode) return;
  const answer = yield* answerOf(() => inTime(ask(pincode), 'Asking for the pin code').catch(() => null));
  // Without an answer the pin code is asked for again with the next answer about the cart.
  if (!answer) return;
  yield put(
    actions.setServiceability({
      checkedPincode: pincode,
      isPharmacyPincodeServiceable: answer.isServiceable === true,
      axdcCode: answer.axdcCode,
      vdcType: answer.vdcType,
    }),
  );
}
