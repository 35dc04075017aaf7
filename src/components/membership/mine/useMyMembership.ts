/*
 * Loads the plans held under the patient's mobile number into the store and gives the page its
 * list, its flags and its actions. The load writes to the store and the list is read back from
 * there, so other changes to the store show here too. A renewal is tracked by a flag shared
 * through the app's common data, which this hook sets but does not clear when the notice is
 * closed.
 */
import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenName, StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { fetchSubscriptionsByStatus } from '@/components/shared/plans/loads/loadStatus';
import { useClient } from '@/graphql/client/context';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { hasEnded, isRunning } from '@/helpers/membership/heldPlans';
import { goToConsultRoom } from '@/helpers/navigation';
import { useOrdersSeen } from '@/helpers/payments/useOrdersSeen';
import { useLoad } from '@/helpers/useLoad';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import {
  fetchAllUserSubscriptionsWithPlanBenefitsApi,
  type Subscription,
} from '@/store/subscriptions/serverCalls';
import { ActionTypes, selectors, setSubscriptions } from '@/store/subscriptions/slice';
import { detailsClicked } from './events';
import { Constant } from './texts';

export type MyMembershipParams = {
  /** Set by the page of a membership, which sends the user here in place of going back. */
  source?: string;
  /**
   * Reported as the navigation source when a card of the Orvana plan is tapped; 'MyAccount' takes
   * its place when absent.
   */
  comingFrom?: string;
};

const { DOWNLOAD_INVOICE } = ActionTypes;

export function useMyMembership() {
  // The type asks for a stack, because going back to the account page uses popTo, which other
  // navigators lack.
  const navigation = useNavigation<StackNavigation>();
  const { params = {} } = useRoute<RouteProp<{ MyMembership: MyMembershipParams | undefined }>>();
  const dispatch = useDispatch();
  const patient = useCurrentPatient();
  const client = useClient();
  const app = useAppCommonData();
  const { isRenew, setIsRenew } = app;
  const { renewNow } = useSelector(orvanaMembershipSelector);
  const isFocused = useIsFocused();
  const ids = useSelector(selectors.getSubscriptionsIds);
  const all = useSelector(selectors.getSubscriptions);
  const isLoaded = useSelector(selectors.isLoaded);
  const isBusy = useSelector(selectors.isSpinnerActive);
  const hasCorporatePlan = Boolean(useSelector(selectors.isCorporatePlanActive));
  // Kept by this page alone: a renewal closed here shows again once the page is mounted anew, if
  // the shared flag is still set.
  const [isRenewalClosed, setRenewalClosed] = useState(false);
  const mobile_number = patient?.mobileNumber ?? '';
  const plans = useLoad(
    'MyMembership_plans',
    async () => {
      // Both requests run at once, and either one rejecting fails the whole load, so the held
      // plans then do not reach the store. The answer of the second is not used here.
      const [held] = await Promise.all([
        fetchAllUserSubscriptionsWithPlanBenefitsApi({
          variables: { mobile_number, status: ['active', 'disabled'] },
        }),
        // A bank may have paid for the renewal since home has asked.
        fetchSubscriptionsByStatus(client, mobile_number, app, true),
      ]);
      return held;
    },
    {
      key: mobile_number,
      // Once a visit, and after a change such as the activation of an employer's plan.
      isLive: true,
      isOnce: true,
      onAnswer: (held) => dispatch(setSubscriptions(held)),
      onFailure: (error) => handleGraphQlError(error),
    },
  );
  useOrdersSeen(...ids);
  // Home sets this too, but may not have been open yet. A plan bought while it is set counts as a renewal.
  useEffect(() => {
    // Without a value the shared flag stays as it was; any value other than 'yes' turns it off.
    if (renewNow) setIsRenew(renewNow === 'yes');
  }, [renewNow, setIsRenew]);

  // The list follows the order of the ids, and an id without a plan drops out: ids a, b with only
  // b stored give just b. Activation is also offered after a failed load, so an error does not
  // block it, but not beside a corporate plan that is active.
  return {
    subscriptions: ids.flatMap((id) => all.find(({ _id }) => _id === id) ?? []),
    isKnown: isLoaded,
    isBusy: isBusy || (mobile_number !== '' && plans.state === 'loading'),
    isRenewing: Boolean(isRenew) && isFocused && !isRenewalClosed,
    closeRenewal: () => setRenewalClosed(true),
    canActivate: (isLoaded || plans.state === 'failed') && !hasCorporatePlan,
    // Asks the navigator that holds this page, so a route known only to a parent navigator counts
    // as not there.
    isThere: (route: string): route is ScreenName => navigation.getState().routeNames.includes(route),

    goBack() {
      // In place of this page, or "back" would go round in a circle.
      if (params.source) navigation.popTo(AppRoutes.MyAccount);
      else navigation.goBack();
    },
    openActivation: () => navigation.navigate(AppRoutes.ActivateCorporateMembership),

    openPlan(held: Subscription, route: ScreenName) {
      const { group_plan: plan, sub_plan_id: subPlanId, _id: subscriptionId } = held;
      navigation.navigate(route, {
        membershipType: plan?.name ?? undefined,
        isActive: isRunning(held),
        isCorporatePlan: plan?.meta?.is_corporate_plan ?? false,
        planId: plan?.plan_id ?? undefined,
        subPlanId: subPlanId ?? undefined,
        subscriptionId: subscriptionId ?? undefined,
        isExpired: hasEnded(held),
        comingFrom: Constant.comingFrom,
        orvanaEventSource: Constant.orvanaEventSource,
        // Uses the navigation of this page, not of the screen that calls it. Being a function, it
        // cannot be serialised with the route's params.
        onSubscriptionCancelled: () => navigation.goBack(),
      });
      // Sent for this one plan only; other plans open their screen without an event.
      if (plan?.plan_id === 'ORVANAPlan') detailsClicked(patient, held, params.comingFrom ?? 'MyAccount');
    },

    openInvoice(held: Subscription) {
      dispatch({ type: DOWNLOAD_INVOICE, payload: { invoiceUrl: held.payment_reference?.invoice_url } });
    },

    leaveForHome: goToConsultRoom,
  };
}
