/*
 * Builds the records in which the API describes the membership, the partner bank's plans,
 * consultation packages and the corporate package. Each builder takes the origin for picture
 * addresses and the account for what it holds and has used, and reads state without changing it.
 * Benefit rows go through benefitRecord, so the use counts agree wherever a benefit is shown;
 * packages bring their own count. The builders share field names, which lets membership.ts list
 * different plans through one mapping.
 */
import {
  corporateBenefits,
  corporatePlan,
  orvanaBenefits,
  varaBenefits,
  varaCoupons,
  varaPlans,
} from '../../demo/memberships.ts';
import type { Account } from '../core/accounts.ts';
import { benefitIdOf, packageOf, planOf, type BoughtPackage } from '../core/consultPackages.ts';
import {
  isRunning,
  lastMembershipOf,
  orvanaPlanId,
  orvanaPlans,
  type Membership,
} from '../core/membership.ts';
import { rupees } from '../core/money.ts';
import { pictureAddress } from '../core/pictures.ts';
import { benefitRecord, isWithPartner } from './benefits.ts';
import { lastCorporatePlanOf } from './corporate.ts';
import { isCancellable, orvanaName } from './subscriptions.ts';

/**
 * Needs nothing but the end, so it serves the membership and the corporate package alike. The
 * words are in lower case because the status filter in membership.ts compares them that way.
 */
export const statusOf = (plan: Pick<Membership, 'endsAt'>) => (isRunning(plan) ? 'active' : 'disabled');

/**
 * Worked out once when the module loads and shared by every answer, so it must not be changed by a
 * caller. The worth is five times the list price: 600 gives the text for 3000. A special price is
 * flagged only when the list price is above the selling price.
 */
export const planSummary = orvanaPlans.map((plan) => ({
  ...plan,
  renew_mode: 'MANUAL',
  starter_pack: false,
  benefits_worth: rupees(plan.price * 5),
  available_for_trial: false,
  special_price_enabled: plan.price > plan.currentSellingPrice ? 'Yes' : 'No',
  icon: '',
  min_transaction_value: 0,
  upgrade_transaction_value: 0,
}));

const groupOf = (name: string) => ({ _id: name, name, is_active: true });

/** Without a subscription the plan itself, as the pages that sell it read it. */
export function orvanaRecord(origin: string, account: Account) {
  // The last membership, which may have ended; statusOf then reports it as 'disabled'.
  const membership = lastMembershipOf(account);
  // The part that holds with or without a membership. The worth comes from the last plan in the
  // list and the price from the one marked as default; with none marked, reading its price would
  // throw.
  const plan = {
    name: orvanaName,
    plan_id: orvanaPlanId,
    sub_plan_ids: orvanaPlans.map(({ subPlanId }) => subPlanId),
    plan_vertical: 'Orvana',
    benefits_worth: planSummary.at(-1)!.benefits_worth,
    activation_modes: ['BUY'],
    price: orvanaPlans.find(({ defaultPack }) => defaultPack)!.currentSellingPrice,
    plan_summary: planSummary,
    coupons: [],
    group: groupOf('VELORA'),
    benefits: orvanaBenefits.map((row) => benefitRecord(origin, account, row)),
  };
  // Leaves out the ids and dates, and the empty status marks a plan that is merely on offer.
  if (!membership) return { ...plan, status: '', subscriptionStatus: '' };
  return {
    ...plan,
    _id: membership.id,
    subscription_id: membership.id,
    sub_plan_id: membership.subPlanId,
    status: statusOf(membership),
    subscriptionStatus: statusOf(membership),
    start_date: membership.startsAt,
    subscriptionEndDate: membership.endsAt,
  };
}

/** Each plan of the partner bank leads to the next higher one. */
export function varaRecord(origin: string, account: Account, level = 0): Record<string, unknown> | null {
  const plan = varaPlans[level];
  // Ends the recursion: past the last level this returns null, and the level below turns it into
  // an empty object. With two plans, level 0 holds level 1, which holds {}.
  if (!plan) return null;
  // Only the lowest level can be active. Higher levels are 'deferred_inactive' even for the bank's
  // customers.
  const status = isWithPartner(account) && level === 0 ? 'active' : 'deferred_inactive';
  const transactions = {
    min_transaction_value: plan.transactions,
    /** For the plan that comes next. */
    upgrade_transaction_value: varaPlans[level + 1]?.transactions ?? 0,
  };
  // Ids are left out in one case, level 0 for someone who is not a customer. Months count from 0,
  // so the end is 31 March of next year at local midnight; written in UTC, it can fall on 30 March
  // for a server east of Greenwich. Coupons come with the active plan only.
  return {
    ...(status === 'active' || level ? { _id: plan.id, subscription_id: plan.id } : {}),
    name: plan.name,
    plan_id: plan.id,
    status,
    subscriptionStatus: status,
    subscriptionEndDate: new Date(new Date().getFullYear() + 1, 2, 31).toISOString(),
    benefits_worth: plan.worth,
    activation_modes: ['PARTNER'],
    price: 0,
    plan_summary: [transactions],
    coupons: status === 'active' ? varaCoupons : [],
    group: groupOf('VARA'),
    benefits: varaBenefits.map((row) => benefitRecord(origin, account, row)),
    can_upgrade_to: varaRecord(origin, account, level + 1) ?? {},
  };
}

export function packageRecord(origin: string, account: Account, held: BoughtPackage) {
  const { id, planId, subPlanId, used } = held;
  // Throws further down if the plan id is no longer among the packages, so a package that someone
  // still holds must stay in the list.
  const offer = packageOf(planId)!;
  // A sub-plan that cannot be found gives a total of 0 instead of an error.
  const total = planOf(held)?.consultations ?? 0;
  const status = held.endsAt > Date.now() ? 'active' : 'disabled';
  // With 4 consultations and 1 used, the benefit says total 4 and remaining 3. Cancelling depends
  // on the bookings made with this package, so that flag is worked out anew for each record.
  return {
    _id: id,
    subscription_id: id,
    name: offer.name,
    plan_id: planId,
    sub_plan_id: subPlanId,
    plan_vertical: 'Consult',
    is_one_tap_consultation_plan: offer.oneTap ? 1 : 0,
    status,
    subscriptionStatus: status,
    start_date: new Date(held.startsAt).toISOString(),
    subscriptionEndDate: new Date(held.endsAt).toISOString(),
    post_purchase_background_image_url: pictureAddress(origin, 'banner', offer.icon, ' '),
    plan_summary: offer.plans.map((plan) => ({
      subPlanId: plan.id,
      durationInMonth: plan.months,
      price: plan.listPrice,
      currentSellingPrice: plan.price,
    })),
    meta: {
      terms_and_conditions: '<p>The package is for the persons named in it and cannot be passed on.</p>',
      freqeuntly_asked_questions: [
        {
          question: 'What happens to consultations that I do not use?',
          answer: '<p>They end with the package.</p>',
        },
      ],
    },
    cancellation: { is_cancellable: isCancellable(account, id) },
    subscription_details: { _id: id, order_id: id, plan_id: planId, sub_plan_id: subPlanId },
    benefits: [
      {
        _id: benefitIdOf(planId),
        attribute: offer.speciality,
        header_content: offer.name,
        description: offer.about,
        attribute_type: { type: 'limited', total, used, remaining: total - used },
        available_count: total - used,
        cta_action: {
          type: 'REDIRECT',
          cta_action: 'SPECIALITY_LISTING',
          meta: {
            action: 'SPECIALITY_LISTING',
            benefit_icon_urls: { mobile_version: pictureAddress(origin, 'tile', offer.icon) },
          },
        },
      },
    ],
  };
}

export function corporateRecord(origin: string, account: Account) {
  const held = lastCorporatePlanOf(account);
  // Undefined means that there never was a package. An ended one is described as 'disabled', so
  // callers that want only a running one must check first.
  if (!held) return undefined;
  return {
    _id: held.id,
    subscription_id: held.id,
    name: corporatePlan.name,
    plan_id: corporatePlan.id,
    status: statusOf(held),
    subscriptionStatus: statusOf(held),
    start_date: held.startsAt,
    subscriptionEndDate: held.endsAt,
    benefits_worth: '',
    activation_modes: ['EMAIL'],
    price: 0,
    plan_summary: [],
    coupons: [],
    group: groupOf(corporatePlan.group),
    group_logo_url: { mobile_version: pictureAddress(origin, 'tile', 'buildings') },
    benefits: corporateBenefits.map((row) => benefitRecord(origin, account, row)),
  };
}
