import type { UIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { allowedFor, itemsForNew } from '@/helpers/labTests/itemRules';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import type { Patient } from '@/providers/appCommonValues';
import type { DiagnosticsCart } from '@/providers/DiagnosticsCart';
import { ownOf } from '@/providers/diagnosticsCartSideBooking';

type Alerts = Pick<UIElements, 'showVelAlert' | 'hideVelAlert'>;
type Booking = { cartItems: readonly DiagnosticsCartItem[]; patientIds: readonly string[] };

/** Lets a booking take the place of the user's cart: after a question, where anything would be lost. */
export function replaceCart(
  cart: DiagnosticsCart,
  booking: Booking,
  { showVelAlert, hideVelAlert }: Alerts,
  answers: { replace: () => void; keep?: () => void },
) {
  const { cartItems, patientCartItems } = ownOf(cart);
  const isKept =
    cartItems.every((item) => booking.cartItems.some(({ id }) => Number(id) === Number(item.id))) &&
    patientCartItems.every(({ patientId }) => booking.patientIds.includes(patientId));
  if (isKept) return answers.replace();
  const answer = (does?: () => void) => () => {
    hideVelAlert();
    does?.();
  };
  return showVelAlert({
    title: common.hiWithSmiley,
    description: `Your cart already holds: ${cartItems.map(({ name }) => name).join(', ')}. Would you like to book the new tests in place of these?`,
    untilAnswered: true,
    CTAs: [
      { text: 'KEEP MY CART', type: 'white-button', onPress: answer(answers.keep) },
      { text: 'REPLACE', type: 'orange-button', onPress: answer(answers.replace) },
    ],
  });
}

/**
 * Books tests for a patient, and goes on with those that have come into the cart. Tells whether any of them are for
 * the patient: else the cart stays.
 */
export function startBooking(
  cart: DiagnosticsCart,
  offered: DiagnosticsCartItem[],
  patient: Patient | undefined,
  alerts: Alerts,
  goOn: (cartItems: DiagnosticsCartItem[]) => void,
) {
  const cartItems = allowedFor(patient, offered);
  const ownItems = itemsForNew(patient, cartItems);
  if (!ownItems.some(({ isSelected }) => isSelected)) return false;
  replaceCart(cart, { cartItems, patientIds: patient ? [patient.id] : [] }, alerts, {
    replace() {
      cart.emptyCart();
      cart.setCartItems(cartItems);
      cart.setPatientCartItems(patient ? [{ patientId: patient.id, cartItems: ownItems }] : []);
      goOn(cartItems);
    },
  });
  return true;
}
