import { chargedPrice, referenceMrp } from '@/helpers/labTests/prices';
import { twoDecimals } from '@/helpers/money';
import type { DiagnosticsCartItem, DiagnosticsCartValues } from './diagnosticsCartValues';

const isSelected = (item: DiagnosticsCartItem) => Boolean(item.isSelected);
const isMemberPriced = (item: DiagnosticsCartItem) =>
  item.groupPlan === 'ORVANA' && Boolean(item.orvanaSpecialPrice);
const isSpecial = (item: DiagnosticsCartItem) => item.groupPlan === 'SPECIALDISCOUNTS';

const listPrice = (item: DiagnosticsCartItem) => item.price ?? item.orvanaPrice ?? 0;
const undiscounted = (item: DiagnosticsCartItem) => referenceMrp(item.packageMrp, listPrice(item));
const saving = (item: DiagnosticsCartItem) => undiscounted(item) - chargedPrice(item, false);

/** Of a member's saving the part below the list price is `orvanaSaving`; this is the rest, which packages have. */
const savingOfMembers = (item: DiagnosticsCartItem) =>
  isMemberPriced(item) ? undiscounted(item) - listPrice(item) : saving(item);

function sum(items: DiagnosticsCartItem[], amount: (item: DiagnosticsCartItem) => number) {
  return twoDecimals(items.reduce((total, item) => total + amount(item), 0));
}

/**
 * What the items cost. Each counts with the price that the order will name for it, and the savings are what
 * lies between that and the undiscounted price: so they always add up to what the user is asked to pay.
 */
function sumsOf(items: DiagnosticsCartItem[], isMember: boolean) {
  const special = items.filter(isSpecial);
  const others = items.filter((item) => !isSpecial(item));
  const discountSaving = sum(special, saving);
  const normalSaving = sum(others, saving);
  const normalSavingWithOrvana = sum(others, savingOfMembers);
  const temporaryNormalSaving = sum(
    others.filter(({ groupPlan }) => groupPlan === 'ALL'),
    saving,
  );
  return {
    undiscounted: sum(items, undiscounted),
    discountSaving,
    normalSaving,
    normalSavingWithOrvana,
    temporaryNormalSaving,
    orvanaSaving: sum(items.filter(isMemberPriced), (item) => listPrice(item) - chargedPrice(item, true)),
    cartSaving: twoDecimals(discountSaving + (isMember ? normalSavingWithOrvana : normalSaving)),
    temporaryCartSaving: twoDecimals(discountSaving + temporaryNormalSaving),
    due: sum(items, (item) => chargedPrice(item, isMember)),
    dueOfMembers: sum(items, (item) => chargedPrice(item, true)),
  };
}

function activeCarts(cart: DiagnosticsCartValues) {
  if (cart.modifiedPatientCart.length) return cart.modifiedPatientCart;
  return cart.resamplePatientCart.length ? cart.resamplePatientCart : cart.patientCartItems;
}

const chosenIn = (cart: DiagnosticsCartValues) =>
  activeCarts(cart).flatMap(({ cartItems }) => (cartItems ?? []).filter(isSelected));
export const cartTotalOf = (cart: DiagnosticsCartValues) => sum(chosenIn(cart), listPrice);

/** What the screens show and charge. `cartSummary...` counts a test once, for however many patients it is. */
export function cartTotals(cart: DiagnosticsCartValues) {
  const isMember = cart.isDiagnosticOrvanaSubscription || cart.isOrvanaAddedToCart;
  // The laboratory pays for the second sample.
  const isFree = !cart.modifiedPatientCart.length && cart.resamplePatientCart.length > 0;

  /** A coupon on the list price takes the place of any other plan. */
  const underCoupon = (item: DiagnosticsCartItem) => {
    const line = cart.coupon && cart.couponOnMrp?.find(({ testId }) => Number(testId) === Number(item.id));
    return line?.onMrp ? { ...item, groupPlan: 'ALL' } : item;
  };
  const sums = sumsOf(chosenIn(cart).map(underCoupon), isMember);
  const summary = sumsOf(cart.cartItems.filter(isSelected).map(underCoupon), isMember);

  const cartTotal = cartTotalOf(cart);
  // What the visit costs otherwise stays known: the coupon may go.
  const isVisitFree = Boolean(cart.coupon) && cart.waiveOffCollectionCharges;
  const hcCharges = isVisitFree ? 0 : cart.hcCharges;
  const distanceCharges = isVisitFree ? 0 : cart.distanceCharges;
  const deliveryCharges = cartTotal > 0 && !isFree && !isVisitFree ? cart.modifyHcCharges : 0;
  const toPay = (due: number) =>
    isFree ? 0 : twoDecimals(due + deliveryCharges - cart.couponDiscount + distanceCharges);

  return {
    /** Holds for every price of a lab test, wherever it shows. */
    paysMemberPrices: isMember,
    cartTotal,
    hcCharges,
    distanceCharges,
    deliveryCharges,
    totalPriceExcludingAnyDiscounts: sums.undiscounted,
    discountSaving: sums.discountSaving,
    normalSaving: sums.normalSaving,
    normalSavingWithOrvana: sums.normalSavingWithOrvana,
    temporaryNormalSaving: sums.temporaryNormalSaving,
    temporaryCartSaving: sums.temporaryCartSaving,
    orvanaSaving: isFree ? 0 : sums.orvanaSaving,
    cartSaving: isFree ? sums.undiscounted : sums.cartSaving,
    grandTotal: toPay(sums.due),
    /** What the cart would cost a member. */
    orvanaGrandTotal: toPay(sums.dueOfMembers),

    cartSummaryTotalPriceExcludingAnyDiscounts: summary.undiscounted,
    cartSummaryDiscountSaving: summary.discountSaving,
    cartSummaryNormalSaving: summary.normalSaving,
    cartSummaryTemporaryNormalSaving: summary.temporaryNormalSaving,
    cartSummaryTemporaryCartSaving: summary.temporaryCartSaving,
    cartSummaryOrvanaSaving: summary.orvanaSaving,
    cartSummaryCartSaving: summary.cartSaving,
    cartSummaryGrandTotal: toPay(summary.due),
    cartSummaryOrvanaGrandTotal: toPay(summary.dueOfMembers),
  };
}
