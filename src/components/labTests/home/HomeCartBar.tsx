/*
 * Fills the shared cart bar with what is particular to the lab-test home. City, route parameters
 * and the open summary come from useTestsHome, the items from the cart's provider, and the size of
 * the call button from the parent. Changes to the last two are passed back to their owners, as
 * nothing is stored here.
 */
import { AppRoutes } from '@/common/routes';
import { PAGE_ID_TYPE } from '@/config/tables/callToOrder';
import {
  DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE,
  DIAGNOSTIC_PATIENT_SELECTION_PAGE_VIEWED_SOURCE,
} from '@/config/tables/labTestWords';
import { CALL_TO_ORDER_CTA_PAGE_ID } from '@/graphql/enums/labTests';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { DiagnosticCartBottomBar } from '../cart/bar/DiagnosticCartBottomBar';
import { useMembershipNudge } from './useMembershipNudge';
import { useTestsHome } from './useTestsHome';

/**
 * The parent keeps the size of the call button, so it must apply what shrinkCall reports for the
 * bar to change.
 */
type HomeCartBarProps = { isCallSmall: boolean; shrinkCall: (isSmall: boolean) => void };

/** The cart and the ways to order at the foot of the lab-test home. */
export function HomeCartBar({ isCallSmall, shrinkCall }: HomeCartBarProps) {
  const home = useTestsHome();
  const { cartItems } = useDiagnosticsCart();
  // Undefined means no nudge for this city, which also switches its message off.
  const nudge = useMembershipNudge(home.cityId);
  // Route parameters may hold anything, so movedFrom is passed on if it is text and dropped
  // otherwise. The city's id is made a number for the bar: "9" becomes 9, and a missing or
  // unreadable id becomes 0.
  const { movedFrom } = home.params;
  return (
    <DiagnosticCartBottomBar
      isCartAvailable={cartItems.length > 0}
      cityId={Number(home.cityId) || 0}
      source={AppRoutes.Tests}
      pageId={PAGE_ID_TYPE.HOME_PAGE}
      callToOrderId={CALL_TO_ORDER_CTA_PAGE_ID.HOME}
      openCartSummary={home.isSummaryOpen}
      openCallCTA={isCallSmall}
      showCityLevelNudgeMsg={nudge !== undefined}
      getCityConfigDetails={nudge}
      addToCartSource={DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE.HOME}
      pageViewedSource={DIAGNOSTIC_PATIENT_SELECTION_PAGE_VIEWED_SOURCE.HOMEPAGE}
      cartSummaryMovedSource={typeof movedFrom === 'string' ? movedFrom : undefined}
      onChangeCallState={shrinkCall}
      onChangeShowCartSummaryState={home.showSummary}
    />
  );
}
