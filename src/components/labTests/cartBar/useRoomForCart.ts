/*
 * Adds up the heights of the cart bar, the membership nudge and a gap, so that the end of a page
 * can be scrolled clear of them.
 */
import {
  GO_TO_CART_HEIGHT,
  GO_TO_CART_HEIGHT_ORVANA_PLAN_ADDED,
  NON_ORVANA_NUDGE_HEIGHT,
} from '@/config/tables/layout';
import type { ItemId } from '@/helpers/labTests/types';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useMembershipNudge } from '../home/useMembershipNudge';

const GAP = 20;

/** What a page leaves free at its end, where the cart lies over it. */
export function useRoomForCart(cityId: ItemId | undefined) {
  const { cartItems, isOrvanaAddedToCart } = useDiagnosticsCart();
  const nudge = useMembershipNudge(cityId);
  // Stands after the hooks, which must run on every render, even for an empty cart.
  if (!cartItems.length) return 0;
  // Once the membership is in the cart the nudge takes no room, but the bar uses its other height.
  const nudgeHeight = nudge && !isOrvanaAddedToCart ? NON_ORVANA_NUDGE_HEIGHT : 0;
  const barHeight = isOrvanaAddedToCart ? GO_TO_CART_HEIGHT_ORVANA_PLAN_ADDED : GO_TO_CART_HEIGHT;
  return barHeight + nudgeHeight + GAP;
}
