import type { PartnerSubscription } from '@/helpers/membership/heldPlans';

/** "GOLD+ PLAN" as it reads in a sentence. */
export const shownPlanName = (name = '') => name.charAt(0).toUpperCase() + name.slice(1).toLowerCase();

/**
 * What the page of a partner bank's plan shows: a higher plan that the user can still reach, or the plan that they have.
 * The amount that unlocks a higher plan stands in the plan before it.
 */
export function partnerPage(
  planName: string,
  held: PartnerSubscription | null,
  upgrades: readonly PartnerSubscription[],
) {
  const at = upgrades.findIndex(({ name }) => name === planName);
  const tier = planName ? upgrades[at] : undefined;
  if (tier) {
    const before = at > 0 ? upgrades[at - 1] : held;
    return { kind: 'upgrade', plan: tier, unlockAmount: before?.upgradeTransactionValue ?? 0 } as const;
  }
  const plan = planName && held?.name === planName ? held : undefined;
  return plan?.isActive ? ({ kind: 'active', plan } as const) : ({ kind: 'inactive', plan } as const);
}

export type PartnerPage = ReturnType<typeof partnerPage>;

/** Benefits that can be used up. */
export const countedBenefits = ({ benefits }: PartnerSubscription) =>
  benefits.filter(({ attributeType }) => attributeType?.type !== 'unlimited');

/** The word on a benefit's control; some have none. */
export function controlLabel(label?: string | null) {
  const text = label?.toUpperCase() ?? '';
  return text === 'NULL' ? '' : text;
}
