/*
 * Keeps whether the page is asking for a person and hands each choice to `onChoose`; the chosen
 * patient stays with the caller. A choice comes from the sheet or, by way of the profile screen,
 * from `takeNew`.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useSwitchPatient } from '@/components/shared/people/useSwitchPatient';
import type { EditProfileParams } from '@/components/shared/people/editProfileParams';
import type { Patient } from '@/providers/appCommonValues';
import { useAllCurrentPatients } from '@/providers/patients';
import { addMemberClicked, memberAdded } from './events';

/** The choice of who is vaccinated, which the page asks for first. */
export function usePatientChoice(patient: Patient | undefined, onChoose: (patient: Patient) => void) {
  const navigation = useNavigation<Navigation>();
  const isFocused = useIsFocused();
  const { currentPatient } = useAllCurrentPatients();
  const switchPatient = useSwitchPatient();
  const [isAsked, setIsAsked] = useState(false);

  function takeNew(added: Patient) {
    onChoose(added);
    const isCurrent = added.id === currentPatient?.id;
    const isComplete = Boolean(added.dateOfBirth && added.gender);
    if (isComplete && !isCurrent) switchPatient(added);
    // A new member with a date of birth and a gender opens the sheet again, already chosen. An
    // incomplete one does so only if it is the current patient.
    setIsAsked(isComplete || isCurrent);
    memberAdded(patient);
  }

  // Without a patient the sheet stays open whatever `close` does. Losing focus hides it while
  // another screen is in front.
  return {
    isOpen: isFocused && (isAsked || !patient),
    ask: () => setIsAsked(true),
    close: () => setIsAsked(false),
    choose(chosen: Patient) {
      setIsAsked(false);
      onChoose(chosen);
    },
    addMember() {
      setIsAsked(false);
      const params: EditProfileParams = {
        isEdit: false,
        mobileNumber: currentPatient?.mobileNumber ?? undefined,
        // Without profile data nothing changes, and the earlier choice stays.
        onNewProfileAdded: ({ profileData }) => profileData && takeNew(profileData),
        isForVaccination: true,
      };
      navigation.navigate(AppRoutes.EditProfile, params);
      addMemberClicked(patient);
    },
  };
}
