/*
 * Turns the state of the cart into the texts and sums of the cart bar and of the list of plans.
 * The savings come from the cart and from the cashback on its items, while the effective price is
 * worked out here at member prices.
 */
import { getCartValueForPatient } from '@/helpers/labTests/prices';
import { calculateCashbackTotal } from '@/helpers/labTests/savings';
import { countOf } from '@/helpers/text';
import type { DiagnosticsCart } from '@/providers/DiagnosticsCart';
import { textToShowForNonOrvana } from '../../plans/model';

/** Two digits at least. */
export const itemCountText = (count: number) => String(count).padStart(2, '0');

export const recommendationText = (count: number) => `+ ${countOf(count, 'more Recommendation')}`;

type Cart = Pick<
  DiagnosticsCart,
  | 'cartItems'
  | 'patientCartItems'
  | 'modifiedPatientCart'
  | 'isOrvanaAddedToCart'
  | 'orvanaSaving'
  | 'orvanaGrandTotal'
>;

/** What the order costs a member. A test counts once for each patient, and once while it is for nobody yet. */
function priceForMembers({ cartItems, patientCartItems, modifiedPatientCart, orvanaGrandTotal }: Cart) {
  // Once the modified cart has an entry it replaces the patients' carts altogether; the two are
  // not merged.
  const carts = modifiedPatientCart.length ? modifiedPatientCart : patientCartItems;
  // Ids are compared as numbers, so '101' and 101 are the same test.
  const given = new Set(carts.flatMap((cart) => cart.cartItems.map(({ id }) => Number(id))));
  // Items that a patient already has are left out, or they would count twice beside the grand
  // total. Items that are not selected cost nothing.
  const others = cartItems.filter(({ id, isSelected }) => isSelected && !given.has(Number(id)));
  return orvanaGrandTotal + getCartValueForPatient(others, true);
}

/** The savings on this order that the list of plans names. */
export function savingsOnOrder(cart: Cart) {
  // Whether the plan is in the cart decides the tense of the fallback words: 'You saved' with it,
  // 'You can save' without.
  const { isOrvanaAddedToCart: isAdded, orvanaSaving } = cart;
  const totalOrvanaCashback = calculateCashbackTotal(cart.cartItems);
  const texts = textToShowForNonOrvana(orvanaSaving, totalOrvanaCashback);
  return {
    orvanaSaving,
    totalOrvanaCashback,
    upperLeftText: texts.firstLineLeftText || (isAdded ? 'You' : 'You can'),
    upperMiddleText: texts.firstLineMiddleText || (isAdded ? 'saved' : 'save'),
    upperRightText: texts.firstLineRightText || (isAdded ? 'on this order with Orvana!' : 'on this order.'),
    secondLineLeftText: texts.secondLineLeftText,
    secondLineRightText: texts.secondLineRightText,
    effectivePriceText: isAdded ? 'Your effective price is' : 'Effective price would be',
    effectivePrice: priceForMembers(cart),
  };
}
