/*
 * Puts the membership card among the charges and, on request, the list of plans over it. The
 * prices come from sumsOf and the wording from textToShowForNonOrvana, with fixed texts where that
 * gives none. Whether the plan is in the cart decides nearly everything: the tense of the words,
 * the price shown and what a tap does. A tap changes the shared cart, and the card then redraws
 * from it; the one thing kept here is whether the list is open.
 */
import { useState } from 'react';
import { AppRoutes } from '@/common/routes';
import { AppConfig } from '@/config/AppConfig';
import { diagnosticsOrvana as texts } from '@/config/strings/labTestCart';
import { ORVANA_PLAN_VIEWED_SOURCE } from '@/config/tables/labTestWords';
import {
  DiagnosticOrvanaMembershipAddedToCart,
  DiagnosticOrvanaMembershipRemoved,
} from '@/helpers/analytics/labTests/membership';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { refuseOrvanaPlan, setSelectedOrvanaMembershipPlan } from '@/components/shared/plans/labTestPlans';
import { textToShowForNonOrvana } from '../../plans/model';
import { OrvanaPlansListOverlay } from '../../plans/OrvanaPlansListOverlay';
import { usePlanReader } from '../../plans/usePlanReader';
import { OrvanaPlanCard } from '../bar/OrvanaPlanCard';
import type { Review } from '../review/types';
import { sumsOf } from './model';
import { isPlanOffered } from './usePlanChoice';

/** Offers the membership with the order, and tells what the order costs with it. */
export function MembershipOffer({ review }: { review: Review }) {
  const cart = useDiagnosticsCart();
  const readerOf = usePlanReader();
  const [isListOpen, setIsListOpen] = useState(false);
  const { plan, membershipPlans } = review;
  const { isOrvanaAddedToCart: isInCart } = cart;
  // Stands after the hooks, which have to run on each render even when nothing is offered.
  if (!plan || !membershipPlans.length || !isPlanOffered(review, cart.isDiagnosticOrvanaSubscription))
    return null;

  const { cashbackTotal, planPrice, ...sums } = sumsOf(cart, review);
  const told = textToShowForNonOrvana(cart.orvanaSaving, cashbackTotal);
  // Shared by the card and the list, so that both tell the same saving. An empty text counts as
  // missing because of the ||. The upper right text is left out, as the two fall back to different
  // words there.
  const lines = {
    upperLeftText: told.firstLineLeftText || (isInCart ? texts.you : texts.youCan),
    upperMiddleText: told.firstLineMiddleText || (isInCart ? texts.saved : texts.save),
    secondLineLeftText: told.secondLineLeftText,
    secondLineRightText: told.secondLineRightText,
    orvanaSaving: cart.orvanaSaving,
    totalOrvanaCashback: cashbackTotal,
    effectivePriceText: isInCart ? texts.yourEfectivePrice : texts.effectivePrice,
  };

  // One tap does the opposite of what the cart holds. The event is picked and sent before the cart
  // changes, so it matches the state that the user tapped on.
  const toggle = () => {
    const tell = isInCart ? DiagnosticOrvanaMembershipRemoved : DiagnosticOrvanaMembershipAddedToCart;
    tell(readerOf(plan), ORVANA_PLAN_VIEWED_SOURCE.CART_PAGE);
    if (isInCart) refuseOrvanaPlan(cart);
    else setSelectedOrvanaMembershipPlan(plan, cart);
  };

  // The card's price includes the plan: toPayPrice once it is in the cart, effectivePrice before.
  // With a member total of 1699 and a plan of 499 the card says 2198, while the list is given the
  // bare 1699. The list is mounted only while open.
  return (
    <>
      <OrvanaPlanCard
        {...lines}
        heading1={isInCart ? texts.orvanaHeading : texts.nonOrvanaHeading}
        upperRightText={told.firstLineRightText || texts.orderOrvana}
        defaultPlanPrice={planPrice}
        defaultPlanMonths={plan.durationInMonth ?? 0}
        rightText={texts.viewPlans}
        toPayPrice={isInCart ? sums.toPayPrice : sums.effectivePrice}
        isPlanPreselected={isInCart}
        onTogglePlans={toggle}
        onPressViewPlan={() => setIsListOpen(true)}
      />
      {isListOpen && (
        <OrvanaPlansListOverlay
          {...lines}
          title={texts.orvanaMembership}
          upperRightText={told.firstLineRightText || (isInCart ? texts.orderOrvana : texts.onThisOrder)}
          effectivePrice={isInCart ? cart.grandTotal : cart.orvanaGrandTotal}
          membershipPlans={membershipPlans}
          facts={AppConfig.Configuration.ORVANA_FACTS}
          planToHighLight={isInCart ? plan : undefined}
          source={AppRoutes.ReviewOrder}
          onPressClose={() => setIsListOpen(false)}
        />
      )}
    </>
  );
}
