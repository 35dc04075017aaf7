import type { DiagnosticsCart } from '@/providers/DiagnosticsCart';
import { memberDiscountOn } from '@/helpers/labTests/prices';
import { calculateCashbackTotal } from '@/helpers/labTests/savings';
import { textToShowForNonOrvana } from '../../plans/model';

/** Two digits at least. */
export const itemCountText = (count: number) => String(count).padStart(2, '0');

export const recommendationText = (count: number) =>
  `+ ${count} more ${count === 1 ? 'Recommendation' : 'Recommendations'}`;

type Cart = Pick<
  DiagnosticsCart,
  'cartItems' | 'isOrvanaAddedToCart' | 'cartSummaryGrandTotal' | 'cartSummaryOrvanaGrandTotal'
>;

/** What the list of plans says of the cart. It counts each test once, so that it holds before patients are chosen. */
export function savingsOnOrder(cart: Cart) {
  const { isOrvanaAddedToCart: isAdded } = cart;
  const orvanaSaving = memberDiscountOn(cart.cartItems.filter(({ isSelected }) => isSelected));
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
    effectivePrice: isAdded ? cart.cartSummaryGrandTotal : cart.cartSummaryOrvanaGrandTotal,
  };
}
