import type { ConsultPackageDetails } from '@/api/contentTypes';

/** The package without plans for companies, and the plan that is chosen at first; undefined without any plans. */
export function onSale(answer: ConsultPackageDetails) {
  const { Packagedata, Plandata } = answer;
  if (!Packagedata || !Plandata?.length) return undefined;
  const plans = Plandata.filter((plan) => !plan.PlanIsCorporate);
  const preselected = plans.findIndex((plan) => plan.PlanPreSelected);
  const selected = plans.length > 1 ? Math.max(preselected, 0) : plans.length - 1;
  return { details: { ...answer, Plandata: plans }, selected };
}
