/*
 * Gathers what is known about the user from the patients, the app's common data, the consult data
 * and the membership in the store into one Reader. The hook holds no state of its own and builds a
 * new object on each render, so the object itself is a poor effect dependency.
 */
import { useSelector } from 'react-redux';
import type { Patient } from '@/providers/appCommonValues';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useConsultData } from '@/providers/ConsultData';
import { useAllCurrentPatients } from '@/providers/patients';
import type { LocationDetails } from '@/helpers/address';
import type { Membership } from '@/helpers/analytics/membership';
import { holdsMembership, orvanaMembershipSelector } from '@/store/orvanaMembership/slice';

/** Who looks for a doctor, as every event on the way tells it. */
export type Reader = {
  patient?: Patient;
  family: readonly Patient[];
  membership: Membership;
  isMember: boolean;
  planType: string;
  /**
   * The second field counts only where consultationPlan is null or undefined; an empty text there
   * already gives false.
   */
  hasChosenPlan: boolean;
  /**
   * Null without a known location, so readers such as bookingInput reach into it with optional
   * chaining.
   */
  place: LocationDetails | null;
  /** The consult home that the user came through. */
  home: { isNew: boolean; tab: string; hasPackages: boolean };
};

/**
 * Needs the redux store and the providers behind these hooks above it.
 */
export function useReader(): Reader {
  const { currentPatient: patient, allCurrentPatients: family } = useAllCurrentPatients();
  const { locationDetails: place } = useAppCommonData();
  const membership = useSelector(orvanaMembershipSelector);
  const isMember = useSelector(holdsMembership);
  const { isNewConsultHomeScreen, newConsultHomeTabTitle, otherConsultPackages } = useConsultData();
  return {
    patient,
    family,
    membership,
    isMember,
    planType: membership.orvanaSubPlanId,
    hasChosenPlan: Boolean(membership.consultationPlan ?? membership.orvanaPlanSelected),
    place,
    home: {
      isNew: isNewConsultHomeScreen,
      tab: newConsultHomeTabTitle,
      hasPackages: Boolean(otherConsultPackages && otherConsultPackages.length > 0),
    },
  };
}
