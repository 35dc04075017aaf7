import { getPackageIds } from '@/helpers/coupons';
import { planUnderCoupon, type CouponResult, type CouponTest } from './lines';
import { getAllPatientCartItems } from './patients';
import { chargedPrice } from './prices';
import type { DiagnosticsCartItem, DiagnosticsPatientCartItem, Maybe } from './types';

/** What a coupon is checked against: a test for two patients stands there twice. */
export const createDiagnosticValidateCouponLineItems = (
  carts: readonly DiagnosticsPatientCartItem[],
  isMember: boolean,
  earlier?: Maybe<readonly CouponTest[]>,
) =>
  getAllPatientCartItems(carts).getAllPatientCartArray.map((item) => {
    const isOnMrp = earlier?.some(({ testId, onMrp }) => onMrp && Number(testId) === Number(item.id));
    const isUnplanned = isOnMrp && item.groupPlan === 'SPECIALDISCOUNTS';
    return {
      testId: Number(item.id),
      categoryId: '',
      mrp: item.price ?? 0,
      specialPrice: chargedPrice(isUnplanned ? { ...item, groupPlan: 'ALL' } : item, isMember),
      quantity: item.mou ?? 1,
      type: (item.inclusions?.length ?? 0) > 1 ? 'package' : 'test',
    };
  });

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

/** The lists of the lab-test cart, with what writes them. */
type Cart = {
  cartItems: readonly DiagnosticsCartItem[];
  patientCartItems: readonly DiagnosticsPatientCartItem[];
  setCartItems: (items: DiagnosticsCartItem[]) => void;
  setPatientCartItems: (carts: DiagnosticsPatientCartItem[]) => void;
};

/** Puts new versions of items into both lists of the cart. */
export function updatePatientCartItemsWithCoupon(changed: readonly DiagnosticsCartItem[], cart: Cart) {
  const byId = new Map(changed.map((item) => [String(item.id), item]));
  // Each patient keeps the own choice of what to book.
  const renewed = (item: DiagnosticsCartItem) => ({
    ...item,
    ...byId.get(String(item.id)),
    isSelected: item.isSelected,
  });
  cart.setPatientCartItems(
    cart.patientCartItems.map(({ patientId, cartItems }) => ({
      patientId,
      cartItems: cartItems.map((item) => (item.isSelected ? renewed(item) : item)),
    })),
  );
  cart.setCartItems(cart.cartItems.map(renewed));
}

/** A coupon can end the plan of an item, and with it the price. Writes nothing when all plans stay. */
export function reCalculatePatientLineItemsOnCoupon(coupon: CouponResult, isMember: boolean, cart: Cart) {
  const changed = cart.cartItems
    .map((item) => ({ ...item, groupPlan: planUnderCoupon(item, isMember, coupon) }))
    .filter(({ groupPlan }, at) => groupPlan !== (cart.cartItems[at]?.groupPlan ?? 'ALL'));
  if (changed.length) updatePatientCartItemsWithCoupon(changed, cart);
}
