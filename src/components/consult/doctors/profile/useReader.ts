/*
 * Combines the patient, the family and the membership into the reader that profile and search
 * events share. A user who has chosen a plan but has no subscription yet gets `isMember` false and
 * `hasChosenPlan` true.
 */
import { useSelector } from 'react-redux';
import { useAllCurrentPatients } from '@/app/providers/patients';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import type { Reader } from './events';

/** Who looks at the profile, as events tell it. */
export function useReader(): Reader {
  const { currentPatient: patient, allCurrentPatients: family } = useAllCurrentPatients();
  const membership = useSelector(orvanaMembershipSelector);
  return {
    patient,
    family,
    isMember: Boolean(membership.orvanaSubscriptionId),
    planType: membership.orvanaSubPlanId,
    hasChosenPlan: Boolean(membership.orvanaPlanSelected),
  };
}
