import type { Maybe } from '@/common/maybe';

type Benefit = {
  _id?: string;
  attribute?: string;
  header_content?: string;
  description?: string;
  cta_label?: string;
  cta_action?: Maybe<{
    type?: string;
    cta_action?: string;
    meta?: Maybe<{ action?: string; message?: string; webEngage?: string }>;
  }>;
  attribute_type?: Maybe<{ type?: string; total?: number; used?: number; remaining?: number }>;
  available_count?: number;
  refresh_frequency?: string;
  icon?: string;
  cms_identifier?: string;
};

type PlanSummary = {
  price?: number;
  renew_mode?: string;
  starter_pack?: boolean;
  benefits_worth?: string;
  available_for_trial?: boolean;
  special_price_enabled?: string;
  subPlanId?: string;
  durationInMonth?: number;
  currentSellingPrice?: number;
  icon?: string;
  min_transaction_value?: number;
  upgrade_transaction_value?: number;
};

/** A plan with what the user has of it, as the back end tells it. */
export type Subscription = {
  _id?: string;
  subscription_id?: string;
  name?: string;
  plan_id?: string;
  sub_plan_ids?: string[];
  plan_vertical?: string;
  is_one_tap_consultation_plan?: Maybe<number | boolean>;
  status?: string;
  subscriptionStatus?: string;
  start_date?: string;
  subscriptionEndDate?: string;
  benefits_worth?: string;
  activation_modes?: string[];
  price?: number;
  plan_summary?: Maybe<PlanSummary[]>;
  group?: Maybe<{ _id?: string; name?: string; is_active?: boolean }>;
  group_logo_url?: Maybe<{ mobile_version?: string }>;
  coupons?: Maybe<unknown[]>;
  benefits?: Maybe<Benefit[]>;
  can_upgrade_to?: Maybe<Subscription>;
};

/** The user's plans by plan family; every family that is not named belongs to an employer. */
export type PlansByGroup = Record<string, Maybe<Subscription[]>>;

const ownGroups = ['VELORA', 'VARA', 'VELORA_CONSULT'];
const VACCINATION = 'DEPENDENT_VACCINATION_REG';

function benefitOf(benefit: Benefit) {
  const { cta_action: action } = benefit;
  return {
    _id: benefit._id,
    attribute: benefit.attribute,
    headerContent: benefit.header_content,
    description: benefit.description,
    ctaLabel: benefit.cta_label,
    ctaAction: action?.cta_action,
    benefitCtaAction: {
      type: action?.type,
      action: action?.meta?.action,
      message: action?.meta?.message,
      webEngageEvent: action?.meta?.webEngage,
    },
    attributeType: benefit.attribute_type,
    availableCount: benefit.available_count,
    refreshFrequency: benefit.refresh_frequency,
    icon: benefit.icon,
  };
}

const groupOf = ({ group }: Subscription) => ({
  _id: group?._id ?? '',
  name: group?.name ?? '',
  isActive: group?.is_active,
});

/** A plan of the partner bank or of an employer, as the membership pages show it. */
export function toPlanSummary(plan: Subscription, isCorporate = false) {
  const summary = plan.plan_summary?.[0];
  return {
    _id: plan._id ?? '',
    name: plan.name ?? '',
    planId: plan.plan_id ?? '',
    benefitsWorth: plan.benefits_worth ?? '',
    activationModes: plan.activation_modes,
    price: plan.price,
    minTransactionValue: summary?.min_transaction_value,
    upgradeTransactionValue: summary?.upgrade_transaction_value,
    status: plan.status ?? '',
    subscriptionStatus: plan.subscriptionStatus ?? '',
    subscriptionEndDate: plan.subscriptionEndDate ?? '',
    isActive: plan.subscriptionStatus === 'active',
    group: groupOf(plan),
    benefits: (plan.benefits ?? []).map((one) => ({ ...benefitOf(one), cmsIdentifier: one.cms_identifier })),
    coupons: plan.coupons ?? [],
    isCorporate,
    corporateIcon: (isCorporate && plan.group_logo_url?.mobile_version) || '',
  };
}

/** How often a benefit can still be used; nothing where that is not known. */
export const usesLeft = (plans: PlansByGroup, benefitId: string) =>
  Object.values(plans)
    .flatMap((held) => held ?? [])
    .flatMap(({ benefits }) => benefits ?? [])
    .find(({ _id }) => _id === benefitId)?.available_count;

/** The Orvana membership. */
export const toOrvanaPlan = (plan: Subscription) => ({
  _id: plan._id,
  name: plan.name,
  planId: plan.plan_id,
  activationModes: plan.activation_modes,
  status: plan.status,
  subscriptionStatus: plan.subscriptionStatus,
  subPlanIds: plan.sub_plan_ids,
  planSummary: (plan.plan_summary ?? []).map((one) => ({
    price: one.price,
    renewMode: one.renew_mode,
    starterPack: Boolean(one.starter_pack),
    benefitsWorth: one.benefits_worth,
    availableForTrial: Boolean(one.available_for_trial),
    specialPriceEnabled: one.special_price_enabled,
    subPlanId: one.subPlanId,
    durationInMonth: one.durationInMonth,
    currentSellingPrice: one.currentSellingPrice,
    icon: one.icon,
  })),
  groupDetails: groupOf(plan),
  benefits: (plan.benefits ?? []).map(benefitOf),
  endDate: plan.subscriptionEndDate,
  startDate: plan.start_date,
});

export type PartnerSubscription = ReturnType<typeof toPlanSummary>;
export type OrvanaSubscription = ReturnType<typeof toOrvanaPlan>;
export type OrvanaBenefit = ReturnType<typeof benefitOf>;

/** "GOLD" of the partner bank's "GOLD+ PLAN". */
export const levelOf = (planName: string) => /^(.*?)\+/.exec(planName)?.[1] ?? '';

/** What tells how a plan stands, whichever query it came with. */
type Standing = { _id?: Maybe<string>; status?: Maybe<string>; subscriptionStatus?: Maybe<string> };

/** Whether a plan has run out; without an id it is only an offer, whose own status says nothing. */
export const hasEnded = ({ _id, status, subscriptionStatus }: Standing) =>
  (_id ? status : subscriptionStatus)?.toLowerCase() === 'disabled';

/** Whether a plan can be used: it may be an offer, or still wait for its payment. */
export const isRunning = (plan: Standing | null) =>
  Boolean(plan?._id) && plan?.status?.toLowerCase() === 'active';

/** The Orvana membership that counts: one that is still to begin, or has ended, may stand before the running one. */
export const membershipIn = <Plan extends Standing>({ VELORA: held }: Record<string, Maybe<Plan[]>>) =>
  held?.find((plan) => isRunning(plan)) ?? held?.[0];

/** The plans that a plan can be exchanged for, the highest first. */
export function upgradesOf({ can_upgrade_to: next }: Subscription): Subscription[] {
  return next?._id ? [...upgradesOf(next), next] : [];
}

/** The plans that an employer pays for. */
export const corporatePlansOf = <Plan>(plans: Record<string, Maybe<Plan[]>>) =>
  Object.entries(plans).flatMap(([group, held]) => (ownGroups.includes(group) ? [] : (held ?? [])));

export const withGroup = (plans: Maybe<Subscription[]>) => (plans ?? []).filter(({ group }) => group);

/** Packages of consultations that the user can still draw on. */
export const consultPackagesOf = ({ VELORA_CONSULT: packages }: PlansByGroup) =>
  (packages ?? []).filter(
    ({ plan_vertical, status = '', is_one_tap_consultation_plan: isOneTap }) =>
      plan_vertical === 'Consult' && ['deferred_active', 'active'].includes(status) && !isOneTap,
  );

/** The vaccination that an employer pays for, with the plan that it belongs to. */
export const vaccinationIn = (plans: Subscription[]) =>
  plans
    .flatMap((plan) => (plan.benefits ?? []).map((benefit) => ({ plan, benefit })))
    .findLast(({ benefit }) => benefit.cta_action?.meta?.action === VACCINATION);
