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

/** What such a page leaves free at its end: by itself, under the cart, and where the membership lies on that. */
export function useRoomBelow(cityId: number | undefined, [alone, inCart, withNudge]: readonly number[]) {
  const nudge = useMembershipNudge(cityId);
  if (!useHasCart()) return alone;
  return nudge ? withNudge : inCart;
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
