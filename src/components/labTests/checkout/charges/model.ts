/*
 * Works out the figures and rows of the bill without any React, so that they can be tested as
 * plain functions. sumsOf comes first and turns the cart and the review into totals; chargeRows
 * and savingsOf take those totals and return what the page lists. Whether a coupon has replaced
 * the membership's benefits is decided in one place and governs member prices, cashback and
 * savings alike.
 */
import { diagnosticsCartPage, diagnosticsCoupons, diagnosticsOrvana } from '@/config/strings/labTestCart';
import { getAllPatientCartItems } from '@/helpers/labTests/patients';
import { calculateCashbackTotal } from '@/helpers/labTests/savings';
import { exactRupees, plainRupees, spacedRupees, twoDecimals } from '@/helpers/money';
import type { DiagnosticsCart } from '@/providers/DiagnosticsCart';
import type { Review } from '../review/types';

/**
 * The few fields of the review that the sums depend on; a full Review fits as well.
 */
type Reviewed = Pick<Review, 'mode' | 'order' | 'selectedCart' | 'isModifyCOD' | 'plan'>;

/** A coupon can take the place of the membership's benefits. */
const hasBenefits = ({ coupon, couponOrvanaBenefits }: DiagnosticsCart) => !coupon || couponOrvanaBenefits;

/** Members get cashback on items that they buy at their own price. */
function cashbackTotalOf(cart: DiagnosticsCart, { selectedCart }: Reviewed) {
  if (!hasBenefits(cart)) return 0;
  const items = getAllPatientCartItems(selectedCart).getAllPatientCartArray;
  // Items that the coupon prices on the MRP earn no cashback. The ids are compared as numbers, so
  // that "201" and 201 match. Without a list the result is undefined, and the item stays in.
  const isOnMrp = (id: string | number) =>
    cart.couponOnMrp?.some(({ testId }) => Number(testId) === Number(id));
  return calculateCashbackTotal(items.filter(({ id }) => !isOnMrp(id)));
}

/**
 * The cart's totals don't contain the plan's price, so it is added here: to the amount to pay if
 * the plan is in the cart, and to the effective price in any case.
 */
export function sumsOf(cart: DiagnosticsCart, review: Reviewed) {
  const { paysMemberPrices: isMember, isOrvanaAddedToCart: hasPlan } = cart;
  // A missing plan or an unreadable price becomes 0, so that the sums never turn into NaN.
  const planPrice = Number(review.plan?.currentSellingPrice) || 0;
  return {
    isMember,
    planPrice,
    toPayPrice: twoDecimals(cart.grandTotal + (hasPlan ? planPrice : 0)),
    /** What somebody who is no member would pay as one. */
    effectivePrice: twoDecimals(cart.orvanaGrandTotal + planPrice),
    cashbackTotal: cashbackTotalOf(cart, review),
    areMemberPricesShown: isMember && hasBenefits(cart),
  };
}

type Sums = ReturnType<typeof sumsOf>;

/**
 * The value is finished text, not a number, and its leading "-" is what the page colours by.
 */
export type ChargeRow = { label: string; value: string; isOfMembers?: boolean };

const discount = (amount: number) => `- ${exactRupees(amount)}`;

/** An order that is being changed has its visit, so that nothing comes to it. */
function collectionRow(cart: DiagnosticsCart, { mode, order }: Reviewed): ChargeRow[] {
  const label = diagnosticsCartPage.homeCollectionText;
  // A new order shows the charge even when it is 0. A changed one shows ₹0.00 if it was charged
  // before, and otherwise has no row.
  if (mode === 'new') return [{ label, value: exactRupees(cart.hcCharges) }];
  return order?.collectionCharges ? [{ label, value: exactRupees(0) }] : [];
}

/** How the amount to pay comes about. */
export function chargeRows(cart: DiagnosticsCart, review: Reviewed, sums: Sums): ChargeRow[] {
  const { distanceCharges, cartSaving, orvanaSaving } = cart;
  // A second sample isn't billed, so there is nothing to explain.
  if (review.mode === 'resample') return [];
  // The order here is the order on the page. Rows that don't apply become false and are dropped at
  // the end, but the coupon row of a new order stays even at "- ₹0.00".
  const rows: (ChargeRow | false)[] = [
    { label: diagnosticsCoupons.totalMrp, value: exactRupees(cart.totalPriceExcludingAnyDiscounts) },
    cartSaving > 0 && { label: diagnosticsCoupons.discountOnMrp, value: discount(cartSaving) },
    sums.areMemberPricesShown &&
      orvanaSaving > 0 && {
        label: 'Discount',
        value: `- ${spacedRupees(orvanaSaving)}`,
        isOfMembers: true,
      },
    review.mode === 'new' && {
      label: diagnosticsCoupons.couponDiscount,
      value: discount(cart.couponDiscount),
    },
    distanceCharges > 0 && { label: diagnosticsCartPage.paidSlotText, value: exactRupees(distanceCharges) },
    ...collectionRow(cart, review),
    cart.isOrvanaAddedToCart &&
      sums.planPrice > 0 && { label: diagnosticsOrvana.orvanaMembership, value: exactRupees(sums.planPrice) },
  ];
  return rows.filter((row) => row !== false);
}

export type SavingKind = 'coupon' | 'membership' | 'cart' | 'cashback';
type Saving = { kind: SavingKind; label: string; amount: number };

/** What the user is told to have saved; nothing where there is nothing to tell. */
export function savingsOf(cart: DiagnosticsCart, review: Reviewed, { isMember, cashbackTotal }: Sums) {
  const { isDiagnosticOrvanaSubscription: isSubscriber, cartSaving, orvanaSaving, couponDiscount } = cart;
  // Decides whether there is anything to tell, unlike saved below, which is the amount told. The
  // member discount counts here for subscribers; with a plan just added, it takes a cart saving or
  // cashback to open the banner. A coupon discount alone doesn't.
  const shown = cartSaving + (isSubscriber ? orvanaSaving : 0);
  const cashback = isMember ? cashbackTotal : 0;
  // The laboratory pays for a second sample.
  const isFree = review.mode === 'resample';
  if (isFree || !hasBenefits(cart) || (shown <= 0 && cashback <= 0)) return undefined;

  const saved = twoDecimals(cartSaving + couponDiscount + (isMember ? orvanaSaving : 0));
  // The membership has a row of its own when the plan is bought with this order and the change
  // isn't paid in cash. A subscriber's member discount goes into the headline without such a row.
  const isPlanTold = cart.isOrvanaAddedToCart && !review.isModifyCOD;
  const rows: Saving[] = [
    { kind: 'coupon', label: diagnosticsCartPage.couponSavings.trim(), amount: couponDiscount },
    {
      kind: 'membership',
      label: diagnosticsCartPage.orvanaMembershipSavings,
      amount: isPlanTold ? orvanaSaving : 0,
    },
    { kind: 'cart', label: diagnosticsCartPage.cartSavings, amount: cartSaving },
    { kind: 'cashback', label: 'Orvana Cashback', amount: cashback },
  ];
  // Amounts of 0 are dropped here, so the banner can draw what it gets.
  return { headline: headlineOf(saved, cashback), rows: rows.filter(({ amount }) => amount > 0) };
}

/**
 * With 800 saved and 170 back it says "You saved ₹800 and earned 170 HC."; with neither the text
 * is empty, and the banner leaves the headline out.
 */
function headlineOf(saved: number, cashback: number) {
  if (saved > 0 && cashback > 0)
    return `You saved ${plainRupees(saved)} and earned ${cashback.toFixed(0)} HC.`;
  if (saved > 0) return `You saved ${plainRupees(saved)}`;
  return cashback > 0 ? `You earned ${plainRupees(cashback)} HC.` : '';
}
