/*
 * Works out the patient of the visit and keeps track of which dialog is open for picking another.
 * An explicit choice wins over the application's current patient, who counts only when at least
 * one profile passes the filters. A newly added member goes through take just like any other
 * choice.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import type { NewProfileRecord } from '@/components/shared/people/signUpForm/useSignUpForm';
import { checkUhidForAllPatient, filteredPatientsList } from '@/helpers/labTests/patients';
import type { Patient } from '@/providers/appCommonValues';
import { useAllCurrentPatients } from '@/providers/patients';

/** For whom the visit is, and the ways to somebody else. */
export function useBookingPatient(onOther: () => void) {
  const navigation = useNavigation<Navigation>();
  const { allCurrentPatients: family, currentPatient } = useAllCurrentPatients();
  const profiles = filteredPatientsList(checkUhidForAllPatient(family));
  const [chosen, setChosen] = useState<Patient>();
  const [isManual, setIsManual] = useState(false);
  const [opened, setOpened] = useState<'list' | 'signUp'>();
  const [formsNeeded, setFormsNeeded] = useState(0);
  // The page names nobody whom the hospital does not know yet, and so books for nobody either.
  const patient = chosen ?? (profiles.length ? (currentPatient ?? undefined) : undefined);

  // The id is compared with the patient from before this choice. Taking the same person again
  // closes the dialog but does not call onOther, so the caller keeps what it holds for them.
  function take(other: Patient) {
    setOpened(undefined);
    setChosen(other);
    if (other.id !== patient?.id) onOther();
  }

  function addMember() {
    setOpened(undefined);
    navigation.navigate(AppRoutes.EditProfile, {
      isEdit: false,
      mobileNumber: currentPatient?.mobileNumber,
      onNewProfileAdded: ({ profileData }: Partial<NewProfileRecord>) => profileData && take(profileData),
    });
  }

  return {
    patient,
    isManual,
    profileCount: profiles.length,
    opened,
    formsNeeded,
    take,
    addMember,
    close: () => setOpened(undefined),
    // With a patient the list opens; with profiles but no patient the user goes straight to adding
    // a member; without profiles the sign-up form opens.
    change() {
      setIsManual(true);
      if (patient) setOpened('list');
      else if (profiles.length) addMember();
      else {
        setOpened('signUp');
        // Goes up with each opening of the form, so 0 means that it has not been needed yet.
        setFormsNeeded((count) => count + 1);
      }
    },
  };
}

export type BookingPatient = ReturnType<typeof useBookingPatient>;
