/*
 * Sends two analytics events while the page is in focus: one for the page with its cart, sums and
 * offers, one for the chosen membership plan. Each has an effect that decides when to send and an
 * effect event that gathers the values at that moment. The cart context, the store and the review
 * supply these values, and nothing is returned to the page.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import {
  DIAGNOSTICS_CART_PAGE_VIEWED_CT_SOURCE,
  ORVANA_PLAN_VIEWED_SOURCE,
} from '@/config/tables/labTestWords';
import { DiagnosticCartViewed } from '@/helpers/analytics/labTests/cart';
import { DiagnosticOrvanaMembershipAddedToCart } from '@/helpers/analytics/labTests/membership';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import { holdsMembership, orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import type { PackageOffers } from '../../cart/packageOffers/usePackageOffers';
import { bookingOf } from '../../patients/bookingOf';
import { usePlanReader } from '../../plans/usePlanReader';
import type { Review } from './types';

/** Reports the page with each amount that it shows, and the plan that comes with it. */
export function useReviewEvents(review: Review, toPayPrice: number, packages: PackageOffers) {
  const isFocused = useIsFocused();
  const cart = useDiagnosticsCart();
  const { currentPatient, allCurrentPatients } = useAllCurrentPatients();
  const { orvanaPlanValidity } = useSelector(orvanaMembershipSelector);
  const hasPlan = useSelector(holdsMembership);
  const readerOf = usePlanReader();
  const { selectedCart, address } = review;

  // An effect event reads the values of the latest render without making them dependencies. Were
  // they listed in the effect below, each change of the cart or the patient would send another
  // event.
  const reportViewed = useEffectEvent(() => {
    // One entry per patient and item: a test that two patients share is in the list twice.
    const items = selectedCart.flatMap(({ cartItems }) => cartItems);
    DiagnosticCartViewed({
      patient: currentPatient,
      isMember: cart.isDiagnosticOrvanaSubscription,
      pageSource: DIAGNOSTICS_CART_PAGE_VIEWED_CT_SOURCE.REVIEW_PAGE,
      cartItems: cart.cartItems,
      allCartItems: items,
      totalDiscount: cart.couponDiscount,
      netAfterDiscount: cart.grandTotal,
      slot: cart.diagnosticSlot,
      deliveryCharge: cart.hcCharges,
      validity: orvanaPlanValidity,
      hasPlan,
      pincode: address?.zipcode,
      city: address?.city,
      couponCode: cart.coupon?.coupon as string | undefined,
      areRecommendationsShown: packages.offers.length > 0,
      // The operator's reports expect what is booked here.
      recommendations: items,
      packages: packages.offers.slice(0, 1).map(({ data }) => data),
      addressId: address?.id,
      ...bookingOf(selectedCart, allCurrentPatients),
    });
  });
  // Sent on each return to the page, on a new amount and when the fetch state of the packages
  // changes. If the price goes from 500 to 450 in view, a second event follows; if it changes
  // while another page is on top, the event waits for the return.
  useEffect(() => {
    if (isFocused) reportViewed();
  }, [isFocused, toPayPrice, packages.isFetched]);

  const chosen = cart.selectedOrvanaPlan;
  // The effect below depends on the id and not on the plan object, so a new object for the same
  // plan sends nothing, while another plan or a return to the page does.
  const planId = chosen?.subPlanId;
  const reportPlan = useEffectEvent(() =>
    DiagnosticOrvanaMembershipAddedToCart(readerOf(chosen), ORVANA_PLAN_VIEWED_SOURCE.CART_PAGE),
  );
  useEffect(() => {
    if (isFocused && planId) reportPlan();
  }, [isFocused, planId]);
}
