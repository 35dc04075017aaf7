/*
 * Fetches the plans held under a mobile number and spreads them over the Redux store, the provider
 * setters that the caller hands in, and device storage. The exported function only wraps the real
 * load in a shared one, keyed by the mobile number. Corporate plans are kept first and awaited;
 * upgrades, consultation packages, the partner plan and the membership follow in turn. An answer
 * without plans changes nothing. An error is logged and ends in undefined, and whatever was
 * written before it stays.
 */
import type { AppCommonData } from '@/providers/AppCommonData';
import type { ConsultData } from '@/providers/ConsultData';
import { StorageKeys } from '@/common/storageKeys';
import { getUserSubscriptions } from '@/graphql/calls/membership';
import type { VeloraClient } from '@/graphql/client/client';
import { createFreshLoads } from '@/helpers/freshLoads';
import { CommonBugFender } from '@/platform/logging';
import { storage } from '@/platform/storage';
import {
  setIsOrvanaExpired,
  setIsOrvanaSubscription,
  setOrvanaSubscriptionId,
  setUpgradePlans,
} from '@/store/orvanaMembership/slice';
import { pharmacyHomepageActions } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import {
  consultPackagesOf,
  corporatePlansOf,
  hasEnded,
  membershipIn,
  toOrvanaPlan,
  toPlanSummary,
  upgradesOf,
  vaccinationIn,
  withGroup,
  type PlansByGroup,
  type Subscription,
} from '@/helpers/membership/heldPlans';

type PlanReceivers = {
  /**
   * Only the setters used here are picked, so a caller may pass a whole provider value or just
   * these functions.
   */
  app: Pick<
    AppCommonData,
    | 'setCorporateSubscriptions'
    | 'setVaraUserSubscriptions'
    | 'setVaraUpgradeUserSubscriptions'
    | 'setOrvanaSubscription'
  >;
  consult: Pick<ConsultData, 'setIsCorporateUser' | 'setOtherConsultPackages'>;
};

const { dispatch } = store;

const shareLoad = createFreshLoads(60_000);

/**
 * Loads the plans of every kind with their benefits, and hands them to whoever shows prices. The start and
 * home share one answer.
 */
export const fetchPlanBenefitSubscriptions = (
  client: VeloraClient,
  mobileNumber: string,
  receivers: PlanReceivers,
  isOutdated = false,
) => shareLoad(mobileNumber, () => loadPlans(client, mobileNumber, receivers), isOutdated);

async function loadPlans(client: VeloraClient, mobileNumber: string, receivers: PlanReceivers) {
  try {
    const { data } = await getUserSubscriptions(client, mobileNumber);
    const plans = data.GetAllUserSubscriptionsWithPlanBenefitsV2?.response as PlansByGroup | null | undefined;
    if (!plans) return undefined;
    // A plan without its group cannot be shown, and makes nobody an employee.
    const [partner] = withGroup(plans.VARA?.slice(0, 1));
    const corporate = withGroup(corporatePlansOf(plans));
    const withBenefits = partner ? [...corporate, partner] : corporate;
    await keepCorporatePlans(corporate, receivers);
    // One chain per plan, the corporate ones before the partner's. From the chains [a, b] and [c]
    // the store gets a, b, c, while nextFirst gets b, a, c: each chain is turned by itself, and
    // toReversed copies, so this array keeps its order.
    const upgrades = withBenefits.map(upgradesOf);
    dispatch(setUpgradePlans(upgrades.flat().map((plan) => toPlanSummary(plan))));
    // The membership pages start from the plan that comes next.
    const nextFirst = upgrades.flatMap((chain) => chain.toReversed());
    if (nextFirst.length)
      receivers.app.setVaraUpgradeUserSubscriptions(nextFirst.map((plan) => toPlanSummary(plan)));

    const packages = consultPackagesOf(plans);
    if (packages.length) receivers.consult.setOtherConsultPackages(packages);
    // Tests the group and not the partner: an empty list, or a plan that withGroup drops, still
    // gets here and sets the receiver to null. Without the group in the answer the receiver is not
    // called.
    if (plans.VARA) keepPartnerPlan(partner, receivers);
    const membership = membershipIn(plans);
    if (membership) keepMembership(membership, receivers);
    return plans;
  } catch (error) {
    void CommonBugFender('ConsultRoom_getUserSubscriptionsWithBenefits', error);
    return undefined;
  }
}

async function keepCorporatePlans(plans: Subscription[], { app, consult }: PlanReceivers) {
  consult.setIsCorporateUser(plans.length > 0);
  app.setCorporateSubscriptions(plans.map((plan) => toPlanSummary(plan, true)));
  // Stored as a word in both cases, so a user who has lost the corporate plan overwrites an
  // earlier "yes".
  await storage.set(StorageKeys.isCorporateSubscribed, plans.length ? 'yes' : 'no');
  const vaccination = vaccinationIn(plans);
  if (!vaccination) return;
  const { plan, benefit } = vaccination;
  await storage.set(StorageKeys.vaccinationCmsIdentifier, benefit.cms_identifier ?? '');
  await storage.set(StorageKeys.vaccinationInclusionId, benefit._id ?? '');
  await storage.set(StorageKeys.vaccinationSubscriptionId, plan.subscription_id ?? '');
}

function keepPartnerPlan(subscription: Subscription | undefined, { app }: PlanReceivers) {
  const plan = subscription ? toPlanSummary(subscription) : null;
  app.setVaraUserSubscriptions(plan);
  if (plan?.isActive) dispatch(pharmacyHomepageActions.setVaraPlanName(plan.name));
}

function keepMembership(subscription: Subscription, { app }: PlanReceivers) {
  const { _id, status, subscription_id } = subscription;
  app.setOrvanaSubscription(toOrvanaPlan(subscription));
  dispatch(setIsOrvanaExpired(hasEnded(subscription)));
  // The receiver and the expired flag are already set by now; the id and the member flag need an
  // _id. They change for "active" and "disabled" alone, so a deferred membership leaves both as
  // they were.
  if (!_id) return;
  if (status === 'active') {
    // With || an empty subscription_id falls back to _id as well, not only a missing one.
    dispatch(setOrvanaSubscriptionId(subscription_id || _id));
    dispatch(setIsOrvanaSubscription(true));
  } else if (status === 'disabled') {
    dispatch(setOrvanaSubscriptionId(''));
    dispatch(setIsOrvanaSubscription(false));
  }
}
