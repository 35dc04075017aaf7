/*
 * Keeps track of the patient for whom a doctor is to call. The chosen patient lives in the cart's
 * slice of the store, while the open flag and a newly added patient are local to the hook. A
 * choice goes to the store first and then to the server, and canProceed waits for both.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import type { NewProfileRecord } from '@/components/shared/people/signUpForm/useSignUpForm';
import { AppConfig } from '@/config/AppConfig';
import type { Patient } from '@/providers/appCommonValues';
import { useAllCurrentPatients } from '@/providers/patients';
import { pharmacyCartSelector, setConsultProfile } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { useCartChange } from '../../cart/shared/useCartChange';

/** A doctor's call in place of a prescription: for whom it is, as the cart is told. */
export function useConsultation(onProceed: () => void) {
  const navigation = useNavigation<Navigation>();
  const { allCurrentPatients: family, currentPatient } = useAllCurrentPatients();
  const { cartPrescriptionType, consultProfile, serverCartLoading } = useSelector(pharmacyCartSelector);
  const change = useCartChange();
  const [isOpen, setIsOpen] = useState(false);
  // Kept apart because a new patient may lack the uhid by which the family is filtered. The list
  // leaves out the family's entry of the same id, so the patient appears once, at the end.
  const [added, setAdded] = useState<Patient>();

  async function choose(profile: Patient) {
    store.dispatch(setConsultProfile(profile));
    const answer = await change('SET_PRESCRIPTION_TYPE', { prescriptionType: 'CONSULT' });
    // Read from the store, as consultProfile in this closure is from an earlier render. If one
    // patient's save fails after a second was pressed, the second stays chosen.
    const isStillChosen = pharmacyCartSelector(store.getState()).consultProfile?.id === profile.id;
    if (!answer && isStillChosen) store.dispatch(setConsultProfile(null));
  }

  // Opens the sheet again, since addPatient closes it before leaving for the profile screen.
  function takeNew({ profileData }: NewProfileRecord) {
    setAdded(profileData);
    setIsOpen(true);
    void choose(profileData);
  }

  return {
    isOpen,
    open: () => setIsOpen(true),
    close: () => setIsOpen(false),
    // The hospital knows a patient by the number that it has given; a new one may still be without.
    profiles: [...family.filter(({ id, uhid }) => uhid && id !== added?.id), ...(added ? [added] : [])],
    chosenId: consultProfile?.id,
    choose: (profile: Patient) => void choose(profile),
    takeNew,
    addPatient() {
      setIsOpen(false);
      navigation.navigate(AppRoutes.EditProfile, {
        isEdit: false,
        mobileNumber: currentPatient?.mobileNumber,
        onNewProfileAdded: takeNew,
      });
    },
    canProceed: Boolean(consultProfile?.id) && cartPrescriptionType === 'CONSULT' && !serverCartLoading,
    proceed() {
      onProceed();
      setIsOpen(false);
      if (AppConfig.Configuration.REDIRECT_TO_REVIEW_CART_SCREEN === true)
        navigation.navigate(AppRoutes.ReviewPharmacyCart);
    },
  };
}

export type Consultation = ReturnType<typeof useConsultation>;
