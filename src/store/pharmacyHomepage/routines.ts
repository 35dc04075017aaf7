/*
 * Loads what the pharmacy's homepage shows, one saga for each request. Every saga is wrapped by
 * `quietly`, takes its input from the action's payload, asks the back end through `answerOf` and
 * puts the result into the homepage slice. A throw anywhere in a load ends in the wrapper, which
 * logs it, so one failed load does not stop the others. Only the homepage query and the widgets
 * also raise a flag for the screens.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { put } from 'redux-saga/effects';
import { getMedicinePageBanners, getMedicinePageWidgets } from '@/api/pharmacy';
import type { VeloraClient } from '@/graphql/client/client';
import { GET_PATIENT_ADDRESS_LIST, SET_DEFAULT_ADDRESS } from '@/graphql/documents/account/addresses';
import {
  GET_PREVIOUS_ORDERS_SKUS,
  MEDICINE_HOMEPAGE_API_CALLS,
} from '@/graphql/documents/pharmacy/discovery';
import type { VariablesOf } from '@/graphql/graphql';
import { CommonBugFender } from '@/platform/logging';
import { answerOf, type Request, type Steps } from '../steps';
import { pharmacyHomepageActions as actions } from './slice';
/**
 * `LoadHomepage` leaves `status` out of its payload because this list always fills it.
 */
const subscriptionStatuses = ['active', 'deferred_active', 'deferred_inactive', 'disabled'];

/** Runs a load. A failure is recorded and changes nothing, unless `failure` notes it for the screens. */
const quietly = <Action>(name: string, load: (action: Action) => Steps, failure?: PayloadAction<boolean>) =>
  function* (action: Action): Steps {
    try {
      // Delegates, so that an error thrown inside the load, by the request or by reading its
      // answer, lands in the catch below.
      yield* load(action);
    } catch (error) {
      void CommonBugFender(`pharmacyHomepage_${name}`, error);
      // Without a `failure` action the state stays as the load left it, so the former content
      // remains on show.
      if (failure) yield put(failure);
    }
  };

type LoadHomepage = Request<Omit<VariablesOf<typeof MEDICINE_HOMEPAGE_API_CALLS>, 'status'>> & {
  client: VeloraClient;
};
type OfPlace = Request<{ axdcCode?: string | null; pharmacyPincode?: string | null }>;
type OfPatient = Request<{ client: VeloraClient; patientId: string }>;
type OfAddress = Request<{ client: VeloraClient; patientAddressId: string }>;

export const medicineHomepage = quietly(
  'medicineHomepage',
  function* ({ client, payload }: LoadHomepage) {
    const variables = { ...payload, status: subscriptionStatuses };
    // Takes back the flag of an earlier failure before asking again; the answer of an earlier
    // success stays until a new one replaces it.
    yield put(actions.setHasHomePageFailed(false));
    const { data } = yield* answerOf(() => client.query({ query: MEDICINE_HOMEPAGE_API_CALLS, variables }));
    yield put(actions.setMedicineHomePageApiResponse(data));
  },
  actions.setHasHomePageFailed(true),
);

export const medicineHomepageWidgetsCall = quietly(
  'widgets',
  function* ({ payload }: OfPlace) {
    const { axdcCode, pharmacyPincode } = payload;
    yield put(actions.setHasPageLayoutFailed(false));
    const { data } = yield* answerOf(() => getMedicinePageWidgets(axdcCode, pharmacyPincode));
    yield put(actions.setMedicinePageWidgetApiResponse(data));
    // The trending row is kept separately as well, and null stands for a page without one, so a
    // row from the former place does not linger.
    yield put(actions.setMedicineHotSellersData(data.hot_sellers ?? null));
  },
  actions.setHasPageLayoutFailed(true),
);

export const fetchMedicinePageBanners = quietly('banners', function* ({ payload }: OfPlace) {
  const { axdcCode, pharmacyPincode } = payload;
  const { data } = yield* answerOf(() => getMedicinePageBanners(axdcCode, pharmacyPincode));
  // An answer without banners keeps the former ones, while an empty list replaces them.
  if (data.banners) yield put(actions.setMedicineHomeBannerData(data.banners));
});

export const patientAddressList = quietly('addresses', function* ({ payload }: OfPatient) {
  const { client, patientId } = payload;
  const answer = yield* answerOf(() =>
    client.query({ query: GET_PATIENT_ADDRESS_LIST, variables: { patientId } }),
  );
  yield put(actions.setPatientAddressList(answer));
  // A missing list becomes an empty one, which differs from the null that `addresses` has before
  // the first load.
  yield put(actions.setAddresses(answer.data.getPatientAddressList?.addressList ?? []));
});

export const setDefaultAddress = quietly('defaultAddress', function* ({ payload }: OfAddress) {
  const { client, patientAddressId } = payload;
  const { data } = yield* answerOf(() =>
    client.mutate({ mutation: SET_DEFAULT_ADDRESS, variables: { patientAddressId } }),
  );
  // Stores only the answer; this saga leaves the `addresses` of the slice as they are.
  yield put(actions.setdefaultAddressResponse(data));
});

/** What the patient ordered before. */
export const getBuyAgainSkuList = quietly('buyAgain', function* ({ payload }: OfPatient) {
  const { client, patientId } = payload;
  const variables = { previousOrdersSkus: { patientId } };
  const { data } = yield* answerOf(() => client.mutate({ mutation: GET_PREVIOUS_ORDERS_SKUS, variables }));
  // Unlike the banners, a missing list clears the former SKUs.
  yield put(actions.setSkuArray(data.getPreviousOrdersSkus?.SkuDetails ?? []));
});
