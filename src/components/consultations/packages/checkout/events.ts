/*
 * Reports a press of the pay button to CleverTap, with attributes drawn from the buyer and from
 * the plan chosen on the page.
 */
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { getAge } from '@/helpers/dates';
import type { Patient } from '@/providers/appCommonValues';
import { aboutBuyer, aboutPlan } from '../events';
import type { PackageCheckoutParams } from '../types';

export function payPressed(
  buyer: Patient | undefined,
  { packageDetailData, selectedPlanIndex }: PackageCheckoutParams,
) {
  // A missing list or an index outside it gives undefined; the event is still sent, only without
  // the details of a plan.
  const plan = packageDetailData.Plandata?.[selectedPlanIndex];
  // The order of the entries matters: 'Patient age' stands after the spread and so replaces the
  // rounded age from aboutBuyer. 'Plan Price' is the list price, not the final price that is
  // charged.
  postCleverTapEvent(CleverTapEventName.CONSULT_PACKAGE_PAY_BUTTON_CLICKED, {
    ...aboutBuyer(buyer),
    'Patient age': getAge(buyer?.dateOfBirth),
    ...aboutPlan(packageDetailData, plan),
    'Plan Price': plan?.PlanActualPrice,
  });
}
