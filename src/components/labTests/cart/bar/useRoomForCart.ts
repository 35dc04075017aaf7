import { GO_TO_CART_HEIGHT } from '@/config/tables/layout';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';

/** The button to order by telephone, above the cart. */
const CALL_ROOM = 70;

/** What a page leaves free at its end, where the cart and the ways to order lie over it. */
export const useRoomForCart = () =>
  CALL_ROOM + (useDiagnosticsCart().cartItems.length ? GO_TO_CART_HEIGHT : 0);
