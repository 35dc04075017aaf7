import type { OrvanaSubscription } from '@/helpers/membership/heldPlans';

/** How often a doctor may still call the member this month. */
export function doctorCallBenefit(membership: OrvanaSubscription | null) {
  const benefit = membership?.benefits.find(({ benefitCtaAction: { type } }) => type === 'CALL_API');
  return { id: benefit?._id ?? '', callsLeft: benefit?.availableCount ?? 0 };
}

export const EXHAUSTED =
  'Hey, looks like you have exhausted the monthly usage limit for this benefit. If you feel this is an error, please raise a ticket on the Help section.';
