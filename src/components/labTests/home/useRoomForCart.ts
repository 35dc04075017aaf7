import {
  GO_TO_CART_HEIGHT,
  GO_TO_CART_HEIGHT_ORVANA_PLAN_ADDED,
  NON_ORVANA_NUDGE_HEIGHT,
} from '@/config/tables/layout';
import type { ItemId } from '@/helpers/labTests/types';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useMembershipNudge } from './useMembershipNudge';

/** The button to order by telephone, above the cart. */
const CALL_ROOM = 70;

/** What the lab-test home leaves free at its end, where the cart and the ways to order lie over it. */
export function useRoomForCart(cityId: ItemId | undefined) {
  const { cartItems, isOrvanaAddedToCart } = useDiagnosticsCart();
  const nudge = useMembershipNudge(cityId);
  if (!cartItems.length) return CALL_ROOM;
  const nudgeHeight = nudge && !isOrvanaAddedToCart ? NON_ORVANA_NUDGE_HEIGHT : 0;
  const barHeight = isOrvanaAddedToCart ? GO_TO_CART_HEIGHT_ORVANA_PLAN_ADDED : GO_TO_CART_HEIGHT;
  return barHeight + nudgeHeight + CALL_ROOM;
}
