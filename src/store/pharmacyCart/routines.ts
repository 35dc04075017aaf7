import { put } from 'redux-saga/effects';
import { PATIENT_GONE } from '@/common/patientGone';
import { cartFailures } from '@/config/strings/cartFailures';
import { Refusal } from '@/graphql/client/refusal';
import { askBankPayments, bankPaymentFor, paymentTold, whyNotSold } from '@/helpers/payments/bankPayments';
import { whatChanged } from '@/helpers/payments/shownTerms';
import { CommonBugFender } from '@/platform/logging';
import { PharmacyActionTypes } from '../actionTypes';
import { patientAddressList } from '../pharmacyHomepage/routines';
import { pharmacyHomepageSelector } from '../pharmacyHomepage/slice';
import { answerOf, read, type Request, type Steps } from '../steps';
import { cartChangesArrived, cartIsShown, fetchCurrentCart, sendCartChange } from './changes';
import { holdsChange } from './holdsChange';
import {
  getLastMinuteBuysServerCall,
  getNonCartTatData,
  type CartAnswer,
  type CartChange,
  type CartRequest,
} from './serverCalls';
import {
  awaitNothing,
  awaitQuantities,
  goodsInCart,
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
import { cartTerms, prescriptionTerms } from './terms';

/** Has the cart screens show an error. */
export function* raiseCartError(message?: string | null): Steps {
  yield put(setCartErrorAlertMessage(message || cartFailures.genericErrorMessage));
}

/** Of a patient who is gone the user is told on every page. */
function* tellFailure(error: unknown): Steps {
  if (!(error instanceof Refusal && error.code === PATIENT_GONE)) yield* raiseCartError();
}

const NO_CART = 'The answer holds no cart';
const saysNothing = (answer: CartAnswer) => !answer?.data && !answer?.message?.value;

type FetchCart = Request<
  Omit<CartRequest, 'patientId'> & {
    /** An answer without a cart is a failure. */
    isNeeded?: boolean;
  }
>;

const isCartOf = (patientId: string) => (state: Parameters<typeof pharmacyCartSelector>[0]) =>
  pharmacyCartSelector(state).cartPatientId === patientId;

/** Shows an answer if the cart is still that patient's, and tells whether it is. */
function* showCart(patientId: string, cart: CartAnswer): Steps<boolean> {
  if (!cart || !(yield* read(isCartOf(patientId)))) return false;
  yield put(setCartValues(cart));
  cartIsShown(patientId);
  return true;
}

/** Brings the selected patient's cart up to date, and tells whether it is. */
export function* fetchCart({ payload }: FetchCart): Steps<boolean> {
  try {
    const { cartPatientId: patientId } = yield* read(pharmacyCartSelector);
    if (!patientId) return false;
    yield put(setIsFetchingServerCart(true));
    const cart = yield* answerOf(() => fetchCurrentCart({ ...payload, patientId }));
    if (payload.isNeeded && saysNothing(cart)) throw new Error(NO_CART);
    return yield* showCart(patientId, cart);
  } catch (error) {
    void CommonBugFender('pharmacyCart_fetchCart', error);
    yield* tellFailure(error);
    yield put(setCallSaveMedicineOrderV4Api(false));
    return false;
  } finally {
    yield put(setIsFetchingServerCart(false));
  }
}

type SaveCart = CartChange & {
  /** Told what came of this change, once the store shows it; nothing if it failed. */
  onAnswer?: (answer: CartAnswer) => void;
};

/**
 * Changes a patient's cart. Of the selected patient's every change that fails is told, and of quick changes only the
 * answer to the last one is shown.
 */
export function* saveCart({ payload }: Request<SaveCart>): Steps {
  const { client, cartInputDataV2, onAnswer } = payload;
  const { patientId } = cartInputDataV2;
  if (!patientId) return;
  if (yield* read(isCartOf(patientId))) {
    yield put(setCartLoading(true));
    yield put(awaitQuantities(cartInputDataV2.medicineOrderCartLineItems));
  }
  const change = sendCartChange(payload);
  let answer: CartAnswer = null;
  let hasFailed = false;
  let isLost = false;
  try {
    answer = (yield* answerOf(() => change.answer)).data.saveCartV2;
    if (saysNothing(answer)) throw new Error(NO_CART);
    const isShown = change.isLatest() && (yield* showCart(patientId, answer));
    if (isShown && (yield* answerOf(() => change.arrived))) yield put(setSaveCartApiSuccessValue(true));
  } catch (error) {
    hasFailed = true;
    void CommonBugFender('pharmacyCart_saveCart', error);
    isLost = change.isLatest() && !(error instanceof Refusal);
    if (!isLost) yield* tellFailure(error);
  }
  const isLatest = change.isLatest() && (yield* read(isCartOf(patientId)));
  if (isLatest) yield put(awaitNothing());
  onAnswer?.(answer);
  if (!isLatest) return;
  yield put(setCartLoading(false));
  if (!hasFailed) return;
  // Screens have shown the change already: they get back what the cart really holds.
  yield* fetchCart({ type: PharmacyActionTypes.FETCH_CART_API, payload: { client } });
  if (isLost) yield* tellUnlessHeld(cartInputDataV2);
}

/** After a lost answer, once the cart was read again: reports a failure unless the cart holds the change. */
function* tellUnlessHeld(change: CartChange['cartInputDataV2']): Steps {
  const { serverCartItems, prescriptionDetails, serverCartErrorMessage } = yield* read(pharmacyCartSelector);
  const cart = { medicineOrderCartLineItems: serverCartItems, prescriptionDetails };
  if (!serverCartErrorMessage && !holdsChange(cart, change)) yield* raiseCartError();
}

type Check = {
  /** What the user agrees to. */
  termsOf?: typeof cartTerms;
  /** What a bank still decides on is not sold again. */
  isSale?: boolean;
};

/**
 * To be run before anything of the cart is ordered. Others may change it, too: where the back end holds another one than
 * the user sees, they are told what is different, and see it. Tells whether all was the same.
 */
export function* confirmCart(
  client: CartRequest['client'],
  { termsOf = cartTerms, isSale = true }: Check = {},
): Steps<boolean> {
  const { cartPatientId: patientId } = yield* read(pharmacyCartSelector);
  const hasArrived = yield* answerOf(() => cartChangesArrived(patientId));
  const cart = yield* read(pharmacyCartSelector);
  const shown = yield* read(termsOf);
  const payments = isSale ? yield* answerOf(() => askBankPayments(client)) : [];
  const open = bankPaymentFor(payments, goodsInCart(cart));
  // The message below stays until the user has closed it.
  if (open?.isPaid) void paymentTold(open);

  const ofPatient = { client, patientId };
  if ((yield* read(pharmacyHomepageSelector)).addresses)
    yield* patientAddressList({ type: PharmacyActionTypes.GET_PATIENT_ADDRESS_LIST, payload: ofPatient });
  const isRead = yield* fetchCart({
    type: PharmacyActionTypes.FETCH_CART_API,
    payload: { client, isNeeded: true },
  });
  let reason = open && whyNotSold(open);
  if (!reason && !isRead) return false;
  if (!hasArrived) reason ??= cartFailures.cartNotSaved;
  const changes = whatChanged(shown, yield* read(termsOf));
  const isEmptied =
    cart.serverCartItems?.length && !(yield* read(pharmacyCartSelector)).serverCartItems?.length;
  reason ??= changes && isEmptied ? cartFailures.emptiedElsewhere : changes;
  if (reason) yield* raiseCartError(reason);
  return !reason;
}

export type CheckCart = Request<{
  client: CartRequest['client'];
  onAnswer: (stands: boolean) => void;
}>;

/** What the prescriptions name is ordered, and not what lies in the cart. */
export function* answerCheck({ payload: { client, onAnswer } }: CheckCart): Steps {
  onAnswer(yield* confirmCart(client, { termsOf: prescriptionTerms, isSale: false }));
}

export function* fetchNonCartTatData({ payload }: Request<CartRequest>): Steps {
  try {
    if (!payload.patientId) return;
    const { data } = yield* answerOf(() => getNonCartTatData(payload));
    yield put(setNonCartTatValues(data.fetchCart));
  } catch (error) {
    void CommonBugFender('pharmacyCart_fetchNonCartTatData', error);
    yield* tellFailure(error);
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
