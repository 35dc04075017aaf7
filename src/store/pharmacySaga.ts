/*
 * Sets up the watchers that answer pharmacy requests, and then its own body ends while they stay
 * attached to it. Cancelling this routine therefore cancels every watcher and the work it started,
 * and an uncaught error in one takes the others down with it, after which the root routine starts
 * them all afresh.
 */
import { fork, takeEvery, takeLatest } from 'redux-saga/effects';
import { cartChanges, PharmacyActionTypes as types } from './actionTypes';
import { placeOneOrderAtATime } from './pharmacyCart/placement';
import {
  answerCheck,
  fetchCart,
  fetchNonCartTatData,
  getLastMinuteBuys,
  saveCart,
} from './pharmacyCart/routines';
import { setCartValues } from './pharmacyCart/slice';
import * as homepage from './pharmacyHomepage/routines';
import { followPincode } from './pharmacyHomepage/serviceability';
import type { Steps } from './steps';

export function* pharmacySaga(): Steps {
  yield takeLatest(types.FETCH_CART_API, fetchCart);
  yield takeEvery(types.CHECK_CART, answerCheck);
  // takeEvery lets a running save go on when another change arrives, where takeLatest would cancel
  // it.
  yield takeEvery(cartChanges, saveCart);
  yield takeLatest(types.LAST_MINUTE_BUYS, getLastMinuteBuys);
  yield takeLatest(types.FETCH_NON_CART_DATA, fetchNonCartTatData);
  yield fork(placeOneOrderAtATime);

  yield takeLatest(setCartValues.type, followPincode);
  yield takeLatest(types.GET_PATIENT_ADDRESS_LIST, homepage.patientAddressList);
  yield takeLatest(types.DEFAULT_ADDRESS, homepage.setDefaultAddress);
  yield takeLatest(types.BUY_SKU_LIST, homepage.getBuyAgainSkuList);
  yield takeLatest(types.MEDICINE_HOMEPAGE_API_CALLS, homepage.medicineHomepage);
  yield takeLatest(types.MEDICINE_HOMEPAGE_WIDGETS_CALLS, homepage.medicineHomepageWidgetsCall);
  yield takeLatest(types.MEDICINE_HOMEPAGE_BANNERS_CALL, homepage.fetchMedicinePageBanners);
}
