/*
 * Gathers what the page after a medicine order shows, and does what has to follow the order when
 * that page opens. The first render keeps a copy of the cart, the membership and the patient; the
 * effect on mount then clears the cart and the membership choices in the store and asks for the
 * cart anew. When the payment record arrives, it is reported to analytics together with that copy,
 * and a review may be asked for. The result joins the route's params with the record, which can
 * still be absent while it loads.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { useClient } from '@/graphql/client/context';
import { InAppReviewEventPharma } from '@/helpers/analytics/orderEvents';
import { firePaymentOrderStatusEvent } from '@/helpers/analytics/paymentEvents';
import { paymentStateOf } from '@/helpers/payments/paymentStates';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { askForReview } from '@/platform/review';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { PharmacyActionTypes } from '@/store/actionTypes';
import {
  holdsMembership,
  pharmacyOrvanaAttributesSelector,
  setIsOrvanaSubscription,
  setOrvanaMembershipCharges,
  setOrvanaPlanSelected,
  setRenewNow,
} from '@/store/orvanaMembership/slice';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { clearCartInfo, pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { medicinesCharged, type Bought } from './events';
import type { PharmacyResultParams } from './model';
import { usePharmacyPayment } from './usePharmacyPayment';

/** A user who has to wait longer than this for the delivery is not asked for a review yet. */
const REVIEW_HOURS = 5;

/** The cart as it was when the page opened; the page then empties it. */
function useBought(): Bought {
  const { pharmacyUserType } = useAppCommonData();
  // The selectors run on each render, as hooks must, but what they give after the first one is
  // dropped below.
  const now: Bought = {
    cart: useSelector(pharmacyCartSelector),
    pharmacy: useSelector(pharmacyHomepageSelector),
    membership: useSelector(pharmacyOrvanaAttributesSelector),
    isMember: useSelector(holdsMembership),
    userType: pharmacyUserType,
    patient: useCurrentPatient(),
  };
  // `useState` reads its argument on the first render only, so the clearing in `begin` cannot
  // empty this copy before the payment answer needs it.
  return useState(now)[0];
}

export function usePharmacyResult() {
  const { params } = useRoute<RouteProp<{ PaymentStatusPharma: PharmacyResultParams }>>();
  const client = useClient();
  const { pharmacyUserTypeAttribute } = useAppCommonData();
  const bought = useBought();
  const { patient } = bought;

  async function askForRating() {
    // Without a `cartTat` this is the present moment, so the difference is about zero and the
    // delivery time does not hold back the review.
    const arrival = dayjs(params.cartTat ?? undefined);
    // The `true` keeps fractions: 5.5 hours is over the limit, whereas cut to whole hours it would
    // be 5 and pass. The event is sent only if `askForReview` resolves to something truthy.
    if (arrival.diff(dayjs(), 'hour', true) > REVIEW_HOURS || !(await askForReview())) return;
    await InAppReviewEventPharma(patient, pharmacyUserTypeAttribute, bought.membership);
  }

  // Depends on the loaded record, so an order without a `paymentId` reports nothing from here.
  const payment = usePharmacyPayment(params.paymentId, (record) => {
    medicinesCharged(params, record, bought);
    firePaymentOrderStatusEvent('success', params.payload, params.defaultClevertapEventParams);
    // Not awaited, and a failure is swallowed: the review is an extra that must not disturb the
    // result.
    askForRating().catch(() => {});
  });

  // An effect event sees the current `client` and `bought` without being a dependency, which lets
  // the effect below keep its empty list and run on mount alone.
  const begin = useEffectEvent(() => {
    tagScreenForUxCam(uxCamScreenName.pharmacyPaymentPage);
    // The order matters: the fetch goes last, so that the clearing cannot wipe the cart it brings.
    // Whether a membership was bought along is read from the copy, since the first action has
    // cleared the store by then.
    for (const action of [
      clearCartInfo(),
      setOrvanaPlanSelected(null),
      setOrvanaMembershipCharges(0),
      setIsOrvanaSubscription(false),
      ...(bought.cart.cartSubscriptionDetails?.orvanaAddedToCart ? [setRenewNow('no')] : []),
      { type: PharmacyActionTypes.FETCH_CART_API, payload: { client } },
    ])
      store.dispatch(action);
  });
  useEffect(() => begin(), []);

  const { record } = payment;
  const { consultProfile } = bought.cart;
  // The route's "pending" gives way to the record: opened as pending, the page turns to "success"
  // once the loaded status counts as paid. Until the record is there, the route's word stands.
  const isPending = params.paymentStatus === 'pending' && paymentStateOf(record?.paymentStatus) !== 'paid';
  return {
    params,
    payment,
    paymentStatus: isPending ? 'pending' : 'success',
    amount: params.amount || record?.amountPaid,
    /** The patient for whom a doctor writes the missing prescription. */
    consultFor: consultProfile && (consultProfile.firstName ?? patient?.firstName),
  } as const;
}
