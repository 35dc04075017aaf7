/*
 * Holds together what the plan chooser knows and does, for a popup as well as for a section within
 * a page. The plans come from `usePlans`, the picked one from `usePickedPlan`, and `mainButton`
 * works out from both what a press on the button will do. Besides the picked plan there is a
 * default one in the store, which the page proposes by itself; `pick`, `confirm` and `remove`
 * reset it, so that from then on only the user's decision counts. `confirm` then either pays with
 * credits, opens the subscription cart or just closes.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { useAllCurrentPatients } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import { postAppsFlyerOrvanaAddRemoveCartEvent, type Reader } from '../webPage/events';
import { useMembershipViewed } from '../webPage/useMembershipViewed';
import { banner_context } from '@/config/strings/codes';
import { CleverTapEventName } from '@/helpers/analytics/names';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import {
  holdsMembership,
  orvanaMembershipSelector,
  selectDefaultPlan,
  setAutoOrvanaPlanAdded,
  setDefaultOrvanaPlan,
  setIsOrvanaSubscription,
} from '@/store/orvanaMembership/slice';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { planAdded, planRemoved } from './events';
import { mainButton, pageAbout, type OrvanaMembershipPlansProps } from './model';
import { useCreditPurchase } from './useCreditPurchase';
import { usePickedPlan } from './usePickedPlan';
import { usePlans } from './usePlans';

const { dispatch } = store;

/** Picks, buys and gives back a plan of the membership. */
export function usePicker(props: OrvanaMembershipPlansProps) {
  const { isModal, isConsultJourney, buyNow, from, orvanaEventSource, closeModal } = props;
  const navigation = useNavigation<Navigation>();
  const { currentPatient: patient, allCurrentPatients: family } = useAllCurrentPatients();
  const { serverCartItems } = useSelector(pharmacyCartSelector);
  const membership = useSelector(orvanaMembershipSelector);
  const { orvanaPlanValidity: validity, autoOrvanaPlanAdded, defaultOrvanaPlan: defaultPlan } = membership;
  // For a consultation this is the plan kept with the consultation, otherwise the one in the cart
  // of medicines. `add` and `clear` below act on the same place.
  const picked = usePickedPlan(isConsultJourney);
  const { selected } = picked;
  const reader: Reader = { patient, family, validity };
  const { plans, isLoading } = usePlans(props, picked);
  const buyWithCredits = useCreditPurchase(props);
  useViewedEvent(props, reader);

  const hasMedicines = Boolean(serverCartItems?.length);
  // Worked out anew on each render, so the title shown and the action in `confirm` come from the
  // same values.
  const button = mainButton({ ...props, hasMedicines, defaultPlan, selected });

  const setIsSubscribing = (isSubscribing: boolean) => dispatch(setIsOrvanaSubscription(isSubscribing));

  function pick(plan: MembershipPlan) {
    // In a popup a pick is only a choice so far; `confirm` reports the addition there.
    if (!isModal) planAdded(reader, orvanaEventSource, plan);
    // The host of a consultation is called without the plan, which it can find in the store. Other
    // hosts receive it.
    if (isConsultJourney) props.onSelectMembershipPlan?.();
    else {
      setIsSubscribing(true);
      props.onSelectMembershipPlan?.(plan);
    }
    // The proposal has to go, since `mainButton` prefers the default plan to the picked one and
    // would go on to sell the former.
    dispatch(setDefaultOrvanaPlan(null));
    dispatch(setAutoOrvanaPlanAdded(false));
    picked.add(plan);
  }

  function confirm() {
    const { plan, isBuying, isForCart, paysWithCredits } = button;
    // With neither a proposed nor a picked plan a press does nothing, and the popup stays open.
    if (!plan) return;
    postAppsFlyerOrvanaAddRemoveCartEvent(plan, orvanaEventSource, 'add', patient);
    dispatch(setDefaultOrvanaPlan(null));
    dispatch(setAutoOrvanaPlanAdded(false));
    if (!isConsultJourney) setIsSubscribing(true);
    if (isConsultJourney || isForCart) planAdded(reader, orvanaEventSource, plan);

    const isAtPharmacy = from === banner_context.PHARMACY_HOME;
    // A proposed plan may not have been picked yet and is put in place here. One that is selected
    // already is not added again, except at the pharmacy when it goes along with medicines.
    if (!selected || (isAtPharmacy && isForCart)) picked.add(plan);
    closeModal?.();
    // Credits need no further page. Without enough of them an immediate purchase goes on in the
    // subscription cart, and so does the pharmacy's when there are no medicines to order along. In
    // the remaining cases the plan just waits with the consultation or in the cart.
    if (paysWithCredits) void buyWithCredits(plan);
    else if (isBuying || (isAtPharmacy && !isForCart))
      navigation.navigate(AppRoutes.SubscriptionCart, { orvanaEventSource });
  }

  // The flag falls back to whether the user is a member anyway, read from the store at this moment
  // and not from the last render.
  function takeBack() {
    setIsSubscribing(holdsMembership(store.getState()));
    picked.clear();
  }

  /** Closed without the button: a plan left in the cart would be paid for unawares. */
  function refuse() {
    const isForgotten = buyNow || from === banner_context.PHARMACY_HOME;
    // Where the plan would be bought at once, or at the pharmacy, nothing is proposed any more.
    // Elsewhere the usual plan of the list becomes the proposal again, or null if the list has
    // none.
    dispatch(setDefaultOrvanaPlan(isForgotten ? null : (selectDefaultPlan(plans) ?? null)));
    if (isForgotten) dispatch(setAutoOrvanaPlanAdded(false));
    takeBack();
    closeModal?.();
  }

  /** Takes the plan out of the purchase, whether the user has picked it or the page did so by itself. */
  function remove() {
    // A plan that is still only the page's proposal is not reported as removed, because the user
    // never chose it. This has to be asked before the default is reset.
    if (selected && !defaultPlan) planRemoved(reader, orvanaEventSource, selected);
    dispatch(setDefaultOrvanaPlan(null));
    dispatch(setAutoOrvanaPlanAdded(false));
    takeBack();
  }

  function knowMore() {
    navigation.navigate(AppRoutes.CommonWebView, {
      url: pageAbout(props),
      source: props.source,
      orvanaEventSource,
      helpButton: true,
      isForConsultation: isConsultJourney,
    });
    // Leaving the popup for the page counts as closing it without the button, so the plan is given
    // back too.
    if (isModal) refuse();
  }

  // A popup also marks the proposed plan; within a page only the picked one is marked.
  const isSelected = ({ subPlanId }: MembershipPlan) =>
    subPlanId === selected?.subPlanId || (Boolean(isModal) && subPlanId === defaultPlan?.subPlanId);

  return {
    plans,
    isLoading,
    selected,
    isPreselected: defaultPlan !== null,
    isAutoAdded: autoOrvanaPlanAdded,
    isSelected,
    button,
    pick,
    confirm,
    refuse,
    remove,
    knowMore,
  };
}

export type Picker = ReturnType<typeof usePicker>;

function useViewedEvent({ isModal, orvanaEventSource }: OrvanaMembershipPlansProps, reader: Reader) {
  const tell = useMembershipViewed(reader);
  // An effect event reads the current reader and source without making them dependencies, so the
  // view is sent when a popup appears and not again whenever the patient or validity changes.
  const send = useEffectEvent(() => {
    if (isModal) void tell(CleverTapEventName.ORVANA_POP_UP_VIEWED_PLANS_ONLY, orvanaEventSource);
  });
  useEffect(() => send(), [isModal]);
}
