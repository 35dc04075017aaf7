import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import type { EditProfileParams } from '@/components/shared/people/editProfileParams';
import type { Patient } from '@/providers/appCommonValues';
import { useAllCurrentPatients } from '@/providers/patients';
import { addMemberClicked, memberAdded } from './events';

/** The choice of who is vaccinated, which the page asks for first. */
export function usePatientChoice(patient: Patient | undefined, onChoose: (patient: Patient) => void) {
  const navigation = useNavigation<Navigation>();
  const isFocused = useIsFocused();
  const { currentPatient, allCurrentPatients: family } = useAllCurrentPatients();
  const [isAsked, setIsAsked] = useState(false);

  const isNew = !family.some(({ uhid }) => uhid);

  function takeNew(added: Patient) {
    onChoose(added);
    const isComplete = Boolean(added.dateOfBirth && added.gender);
    setIsAsked(isComplete || added.id === currentPatient?.id);
    memberAdded(patient);
  }

  return {
    isOpen: isFocused && !isNew && (isAsked || !patient),
    /** The hospital does not know the user yet: they complete their own profile first. */
    isNew,
    ask: () => setIsAsked(true),
    close: () => setIsAsked(false),
    choose(chosen: Patient) {
      setIsAsked(false);
      onChoose(chosen);
    },
    addMember() {
      setIsAsked(false);
      const params: EditProfileParams & { isPoptype: boolean } = {
        isEdit: false,
        isPoptype: true,
        mobileNumber: currentPatient?.mobileNumber ?? undefined,
        onNewProfileAdded: ({ profileData }) => profileData && takeNew(profileData),
        isForVaccination: true,
      };
      navigation.navigate(AppRoutes.EditProfile, params);
      addMemberClicked(patient);
    },
  };
}
