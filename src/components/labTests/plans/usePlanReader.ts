/*
 * Joins a plan with the patients and the plan validity held in shared state. The returned function
 * keeps the values of the render that made it, so take it afresh at each render.
 */
import { useSelector } from 'react-redux';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { useAllCurrentPatients } from '@/providers/patients';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';

/** Whom and which plan the events of the membership are about. */
export function usePlanReader() {
  const { currentPatient, allCurrentPatients } = useAllCurrentPatients();
  const { orvanaPlanValidity } = useSelector(orvanaMembershipSelector);
  return (plan: MembershipPlan | undefined) => ({
    currentPatient,
    allCurrentPatients,
    orvanaPlanValidity,
    orvanaData: plan,
  });
}
