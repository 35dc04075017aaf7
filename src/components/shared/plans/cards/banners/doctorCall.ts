type Benefit = {
  _id?: string | null;
  availableCount?: number | null;
  benefitCtaAction?: { type?: string | null } | null;
};

/** How often a doctor may still call the member this month. */
export function doctorCallBenefit(membership: Record<string, unknown> | null) {
  const benefits = (membership?.benefits ?? []) as Benefit[];
  const benefit = benefits.find(({ benefitCtaAction }) => benefitCtaAction?.type === 'CALL_API');
  return { id: benefit?._id ?? '', callsLeft: benefit?.availableCount ?? 0 };
}

export const EXHAUSTED =
  'Hey, looks like you have exhausted the monthly usage limit for this benefit. If you feel this is an error, please raise a ticket on the Help section.';
