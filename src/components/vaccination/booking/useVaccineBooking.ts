import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { vaccineBooking } from '@/config/strings/vaccination';
import type { Patient } from '@/providers/appCommonValues';
import { useAllCurrentPatients } from '@/providers/patients';
import { brokenRule, lacksVaccine } from './model';
import type { VaccineBookingParams } from './params';
import { usePageScroll } from './usePageScroll';
import { usePatientChoice } from './usePatientChoice';
import { useSubmission } from './useSubmission';
import { useWish } from './useWish';

export function useVaccineBooking() {
  const { params = {} } = useRoute<RouteProp<{ VaccineBookingScreen: VaccineBookingParams | undefined }>>();
  const navigation = useNavigation<Navigation>();
  const choice = useWish(params);
  const submission = useSubmission();
  const scroll = usePageScroll();
  const [isConfirming, setIsConfirming] = useState(false);
  const { wish, site, slot } = choice;
  const { allCurrentPatients: family } = useAllCurrentPatients();
  // Another phone may have deleted them since.
  const patient = family.find(({ id }) => id === wish.patient?.id);

  function showDetails() {
    setIsConfirming(false);
    submission.forgetWarning();
  }
  const person = usePatientChoice(patient, (chosen: Patient) => {
    choice.change({ patient: chosen, dose: vaccineBooking.title_dose_1, city: '', vaccine: '' });
    showDetails();
  });

  /** While a booking is sent the page stays open: the user has to learn whether it worked. */
  const goBack = () => {
    if (!submission.isBusy) navigation.goBack();
  };
  useBackPress(submission.isBusy, () => {});

  return {
    params,
    choice,
    patient,
    person,
    scroll,
    submission,
    goBack,
    openHelp: () => navigation.navigate(AppRoutes.MobileHelp),
    /** What the user is asked to confirm; nothing while there are details to choose. */
    confirmed: isConfirming && slot ? { wish, site, slot, params } : undefined,
    canProceed:
      Boolean(wish.dose && site.name && site.date && slot) && !lacksVaccine(wish) && !brokenRule(wish),
    proceed() {
      scroll.toTop();
      setIsConfirming(true);
    },
    edit() {
      choice.setSlot(undefined);
      // Slots may have been taken since they were loaded.
      choice.slots.retry();
      showDetails();
    },
  };
}

export type VaccineBooking = ReturnType<typeof useVaccineBooking>;
