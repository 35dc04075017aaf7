/*
 * Turns the cart and a few facts about its surroundings into what the totals section shows and
 * does, as pure functions without store or hooks. totalLines builds the bill, with couponLine and
 * deliveryLine for the two lines that may turn into buttons. savingsOf reads the same amounts
 * again for the savings summary, so the rules for free and reduced delivery must agree in both.
 * isPrescriptionMissing supplies one of the facts from which nextStep picks the single step that
 * the user takes next.
 */
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { exactHealthCredits, exactRupees, rupees, twoDecimals } from '@/helpers/money';
import { isPrescriptionRequiredForCart } from '@/helpers/pharmacy/shipments';
import type { pharmacyCartSelector } from '@/store/pharmacyCart/slice';

type Cart = ReturnType<typeof pharmacyCartSelector>;
type Amounts = Pick<Cart, 'serverCartAmount' | 'cartCoupon' | 'cartSubscriptionDetails'>;

export type TotalLine = {
  label: string;
  /** Below the label. */
  note?: string;
  /** Struck through, before the value. */
  before?: string;
  value: string;
  isSaving?: boolean;
  /** The line is a button that does this. */
  action?: 'applyCoupon' | 'addAddress';
};

/**
 * A deduction: 12.5 becomes "-₹12.50", marked as a saving.
 */
const off = (amount: number) => ({ value: `-${rupees(amount)}`, isSaving: true });

type Place = {
  isCartScreen: boolean;
  /** The cart goes to one of the saved addresses. */
  hasAddress: boolean;
  isOrvanaCart: boolean;
  healthCreditsUsed: number;
};

/**
 * Returns a list so that the line can be left out by returning none.
 */
function couponLine({ serverCartAmount: amount, cartCoupon }: Amounts, place: Place): TotalLine[] {
  const savings = amount?.couponSavings ?? 0;
  const isApplied = Boolean(cartCoupon?.coupon && cartCoupon.valid);
  const label = pharmacyStrings.couponDiscount;
  // A valid coupon without a direct saving, such as one that pays cashback, still shows as -₹0 on
  // the cart page once there is an address, so that it does not look unapplied.
  if (isApplied && (savings || (place.isCartScreen && place.hasAddress))) return [{ label, ...off(savings) }];
  // From here on there is only the offer to apply a coupon, which needs the cart page and an
  // address.
  if (!place.isCartScreen || !place.hasAddress) return [];
  return [{ label, value: pharmacyStrings.plusApplyCoupon, action: 'applyCoupon' }];
}

function deliveryLine({ serverCartAmount: amount }: Amounts, place: Place): TotalLine {
  const charge = amount?.deliveryCharges ?? 0;
  const standard = amount?.standardDeliveryCharge ?? 0;
  // The usual price, to be struck through where the delivery is free or reduced.
  const before = `₹${standard}`;
  const label = pharmacyStrings.deliveryCharges;
  // Free delivery is kept apart, so that it does not also count as reduced. A charge of 25 against
  // a usual 49 is reduced; 49 against 49 is not.
  const isReduced = !amount?.isDeliveryFree && charge < standard;
  let note: string | undefined;
  if (place.isOrvanaCart && amount?.isDeliveryFree) note = pharmacyStrings.freeForOrvanaMembers;
  else if (place.isOrvanaCart && isReduced) note = pharmacyStrings.subsidizedForOrvanaMessage;

  // Comes before the prices: on the cart page without an address the button takes the place of any
  // charge, even of a free delivery. The review page goes on to the price.
  if (place.isCartScreen && !place.hasAddress)
    return { label, note, value: pharmacyStrings.addAddress, action: 'addAddress' };
  if (amount?.isDeliveryFree) return { label, note, before, value: pharmacyStrings.free, isSaving: true };
  const value = `₹${charge}`;
  return isReduced ? { label, note, before, value, isSaving: true } : { label, value };
}

/** What the cart is made up of, down to the amount to pay. */
export function totalLines(cart: Amounts, place: Place): TotalLine[] {
  const { serverCartAmount: amount, cartSubscriptionDetails: subscription } = cart;
  // The placeholder is plain text in the string, not a template, so it is replaced by hand; an
  // unknown duration leaves it blank.
  const plan = subscription?.orvanaAddedToCart && {
    label: pharmacyStrings.orvanaPlanTotals.replace(
      '${month}',
      String(subscription.planPurchaseDetails?.durationInMonth ?? ''),
    ),
    value: rupees(subscription.planPurchaseDetails?.currentSellingPrice),
  };
  // Falsy when the saving is zero or absent, which drops the line below.
  const discount = amount?.cartSavings && {
    label: pharmacyStrings.discountOnMrp,
    ...off(amount.cartSavings),
  };
  const credits = place.healthCreditsUsed > 0 && {
    label: pharmacyStrings.oneVeloraHealthCredits,
    ...off(place.healthCreditsUsed),
  };
  // The order here is the order on screen. The list price and the delivery are present in every
  // cart; the lines between them only when they apply.
  return [
    { label: pharmacyStrings.cartTotal, value: rupees(amount?.cartTotal) },
    ...(discount ? [discount] : []),
    ...(plan ? [plan] : []),
    ...couponLine(cart, place),
    ...(credits ? [credits] : []),
    deliveryLine(cart, place),
  ];
}

type Share = { label: string; value: string };

/** What the user saves with this order and what it earns them; nothing where they save nothing. */
export function savingsOf(cart: Amounts, isOrvanaCart: boolean, healthCreditsUsed: number) {
  const { serverCartAmount: amount, cartSubscriptionDetails: subscription } = cart;
  const standard = amount?.standardDeliveryCharge ?? 0;
  const isFree = Boolean(amount?.isDeliveryFree);
  const freeDelivery = isFree ? standard : 0;
  // Never below zero, so a charge above the usual one does not eat into the other savings. At most
  // one of this and the free delivery is more than zero, which keeps the delivery from being
  // counted twice.
  const subsidy = isFree ? 0 : Math.max(standard - (amount?.deliveryCharges ?? 0), 0);
  // Membership cashback needs both a member's cart and an applied subscription.
  const hasBenefits = isOrvanaCart && subscription?.subscriptionApplied;
  const ofMembers = (label: string, note: string) => (isOrvanaCart ? `${label} ${note}` : label);

  // Label, amount and unit; without a unit the amount is in rupees. Credits used are added to the
  // rupees one for one in the heading.
  const savings: [string, number, unit?: 'HCs'][] = [
    [pharmacyStrings.discountOnMrp, amount?.cartSavings ?? 0],
    [pharmacyStrings.couponDiscount, amount?.couponSavings ?? 0],
    [ofMembers(pharmacyStrings.freeDelivery, pharmacyStrings.freeForOrvanaMembers), freeDelivery],
    [pharmacyStrings.oneVeloraHealthCredits, healthCreditsUsed, 'HCs'],
    [ofMembers(pharmacyStrings.subsidizedDelivery, pharmacyStrings.forOrvanaMembers), subsidy],
  ];
  const cashbacks: typeof savings = [
    [
      pharmacyStrings.orvanaCashback,
      hasBenefits ? (amount?.orvanaSavings?.membershipCashBack ?? 0) : 0,
      'HCs',
    ],
    [pharmacyStrings.couponCashback, amount?.couponCashBack ?? 0, 'HCs'],
  ];
  const sumOf = (shares: typeof savings) => shares.reduce((sum, [, value]) => sum + value, 0);
  // Drops the shares that are zero and formats the rest: 40 with a unit gives "40 HCs", 12.5
  // without one gives "₹12.5".
  const shown = (shares: typeof savings): Share[] =>
    shares
      .filter(([, value]) => value)
      .map(([label, value, unit]) => ({
        label,
        value: unit ? `${twoDecimals(value)} ${unit}` : `₹${twoDecimals(value)}`,
      }));

  const saved = sumOf(savings);
  // Stops before the cashbacks are looked at, so an order that only earns credits has no summary.
  if (!saved) return undefined;
  const earned = sumOf(cashbacks);
  // With 24 saved and 3 earned the heading reads "You saved ₹24.00 & earned 3.00 HCs".
  const rest = earned ? ` & earned ${exactHealthCredits(earned)}` : ' on this order!';
  return {
    heading: `You saved ${exactRupees(saved)}${rest}`,
    savings: shown(savings),
    cashbacks: shown(cashbacks),
  };
}

/** A medicine on prescription is in the cart, and neither a prescription nor a consultation to get one. */
export const isPrescriptionMissing = (
  cart: Pick<Cart, 'serverCartItems' | 'cartPrescriptionType' | 'consultProfile' | 'prescriptionDetails'>,
) =>
  isPrescriptionRequiredForCart(cart.serverCartItems) &&
  !(cart.cartPrescriptionType === 'CONSULT' && cart.consultProfile?.id) &&
  !cart.prescriptionDetails?.length;

type Facts = {
  hasAddress: boolean;
  hasSavedAddresses: boolean;
  isPrescriptionMissing: boolean;
  /** The review page comes before the payment, and the user has not reached it yet. */
  needsReview: boolean;
  isCoveredByCredits: boolean;
};

type NextStep = 'addPrescription' | 'review' | 'placeOrder' | 'pay' | 'selectAddress' | 'addAddress';

/** What the cart still lacks before it is an order. */
export function nextStep(facts: Facts): NextStep {
  // The order of these checks is the order in which the user is led: address, prescription,
  // review, payment. A missing address hides a missing prescription until it is settled.
  if (!facts.hasAddress) return facts.hasSavedAddresses ? 'selectAddress' : 'addAddress';
  if (facts.isPrescriptionMissing) return 'addPrescription';
  if (facts.needsReview) return 'review';
  // When credits cover the whole amount there is nothing left to pay, so the order is placed
  // directly.
  return facts.isCoveredByCredits ? 'placeOrder' : 'pay';
}
