/*
 * Collects the user, the place, the membership and the state of the consult home from providers
 * and store into one object for the events of the list. The caller's parameters, criteria and tab
 * pass through unchanged, and the opening mode is derived from the parameters. It runs anew on
 * each render, so the facts are those of that render.
 */
import { useSelector } from 'react-redux';
import { useAppCommonData } from '@/app/providers/AppCommonData';
import { useConsultData } from '@/app/providers/ConsultData';
import { useAllCurrentPatients } from '@/app/providers/patients';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import type { Facts } from './events';
import type { Criteria, Tab } from './model';
import { openingModeOf, type ListingParams } from './params';

/** Gathers what the events of the list need. */
export function useFacts(params: ListingParams, criteria: Criteria, tab: Tab): Facts {
  const { currentPatient: patient, allCurrentPatients: family } = useAllCurrentPatients();
  const { locationDetails: place } = useAppCommonData();
  const { orvanaSubscriptionId, orvanaSubPlanId, orvanaPlanSelected } = useSelector(orvanaMembershipSelector);
  const { isNewConsultHomeScreen, newConsultHomeTabTitle, otherConsultPackages } = useConsultData();
  // Missing values become plain booleans here: an absent or empty list of packages gives
  // `hasPackages` false.
  return {
    patient,
    family,
    place,
    membership: {
      isMember: Boolean(orvanaSubscriptionId),
      plan: orvanaSubPlanId,
      isPlanAdded: Boolean(orvanaPlanSelected),
    },
    home: {
      isNew: isNewConsultHomeScreen,
      tab: newConsultHomeTabTitle,
      hasPackages: Boolean(otherConsultPackages && otherConsultPackages.length > 0),
    },
    params,
    openingMode: openingModeOf(params),
    criteria,
    tab,
  };
}
