import { fork, takeEvery, takeLatest } from 'redux-saga/effects';
import { PharmacyActionTypes as types } from './actionTypes';
import { placeOneOrderAtATime } from './pharmacyCart/placement';
import { fetchCart, fetchNonCartTatData, getLastMinuteBuys, saveCart } from './pharmacyCart/routines';
import { setCartValues } from './pharmacyCart/slice';
import * as homepage from './pharmacyHomepage/routines';
import { followPincode } from './pharmacyHomepage/serviceability';
import type { Steps } from './steps';

/** They name what the user changed; the change itself stands in their payload. */
const cartChanges = [
  types.SAVE_CART_API,
  types.ADD_TO_CART,
  types.UPDATE_CART_ITEM_QUANTITY,
  types.DELETE_ITEM_FROM_CART,
  types.SUBSCRIPTION_ADDED_TO_CART,
  types.SUBSCRIPTION_REMOVED_FROM_CART,
  types.COUPON_ADDED_TO_CART,
  types.COUPON_REMOVED_FROM_CART,
  types.UPLOAD_PRESCRIPTIONS,
  types.REMOVE_PRESCRIPTIONS,
  types.SET_PRESCRIPTION_TYPE,
  types.ADDRESS_CHANGE,
  types.SET_HC_PREFERRED,
  types.SET_REMINDER,
  types.CHANGE_PATIENT_ID,
  types.SET_WHATSAPP_REMINDER_ITEMS,
];

export function* pharmacySaga(): Steps {
  yield takeLatest(types.FETCH_CART_API, fetchCart);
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
