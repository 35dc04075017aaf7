/*
 * Turns what happens to coupons into analytics events that share one description of the patient,
 * city and cart. The values are those of the render in which the hook ran, so a caller passes in
 * what the cart may not hold yet, such as the discount of a coupon just accepted.
 */
import type { CouponCategory } from '@/api/coupons';
import {
  DIAGNOSTIC_COUPON_ACTION_VALUES as Action,
  DIAGNOSTIC_COUPON_SOURCE as Source,
  DIAGNOSTIC_COUPON_STATUS as Status,
} from '@/config/tables/labTestWords';
import { DiagnosticCouponAction } from '@/helpers/analytics/labTests/checkout';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';

type Attempt = { code: string; isTyped: boolean; description: string };

/** Reports what the user does with coupons for lab tests. */
export function useCouponEvents() {
  const cart = useDiagnosticsCart();
  const patient = useCurrentPatient();
  const { diagnosticServiceabilityData: city } = useAppCommonData();
  const about = {
    patient,
    isMember: cart.isDiagnosticOrvanaSubscription,
    city: city?.city || 'NA',
    cartItems: cart.cartItems,
    cartValue: cart.cartTotal,
    patientCount: cart.patientCartItems.length,
  };
  const cartIds = JSON.stringify(cart.cartItems.map(({ id }) => id));
  // Accepted and refused attempts differ only in their status and in carrying a discount or a
  // message.
  const applied = ({ code, isTyped, description }: Attempt) => ({
    ...about,
    action: Action.APPLIED,
    source: isTyped ? Source.MANUAL : Source.LIST,
    description,
    appliedItems: cartIds,
    code,
  });

  return {
    // The code is JSON within JSON: each category becomes the text of its own list of codes, and a
    // category without coupons becomes "[]".
    listViewed: (categories: readonly CouponCategory[]) =>
      DiagnosticCouponAction({
        ...about,
        action: Action.VIEWED,
        source: Source.CARTPAGE,
        status: Status.SUCCESS,
        discount: 'NA',
        appliedItems: 'NA',
        code: JSON.stringify(
          categories.map(({ couponDescList }) =>
            JSON.stringify((couponDescList ?? []).map(({ coupon }) => coupon)),
          ),
        ),
      }),
    accepted: (attempt: Attempt, discount: number) =>
      DiagnosticCouponAction({ ...applied(attempt), status: Status.SUCCESS, discount }),
    refused: (attempt: Attempt, message: string) =>
      DiagnosticCouponAction({ ...applied(attempt), status: Status.FAILED, message }),
    // The discount and description are read from the cart, so this needs a render in which the
    // coupon is still there; afterwards the discount would be 0. Ids are sent as numbers here,
    // [201], while the other events keep them as they are in the cart, ["201"].
    removed: (code: string) =>
      DiagnosticCouponAction({
        ...about,
        action: Action.REMOVED,
        source: Source.CARTPAGE,
        description: cart.couponAppliedFromList ? cart.couponDescription : '',
        status: Status.SUCCESS,
        discount: cart.couponDiscount,
        appliedItems: JSON.stringify(cart.cartItems.map(({ id }) => Number(id))),
        code,
      }),
  };
}
