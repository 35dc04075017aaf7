import type { ConsultPackageDetails } from '@/api/contentTypes';

/** What is sold to everybody, and the plan that is chosen at first; nothing when the package has no plans. */
export function onSale(answer: ConsultPackageDetails) {
  const { Packagedata, Plandata } = answer;
  if (!Packagedata || !Plandata?.length) return undefined;
  const plans = Plandata.filter((plan) => !plan.PlanIsCorporate);
  const preselected = plans.findIndex((plan) => plan.PlanPreSelected);
  const selected = plans.length > 1 ? Math.max(preselected, 0) : plans.length - 1;
  return { details: { ...answer, Plandata: plans }, selected };
}
