import type { ComponentProps } from 'react';
import { calculateDiagnosticCartItems } from '@/helpers/labTests/patients';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { DiagnosticCartBottomBar } from '../cart/bar/DiagnosticCartBottomBar';
import { useMembershipNudge } from '../home/useMembershipNudge';

type ListingCartBarProps = Omit<
  ComponentProps<typeof DiagnosticCartBottomBar>,
  'isCartAvailable' | 'showCityLevelNudgeMsg' | 'getCityConfigDetails'
>;

function useHasCart() {
  const { cartItems, patientCartItems } = useDiagnosticsCart();
  return calculateDiagnosticCartItems(cartItems, patientCartItems).length > 0;
}

type Room = {
  withoutCart: number;
  underCart: number;
  /** Where a word on the membership lies on the cart. */
  underNudge: number;
};

/** Which room a page that lists lab tests leaves free at its end. */
export function useRoomBelow(cityId: number | undefined, room: Room) {
  const nudge = useMembershipNudge(cityId);
  if (!useHasCart()) return room.withoutCart;
  return nudge ? room.underNudge : room.underCart;
}

/** The cart and the ways to order at the foot of a page that lists lab tests. */
export function ListingCartBar(props: ListingCartBarProps) {
  const nudge = useMembershipNudge(props.cityId);
  return (
    <DiagnosticCartBottomBar
      {...props}
      isCartAvailable={useHasCart()}
      showCityLevelNudgeMsg={nudge !== undefined}
      getCityConfigDetails={nudge}
    />
  );
}
