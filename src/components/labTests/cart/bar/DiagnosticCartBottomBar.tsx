/*
 * Stacks the parts of the cart at the foot of a page: the bar, above it the open summary or a
 * nudge towards membership, and a call button clear of both. The page owns whether the summary is
 * open and the call button small, and hears of changes through callbacks; the plan and its list
 * come from `useCartPlan`. Heights are worked out here once and handed down, so that the parts do
 * not cover each other.
 */
import { useNavigation } from '@react-navigation/native';
import { lazy, Suspense, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Navigation } from '@/common/navigation';
import { patiently } from '@/common/patiently';
import { AppRoutes } from '@/common/routes';
import { Spinner } from '@/components/ui/Spinner';
import { AppConfig } from '@/config/AppConfig';
import type { NudgeMessage } from '@/config/labTestValues';
import {
  GO_TO_CART_HEIGHT,
  GO_TO_CART_HEIGHT_ORVANA_PLAN_ADDED,
  NON_ORVANA_NUDGE_HEIGHT,
} from '@/config/tables/layout';
import { showDiagnosticCTA } from '@/helpers/labTests/callToOrder';
import { calculateDiagnosticCartItems } from '@/helpers/labTests/patients';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { ResizableCallToOrder } from '../../callToOrder/ResizableCallToOrder';
import { orderInChange } from '../../orderInChange';
import { CartSummaryLayer } from './CartSummaryLayer';
import { GoToCartBar } from './GoToCartBar';
import { itemCountText, savingsOnOrder } from './model';
import { OrvanaNudgeStrip } from './OrvanaNudgeStrip';
import { useCartPlan } from './useCartPlan';
import { useSummaryState } from './useSummaryState';

type DiagnosticCartBottomBarProps = {
  /** The page's lab-test cart holds something. */
  isCartAvailable: boolean;
  cityId: number;
  /** The route of the page: `Tests`, `TestListing` or `TestPreviousOrders`. */
  source: string;
  /** One of `PAGE_ID_TYPE`. */
  pageId: string;
  /** One of `CALL_TO_ORDER_CTA_PAGE_ID`. */
  callToOrderId: string;
  /**
   * This is the page's wish. The summary also needs something in the cart before it is shown.
   */
  openCartSummary: boolean;
  /** The call-to-order button is small. */
  openCallCTA: boolean;
  showCityLevelNudgeMsg: boolean;
  /** From `getCityNudgeMessage`. */
  getCityConfigDetails?: NudgeMessage;
  /** Handed on to the details of a test. */
  addToCartSource: string;
  /** Handed on to the choice of patients. */
  pageViewedSource: string;
  sectionName?: string;
  /** How the user came to the page. */
  cartSummaryMovedSource?: string;
  onChangeCallState: (isSmall: boolean) => void;
  onChangeShowCartSummaryState: (isOpen: boolean) => void;
};

const CALL_GAP = 10;

/** Fetched late: the script that reads the HTML texts of the list is larger than the whole page. */
const fetchPlanList = () => patiently(() => import('../../plans/OrvanaPlansListOverlay'));
/**
 * `lazy` wants a module with a default export, while the list is exported by name. Fetching begins
 * when the list is first rendered, with the spinner in its place.
 */
const OrvanaPlansListOverlay = lazy(async () => ({
  default: (await fetchPlanList()).OrvanaPlansListOverlay,
}));

/** The lab-test cart at the foot of a page, with its summary, the membership and ordering by telephone. */
export function DiagnosticCartBottomBar(props: DiagnosticCartBottomBarProps) {
  const { isCartAvailable, cityId, openCartSummary, showCityLevelNudgeMsg } = props;
  const navigation = useNavigation<Navigation>();
  const insets = useSafeAreaInsets();
  const cart = useDiagnosticsCart();
  const { cartItems, isOrvanaAddedToCart } = cart;
  const order = orderInChange(cart);
  const plan = useCartPlan();
  // The summary finds this number and the bar shows it. As they are siblings, it is kept here.
  const [suggested, setSuggested] = useState(0);

  const isMember = cart.paysMemberPrices;
  const isSummaryShown = openCartSummary && cartItems.length > 0;
  // Both the count on the bar and the summary use this list, so they agree. Whether the summary
  // may open goes by the cart's own items.
  const shownItems = calculateDiagnosticCartItems(cartItems, cart.patientCartItems);
  // With a plan in the cart the bar has one more line and needs the greater height.
  const cartHeight = isOrvanaAddedToCart ? GO_TO_CART_HEIGHT_ORVANA_PLAN_ADDED : GO_TO_CART_HEIGHT;
  // The lab-test home stands on the tab bar, which keeps clear of the edge.
  const bottomInset = props.source === AppRoutes.Tests ? 0 : insets.bottom;
  // The height that is taken at the foot, on which the summary and the nudge stand. With an inset
  // of 34 and no cart it is 34; with a cart, the bar's height comes on top.
  const top = bottomInset + (isCartAvailable ? cartHeight : 0);
  // Stays undefined once a plan is in the cart, as there is nothing left to suggest. The call
  // button's margin depends on it too, so that the button moves down when the strip is gone.
  const nudge = showCityLevelNudgeMsg && !isOrvanaAddedToCart ? props.getCityConfigDetails : undefined;

  const closeSummary = () => props.onChangeShowCartSummaryState(false);
  useSummaryState(openCartSummary, cartItems.length, closeSummary);

  // The call button's margin adds up what lies below it: `top`, the strip if there is one, and the
  // gap. With an inset of 34 and neither cart nor strip that is 34 + 0 + 10 = 44.
  return (
    <>
      {showDiagnosticCTA(props.callToOrderId, cityId).length > 0 && (
        <ResizableCallToOrder
          about={{ page: props.pageId }}
          pageId={props.callToOrderId}
          cityId={props.cityId}
          sectionName={props.sectionName}
          cartItems={cartItems}
          customMargin={top + (nudge ? NON_ORVANA_NUDGE_HEIGHT : 0) + CALL_GAP}
          isSmall={props.openCallCTA}
          resize={props.onChangeCallState}
        />
      )}
      {nudge && (
        <OrvanaNudgeStrip
          isCartAvailable={isCartAvailable}
          cartHeight={top}
          isOrvanaSubscribed={isMember}
          textToShow={isMember ? nudge.orvana : nudge.nonorvana}
          ctaTitle="UPGRADE"
          onPressAction={plan.openList}
        />
      )}
      {isSummaryShown && (
        <CartSummaryLayer
          {...props}
          bottom={top}
          items={shownItems}
          isMember={isMember}
          onClose={closeSummary}
          onSuggested={setSuggested}
        />
      )}
      {isCartAvailable && (
        <GoToCartBar
          cartCount={shownItems.length}
          itemCount={itemCountText(shownItems.length)}
          cartHeight={cartHeight}
          bottomInset={bottomInset}
          showCartSummary={isSummaryShown}
          summaryRecommendationCount={suggested}
          isOrvanaAddedToCart={isOrvanaAddedToCart}
          selectedPlan={plan.inCart}
          onPressViewDetail={() => props.onChangeShowCartSummaryState(true)}
          onPressGoToCart={() => {
            // Closed before leaving, since the page may stay mounted under the next one and would
            // otherwise be found with its summary open.
            closeSummary();
            // An order in change goes straight to its review and skips the choice of patients,
            // which a new booking goes through first.
            if (order) navigation.navigate(AppRoutes.ReviewOrder);
            else navigation.navigate(AppRoutes.AddPatients, { movedFrom: props.pageViewedSource });
          }}
          onPressCross={plan.remove}
          onPressChangePlan={plan.openList}
        />
      )}
      {plan.isListOpen && (
        <Suspense fallback={<Spinner />}>
          <OrvanaPlansListOverlay
            {...savingsOnOrder(cart)}
            title="Orvana Membership"
            membershipPlans={plan.plans}
            planToHighLight={plan.selected}
            facts={AppConfig.Configuration.ORVANA_FACTS}
            source={props.source}
            onPressClose={plan.closeList}
          />
        </Suspense>
      )}
    </>
  );
}
