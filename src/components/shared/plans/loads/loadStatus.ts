/*
 * Asks the back end for the user's memberships by status and brings the Redux store, the provider
 * setters, device storage and the home cache in line with the answer. While the request runs, the
 * member remembered on the device is shown; the answer takes that back before anything new is
 * written. What keepMember and keepNoMember leave in storage and cache is what restoreMember reads
 * at the next start, so their keys belong together. Failures are logged and give undefined, which
 * is different from an answer of "no". The savings are loaded separately, with a shared load of
 * their own.
 */
import type { AppCommonData } from '@/providers/AppCommonData';
import { StorageKeys } from '@/common/storageKeys';
import { fetchOrvanaSavings, getUserSubscriptionStatus } from '@/graphql/calls/membership';
import type { VeloraClient } from '@/graphql/client/client';
import { setOrvanaMembershipType } from '@/helpers/analytics/membership';
import { homeCache } from '@/helpers/cache';
import { createFreshLoads } from '@/helpers/freshLoads';
import { normalise } from '@/platform/http/normalise';
import { CommonBugFender } from '@/platform/logging';
import { storage } from '@/platform/storage';
import * as membership from '@/store/orvanaMembership/slice';
import { pharmacyHomepageActions } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { restoreMember } from './lastMembership';
import { corporatePlansOf, membershipIn } from '@/helpers/membership/heldPlans';

type Membership = {
  _id?: string;
  status?: string;
  start_date?: string;
  end_date?: string;
  expires_in?: number;
  plan_id?: string;
  renewNow?: boolean | null;
  payment_reference?: string | Record<string, unknown> | null;
  source_meta_data?: { source_identifier?: string } | null;
  name?: string;
};
type StatusByGroup = Record<string, Membership[] | null | undefined>;

type StatusReceivers = Pick<
  AppCommonData,
  'setActiveUserSubscriptions' | 'setOrvanaPlanId' | 'setOrvanaStatus' | 'setVaraPlanId' | 'setVaraStatus'
>;

/** Whether the user holds a membership, running or expired, and what events tell of it. */
export type MembershipStatus = {
  isOrvanaMember: 'yes' | 'no';
  attributes: { 'Orvana Member': 'Yes' | 'No'; 'Orvana Plan type': string };
};
export const noMembership: MembershipStatus['attributes'] = { 'Orvana Member': 'No', 'Orvana Plan type': '' };

const { dispatch } = store;
/**
 * Sent as the filter of the query. "disabled" has to be among them: keepMember marks a membership
 * as expired by that status, and without it an expired member would look like somebody who never
 * had one.
 */
const STATUSES = ['active', 'deferred_active', 'deferred_inactive', 'disabled'];
const yesOrNo = (flag: unknown) => (flag ? 'yes' : 'no');

const isActive = ({ status }: Membership) => status?.toLowerCase() === 'active';

/** The running plans of each family that has some. */
const activePlansOf = (plans: StatusByGroup) =>
  Object.fromEntries(
    Object.entries(plans).flatMap(([group, held]) => {
      // A group may be null and a plan may lack its status; both count as not active. From { A:
      // [active, disabled], B: [disabled], C: null } only { A: [active] } is left, so a key in the
      // result means at least one running plan.
      const active = held?.filter(isActive) ?? [];
      return active.length ? [[group, active]] : [];
    }),
  );

const shareLoad = createFreshLoads(60_000);

/**
 * Loads whether the user is a member, and until when. The start and home share one answer. `issue` names a failure
 * after the page that has asked.
 */
export const fetchSubscriptionsByStatus = (
  client: VeloraClient,
  mobileNumber: string,
  receivers: StatusReceivers,
  isOutdated = false,
  issue = 'ConsultRoom_GetSubscriptionsOfUserByStatus',
) => shareLoad(mobileNumber, () => loadStatus(client, mobileNumber, receivers, issue), isOutdated);

async function loadStatus(
  client: VeloraClient,
  mobileNumber: string,
  receivers: StatusReceivers,
  issue: string,
): Promise<MembershipStatus | undefined> {
  // Must come before the request, as it fills the time until the answer. If the store already
  // holds a subscription id, nothing is restored and takeBack does nothing.
  const takeBack = await restoreMember();
  try {
    const { data } = await getUserSubscriptionStatus(client, {
      mobile_number: mobileNumber,
      status: STATUSES,
    });
    const plans = data.GetSubscriptionsOfUserByStatus?.response as StatusByGroup | null | undefined;
    // Written in both directions, so a good answer also lifts the mark that an earlier failure has
    // set. Without plans the function returns before takeBack, and the remembered member stays in
    // place.
    dispatch(membership.setIsMembershipUnknown(!plans));
    if (!plans) return undefined;
    // Has to run before keepMember. It clears the store if the id there is still the restored one,
    // and for an unchanged membership keepMember writes that very id, so a later call would wipe
    // out the fresh answer.
    takeBack();
    receivers.setActiveUserSubscriptions(activePlansOf(plans));
    if (corporatePlansOf(plans).length) dispatch(pharmacyHomepageActions.setCorporateSubscription(true));
    keepPartnerPlan(plans.VARA?.[0], receivers);
    const held = membershipIn(plans);
    if (held?._id) await keepMember(held, receivers);
    else await keepNoMember(receivers);
    // The two parts differ for an expired membership: with an _id and the status "disabled",
    // isOrvanaMember is "yes" while the attributes say "No".
    return { isOrvanaMember: held?._id ? 'yes' : 'no', attributes: attributesOf(held) };
  } catch (error) {
    void CommonBugFender(issue, error);
    dispatch(membership.setIsMembershipUnknown(true));
    return undefined;
  }
}

function attributesOf(held: Membership | undefined): MembershipStatus['attributes'] {
  if (!held?._id || held.status !== 'active') return noMembership;
  const type = setOrvanaMembershipType(held.start_date ?? '', held.end_date ?? '');
  return { 'Orvana Member': 'Yes', 'Orvana Plan type': type };
}

/**
 * An entry without an _id counts as no plan. The id, name and status are then emptied, so nothing
 * of an earlier partner plan remains in them.
 */
function keepPartnerPlan(held: Membership | undefined, { setVaraPlanId, setVaraStatus }: StatusReceivers) {
  const plan = held?._id ? held : undefined;
  dispatch(pharmacyHomepageActions.setVaraSubscriptionId(plan?._id ?? ''));
  dispatch(pharmacyHomepageActions.setVaraPlanName(plan?.name ?? ''));
  if (plan) setVaraPlanId(plan.plan_id ?? '');
  setVaraStatus(plan?.status ?? '');
}

async function keepMember(held: Membership, { setOrvanaPlanId, setOrvanaStatus }: StatusReceivers) {
  const { _id = '', status = '', plan_id = '', renewNow, payment_reference: reference } = held;
  const isDisabled = status === 'disabled';
  // A deferred membership passes by this block and changes neither the id nor the flag; the
  // expiry, validity and status below are written for it all the same.
  if (status === 'active' || isDisabled) {
    dispatch(membership.setOrvanaSubscriptionId(isDisabled ? '' : _id));
    dispatch(membership.setIsOrvanaSubscription(!isDisabled));
  }
  // Also back again: an expired membership may just have been renewed.
  dispatch(membership.setIsOrvanaMembershipExpired(isDisabled ? 'yes' : ''));
  dispatch(membership.setIsOrvanaExpired(isDisabled));

  // The same object goes to the store and to the cache. lastMembership reads endDate from the
  // cached one to decide whether the membership still runs, so that name must stay the same on
  // both sides.
  const validity = {
    startDate: held.start_date,
    endDate: held.end_date,
    expiry: held.expires_in,
    plan_id,
    source_identifier: held.source_meta_data?.source_identifier,
  };
  dispatch(membership.setOrvanaPlanValidity(validity));
  dispatch(membership.setRenewNow(yesOrNo(renewNow)));
  setOrvanaPlanId(plan_id);
  setOrvanaStatus(status);
  // The reference arrives either as JSON text or as an object. Text that cannot be parsed throws
  // here, before the storage writes below, and ends in the catch of loadStatus.
  if (reference) {
    const payment = typeof reference === 'string' ? (JSON.parse(reference) as object) : reference;
    normalise(payment);
    dispatch(membership.setOrvanaPaymentReference(payment));
  }

  // For a status other than "active" the conditional entry is simply false, which Promise.all
  // accepts. An older subscription id may then remain in storage, but lastMembership ignores it
  // because orvanaStatus is no longer "active".
  await Promise.all([
    storage.set(StorageKeys.isOrvanaMember, 'yes'),
    storage.set(StorageKeys.isOrvanaMembershipExpired, yesOrNo(isDisabled)),
    storage.remove(StorageKeys.orvanaPlanSelected),
    status === 'active' && storage.set(StorageKeys.orvanaSubscriptionId, _id),
    homeCache.set('planValidity', validity),
    homeCache.set('renewNow', yesOrNo(renewNow)),
    homeCache.set('orvanaStatus', status),
  ]);
}

/**
 * Empties what keepMember fills. The stored subscription id is not removed; the empty orvanaStatus
 * alone keeps restoreMember from bringing the member back.
 */
async function keepNoMember({ setOrvanaPlanId, setOrvanaStatus }: StatusReceivers) {
  dispatch(membership.setOrvanaSubscriptionId(''));
  dispatch(membership.setIsOrvanaSubscription(false));
  dispatch(membership.setOrvanaPlanValidity(null));
  dispatch(membership.setOrvanaPaymentReference(null));
  setOrvanaPlanId('');
  setOrvanaStatus('');
  await Promise.all([
    storage.set(StorageKeys.isOrvanaMember, 'no'),
    homeCache.remove('planValidity'),
    homeCache.set('orvanaStatus', ''),
  ]);
}

const shareSavings = createFreshLoads(60_000);

/** What the membership has saved the user so far. `issue` names a failure after the page that has asked. */
export const loadOrvanaSavings = (
  client: VeloraClient,
  mobileNumber: string,
  issue = 'HomeScreen_fetchOrvanaSavingsApi',
) => shareSavings(mobileNumber, () => loadSavings(client, mobileNumber, issue));

async function loadSavings(client: VeloraClient, mobileNumber: string, issue: string) {
  try {
    const total = (await fetchOrvanaSavings(mobileNumber, client))?.totalSavings;
    // A total of zero or none at all leaves the store and cache as they are, yet is still returned
    // to the caller.
    if (total) {
      dispatch(membership.setOrvanaSavings(total));
      await homeCache.set('orvanaSavings', total);
    }
    return total;
  } catch (error) {
    void CommonBugFender(issue, error);
    return undefined;
  }
}
