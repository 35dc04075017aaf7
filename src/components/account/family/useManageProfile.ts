/*
 * Gathers what a page about the family needs: the arranged members, the loading and failure
 * states, and the ways to other screens. The family is loaded only while neither provider knows
 * it. The arranged profiles go along as a parameter when a linking screen is opened.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Navigation } from '@/common/navigation';
import type { Patient } from '@/providers/appCommonValues';
import { useAuth } from '@/providers/Auth';
import { useAllCurrentPatients } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import { useLoad } from '@/helpers/useLoad';
import { arrangeFamily, isPerson } from './model';

export function useManageProfile() {
  const navigation = useNavigation<Navigation>();
  const { allCurrentPatients, currentPatient } = useAllCurrentPatients();
  const { allPatients, getPatientApiCall } = useAuth();
  const [isFailureRead, setIsFailureRead] = useState(false);
  // An empty array in allPatients is truthy too, so it counts as known and starts no load.
  const isKnown = allCurrentPatients.length > 0 || !!allPatients;
  const { state } = useLoad('ManageProfile_family', () => getPatientApiCall(), { isWanted: !isKnown });
  // Once the family is known from elsewhere, an earlier failed load no longer matters.
  const hasFailed = !isKnown && state === 'failed';

  // The hospital's own entry is taken out first; otherwise it would count in isAllBound and travel
  // on to the linking screen.
  const family = arrangeFamily(allCurrentPatients.filter(isPerson));
  const profiles = family.members.map(({ profile }) => profile);
  const { mobileNumber } = currentPatient ?? {};
  // Gives back a handler, with the action fixed now and the profiles in the order in which this
  // page shows them.
  const openLinking = (action: 'firstlink' | 'link' | 'delink') => () =>
    navigation.navigate(AppRoutes.LinkUHID, { action, profiles });

  return {
    family,
    isLoading: !isKnown && state === 'loading',
    hasFailed,
    showsFailure: hasFailed && !isFailureRead,
    // This only hides the message: hasFailed stays true, so the page can still tell that there is
    // no family to show.
    closeFailure: () => setIsFailureRead(true),
    hasHospitalId: !!currentPatient?.uhid,
    goBack: () => navigation.goBack(),
    edit: (profileData: Patient) =>
      navigation.navigate(AppRoutes.EditProfile, { isEdit: true, profileData, mobileNumber }),
    add: () => navigation.navigate(AppRoutes.EditProfile, { isEdit: false, mobileNumber }),
    linkFirst: openLinking('firstlink'),
    link: openLinking('link'),
    delink: openLinking('delink'),
    readMore: () => navigation.navigate(AppRoutes.ReadMoreLinkUHID),
  };
}
