import { put } from 'redux-saga/effects';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { CommonBugFender } from '@/platform/logging';
import { answerOf, read, type Request, type Steps } from '../steps';
import {
  fetchCurrentCart,
  getLastMinuteBuysServerCall,
  getNonCartTatData,
  saveCartServerCall,
  type CartChange,
  type CartRequest,
} from './serverCalls';
import {
  pharmacyCartSelector,
  setCallSaveMedicineOrderV4Api,
  setCartErrorAlertMessage,
  setCartLoading,
  setCartValues,
  setIsFetchingServerCart,
  setLastMinuteBuyProducts,
  setNonCartTatValues,
  setSaveCartApiSuccessValue,
} from './slice';

/** The cart screens show it. */
export function* raiseCartError(message?: string | null): Steps {
  yield put(setCartErrorAlertMessage(message || pharmacyStrings.genericErrorMessage));
}

type FetchCart = Request<CartRequest & { calledFromSaveMedicineOrderV4Api?: boolean }>;

export function* fetchCart({ payload }: FetchCart): Steps {
  try {
    if (!payload.patientId) return;
    yield put(setIsFetchingServerCart(true));
    yield put(setCartValues(yield* answerOf(() => fetchCurrentCart(payload))));
    if (payload.calledFromSaveMedicineOrderV4Api) yield put(setCallSaveMedicineOrderV4Api(true));
  } catch (error) {
    void CommonBugFender('pharmacyCart_fetchCart', error);
    yield* raiseCartError();
    yield put(setCallSaveMedicineOrderV4Api(false));
  } finally {
    yield put(setIsFetchingServerCart(false));
  }
}

export function* saveCart({ payload }: Request<CartChange>): Steps {
  try {
    if (!payload.cartInputDataV2.patientId) return;
    yield put(setCartLoading(true));
    const { data } = yield* answerOf(() => saveCartServerCall(payload));
    if (!data.saveCartV2) return;
    yield put(setCartValues(data.saveCartV2));
    yield put(setSaveCartApiSuccessValue(true));
  } catch (error) {
    void CommonBugFender('pharmacyCart_saveCart', error);
    yield* raiseCartError();
  } finally {
    yield put(setCartLoading(false));
  }
}

export function* fetchNonCartTatData({ payload }: Request<CartRequest>): Steps {
  try {
    if (!payload.patientId) return;
    const { data } = yield* answerOf(() => getNonCartTatData(payload));
    yield put(setNonCartTatValues(data.fetchCart));
  } catch (error) {
    void CommonBugFender('pharmacyCart_fetchNonCartTatData', error);
    yield* raiseCartError();
  }
}

/** Loaded once; they stay until the user signs out. */
export function* getLastMinuteBuys({ payload }: Request<Pick<CartRequest, 'client'>>): Steps {
  try {
    if ((yield* read(pharmacyCartSelector)).lastMinuteBuyProducts.length) return;
    const { data } = yield* answerOf(() => getLastMinuteBuysServerCall(payload));
    yield put(setLastMinuteBuyProducts(data.getCartRecommendedProductsList?.cartRecommendedProducts ?? []));
  } catch (error) {
    void CommonBugFender('pharmacyCart_getLastMinuteBuys', error);
    yield* raiseCartError();
  }
}
