import type { ComponentProps } from 'react';
import { calculateDiagnosticCartItems } from '@/helpers/labTests/patients';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { DiagnosticCartBottomBar } from '../cart/bar/DiagnosticCartBottomBar';
import { useMembershipNudge } from '../home/useMembershipNudge';

type ListingCartBarProps = Omit<
  ComponentProps<typeof DiagnosticCartBottomBar>,
  'isCartAvailable' | 'showCityLevelNudgeMsg' | 'getCityConfigDetails'
>;

/** The cart and the ways to order at the foot of a page that lists lab tests. */
export function ListingCartBar(props: ListingCartBarProps) {
  const { cartItems, patientCartItems } = useDiagnosticsCart();
  const nudge = useMembershipNudge(props.cityId);
  return (
    <DiagnosticCartBottomBar
      {...props}
      isCartAvailable={calculateDiagnosticCartItems(cartItems, patientCartItems).length > 0}
      showCityLevelNudgeMsg={nudge !== undefined}
      getCityConfigDetails={nudge}
    />
  );
}
