/*
 * Joins the hooks of the page in the order in which they need each other: the review first, then
 * the visit, whose report details go back into the review, then the amounts, the placing of the
 * order, the package offers and the events. It also owns the common loader and the question about
 * a paid slot. What it returns is all that the page draws or calls.
 */
import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { usePackageOffers } from '../../cart/packageOffers/usePackageOffers';
import { useReviewAmounts } from '../charges/useReviewAmounts';
import { usePlacing } from '../placing/usePlacing';
import { useReviewEvents } from './events';
import { cartsOf } from './model';
import type { ReviewOrderParams } from './types';
import { useReview } from './useReview';
import { useVisit } from './useVisit';

export function useReviewOrder() {
  const navigation = useNavigation<Navigation>();
  const { showPaidPopUp } = (useRoute().params ?? {}) as ReviewOrderParams;
  const isFocused = useIsFocused();
  const { setLoading } = useUIElements();
  const cart = useDiagnosticsCart();
  const { review: given, isPaymentReady } = useReview();
  const visit = useVisit(given);
  // The parameter only sets the first value, so once the user has agreed, later renders don't ask
  // again.
  const [isPaidSlotAsked, setIsPaidSlotAsked] = useState(Boolean(showPaidPopUp));

  const { reportGenItems } = visit.reports;
  // Freshly loaded report details replace those from the route; while the list is empty, the
  // route's stay. This has to come before the amounts and the placing, which both take the merged
  // review.
  const review = {
    ...given,
    reportGenDetails: reportGenItems.length ? reportGenItems : given.reportGenDetails,
  };
  const { mode, selectedCart } = review;
  const amounts = useReviewAmounts(review);
  const { isPlacing, placeOrder } = usePlacing(review, amounts);
  const { toPayPrice, areMemberPricesShown } = amounts;
  const packages = usePackageOffers({
    isOffered: mode === 'new',
    pincode: review.address?.zipcode,
    toPayPrice,
  });
  useReviewEvents(review, toPayPrice, packages);

  // The common loader is a plain flag, so one place shows it for all loads of the page.
  const isWaiting = visit.isLoading || packages.isLoading || amounts.isChecking || isPlacing;
  // Left out until payment is ready, since the page shows its own spinner then, and while another
  // page is in focus, which may need the same flag.
  const isLoading = isFocused && isPaymentReady && isWaiting;
  useEffect(() => {
    if (!isLoading) return undefined;
    setLoading(true);
    // Runs when the wait ends, the focus goes or the page unmounts, so the loader isn't left on.
    return () => setLoading(false);
  }, [isLoading, setLoading]);

  // `itemCount` counts different tests, not bookings: test 7 for two patients and test 9 for one
  // give 2. After a failed check `askAgain` takes the place of `placeOrder`, so the same button
  // repeats the check first.
  return {
    review,
    visit,
    packages,
    isPaymentReady,
    toPayPrice,
    areMemberPricesShown,
    slot: mode === 'modify' ? undefined : cart.diagnosticSlot,
    hasPatients: cartsOf(mode, cart).length > 0,
    itemCount: new Set(selectedCart.flatMap(({ cartItems }) => cartItems.map(({ id }) => Number(id)))).size,
    canPay: visit.canBook && !amounts.isChecking && !isPlacing,
    placeOrder: visit.askAgain ?? placeOrder,
    isPaidSlotAsked,
    agreeToPaidSlot: () => setIsPaidSlotAsked(false),
    openChange() {
      // Gives the ids to leave out of the cart that the next page starts from. They are compared
      // as numbers, so the cart's ids are converted first.
      const gone = packages.forget();
      navigation.navigate(AppRoutes.ModifyPatientTest, {
        initialCartMapping: cartsOf(mode, cart).map(({ patientId, cartItems }) => ({
          patientId,
          cartItems: cartItems.filter(({ id }) => !gone.includes(Number(id))),
        })),
        initialGrandTotal: cart.grandTotal,
        selectedAddress: review.address,
        reportGenDetails: review.reportGenDetails,
        isModifyFlow: mode === 'modify',
      });
    },
  };
}

export type ReviewOrderPage = ReturnType<typeof useReviewOrder>;
