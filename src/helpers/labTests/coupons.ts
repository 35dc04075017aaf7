import { maxBy } from 'es-toolkit/array/maxBy';
import type { Maybe } from '@/common/maybe';
import { getPackageIds } from '@/helpers/coupons';
import { planUnderCoupon, type CouponResult } from './lines';
import { getAllPatientCartItems } from './patients';
import { chargedPrice } from './prices';
import { calculatePackageDiscounts } from './savings';
import type { DiagnosticsCartItem, DiagnosticsPatientCartItem } from './types';

/** What a coupon is checked against: a test for two patients stands there twice. */
export const createDiagnosticValidateCouponLineItems = (
  carts: readonly DiagnosticsPatientCartItem[],
  isMember: boolean,
) =>
  getAllPatientCartItems(carts).getAllPatientCartArray.map((item) => ({
    testId: Number(item.id),
    categoryId: '',
    mrp: item.price ?? 0,
    specialPrice: chargedPrice(item, isMember),
    quantity: item.mou ?? 1,
    type: (item.inclusions?.length ?? 0) > 1 ? 'package' : 'test',
  }));

type Membership = {
  /** A plan that is bought in the same cart. */
  isPlanInCart: boolean;
  isMember: boolean;
  status?: Maybe<string>;
  planId?: Maybe<string>;
};

/** The plans that a coupon may depend on. */
export function createPackageIdForDiagnosticCoupons(
  subscriptions: Parameters<typeof getPackageIds>[0],
  { isPlanInCart, isMember, status, planId }: Membership,
) {
  const ids = getPackageIds(subscriptions);
  const isRunning = isMember && status === 'active';
  return isPlanInCart || isRunning ? [...new Set([...ids, `VELORA:${planId ?? ''}`])] : ids;
}

/** Without a coupon an item has the plan that takes most off its price. Coupons only move items to "ALL". */
function ownPlanOf(item: DiagnosticsCartItem) {
  if (item.groupPlan && item.groupPlan !== 'ALL') return item.groupPlan;
  const plans = [
    { plan: 'SPECIALDISCOUNTS', mrp: item.discountPrice, price: item.discountSpecialPrice },
    { plan: 'ORVANA', mrp: item.orvanaPrice, price: item.orvanaSpecialPrice },
    { plan: 'ALL', mrp: item.price, price: item.specialPrice || item.price },
  ].filter(({ price }) => price);
  const percentOff = ({ mrp = 0, price = 0 }) => calculatePackageDiscounts(item.packageMrp, mrp, price);
  const best = maxBy(plans, percentOff);
  const forAll = plans.find(({ plan }) => plan === 'ALL');
  // The same choice as in `cartPricesOf`.
  const isTie = best?.plan === 'SPECIALDISCOUNTS' && forAll && percentOff(forAll) === percentOff(best);
  return isTie ? 'ALL' : (best?.plan ?? 'ALL');
}

/** The item at the price that it has with a coupon; without one, at its own. */
export function planned<Item extends DiagnosticsCartItem>(
  item: Item,
  isMember: boolean,
  coupon?: Maybe<CouponResult>,
): Item {
  const own = { ...item, groupPlan: ownPlanOf(item) };
  const groupPlan = coupon ? planUnderCoupon(own, isMember, coupon) : own.groupPlan;
  return groupPlan === (item.groupPlan ?? 'ALL') ? item : { ...own, groupPlan };
}

type CartSetters = {
  setCartItems: (change: (items: DiagnosticsCartItem[]) => DiagnosticsCartItem[]) => void;
};

/** A coupon can end the plan of an item, and with it the price. Once it is gone each has its own plan again. */
export function reCalculatePatientLineItemsOnCoupon(
  coupon: Maybe<CouponResult>,
  isMember: boolean,
  cart: CartSetters,
) {
  cart.setCartItems((items) => items.map((item) => planned(item, isMember, coupon)));
}
