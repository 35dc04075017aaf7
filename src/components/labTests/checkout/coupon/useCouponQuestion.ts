/*
 * Gathers from the cart, the user's data and the store what a coupon is judged for. The result is
 * also what keyOf turns into text, so a change in the plans, pin code or prices makes an applied
 * coupon count as not yet judged.
 */
import { useSelector } from 'react-redux';
import { createPackageIdForDiagnosticCoupons } from '@/helpers/labTests/coupons';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { holdsMembership, selectDefaultPlan } from '@/store/orvanaMembership/slice';
import type { ItemGroup } from '../review/types';
import type { CouponQuestion } from './judge';

/** The plans of the user on which coupons depend, the one in the cart among them. */
export function usePackageIds() {
  const cart = useDiagnosticsCart();
  const { activeUserSubscriptions, orvanaStatus, orvanaPlanId } = useAppCommonData();
  const isMember = useSelector(holdsMembership);
  // A selected plan without a subPlanId does not count; the default one of the plans then stands
  // in.
  const chosen = cart.selectedOrvanaPlan?.subPlanId ? cart.selectedOrvanaPlan : undefined;
  const inCart = chosen ?? selectDefaultPlan(cart.orvanaMembershipPlans);
  return createPackageIdForDiagnosticCoupons(activeUserSubscriptions, {
    isPlanInCart: cart.isOrvanaAddedToCart,
    isMember,
    status: orvanaStatus,
    planId: cart.isOrvanaAddedToCart ? (inCart?.subPlanId as string | undefined) : orvanaPlanId,
  });
}

export function useCouponQuestion(
  groups: readonly ItemGroup[],
  pincode: string | number | null | undefined,
): CouponQuestion {
  const cart = useDiagnosticsCart();
  const packageIds = usePackageIds();
  // Number() gives one form to a pin code, so 500034 and "500034" make the same key; a missing one
  // becomes empty text.
  return {
    groups,
    isMember: cart.paysMemberPrices,
    mobile: useCurrentPatient()?.mobileNumber ?? '',
    pinCode: pincode ? String(Number(pincode)) : '',
    packageIds,
  };
}
