import { getCartValueForPatient, memberDiscountOn } from '@/helpers/labTests/prices';
import { calculateCashbackTotal } from '@/helpers/labTests/savings';
import { countOf } from '@/helpers/text';
import type { DiagnosticsCart } from '@/providers/DiagnosticsCart';
import { textToShowForNonOrvana } from '../../plans/model';

/** Two digits at least. */
export const itemCountText = (count: number) => String(count).padStart(2, '0');

export const recommendationText = (count: number) => `+ ${countOf(count, 'more Recommendation')}`;

type Cart = Pick<DiagnosticsCart, 'cartItems' | 'patientCartItems' | 'isOrvanaAddedToCart'>;

/** The tests in the cart, once for each patient who gets them; before patients are chosen, each once. */
const testsOf = ({ cartItems, patientCartItems }: Cart) =>
  cartItems
    .filter(({ isSelected }) => isSelected)
    .flatMap((item) => {
      const isIt = (other: (typeof cartItems)[number]) =>
        Number(other.id) === Number(item.id) && other.isSelected;
      const takers = patientCartItems.filter((cart) => cart.cartItems.some(isIt));
      return takers.length ? takers.map(() => item) : [item];
    });

/** The savings on this order that the list of plans names. */
export function savingsOnOrder(cart: Cart) {
  const { isOrvanaAddedToCart: isAdded } = cart;
  const tests = testsOf(cart);
  const orvanaSaving = memberDiscountOn(tests);
  const totalOrvanaCashback = calculateCashbackTotal(tests);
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
    effectivePrice: getCartValueForPatient(tests, true),
  };
}
