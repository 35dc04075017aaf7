/*
 * Holds the state behind the confirmation page: for whom the consultation is, whether the selector
 * is open, and whether a booking is running. `book` passes the patient to `bookPackageConsult` and
 * the resulting id to `showBooked`; failures go through `useSaving` to `explain`. Only the id of
 * the chosen person is kept, and the person is looked up in the family at each render.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useShowBooked } from '@/components/shared/booking/booked';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { consultPackages } from '@/config/strings/consultPackages';
import { useClient } from '@/graphql/client/context';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { failureOf, refusalOf } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import type { Patient } from '@/providers/appCommonValues';
import { useAllCurrentPatients } from '@/providers/patients';
import { bookPackageConsult, EXHAUSTED, whyNotBooked, type PackageConsultParams } from './bookConsult';

const SCREEN = 'confirm_package_consult';

/**
 * A patient given here is chosen at the start, ahead of the one the doctor has seen.
 */
export type ConfirmParams = PackageConsultParams & { patient?: Patient };

export function useConfirmConsult(params: ConfirmParams) {
  const navigation = useNavigation();
  const client = useClient();
  const { allCurrentPatients: family, currentPatient } = useAllCurrentPatients();
  const { showVelAlert, hideVelAlert } = useUIElements();
  const showBooked = useShowBooked(SCREEN);
  const [chosenId, setChosenId] = useState(params.patient?.id ?? params.doctor?.consultDetails?.patientId);
  // Another phone may have deleted them since.
  const patient = family.find(({ id }) => id === chosenId);
  const leave = () => navigation.goBack();

  const [isChoosing, setIsChoosing] = useState(false);
  const isFocused = useIsFocused();
  // A ref, as changing it needn't draw anything. It is false on the first run, so opening the page
  // doesn't open the selector; only coming back to it does.
  const wasLeft = useRef(false);
  useEffect(() => {
    // The user comes back from adding a member, whom they can choose now.
    if (isFocused && wasLeft.current) setIsChoosing(true);
    // Must come after the check, which needs the value from the previous change of focus.
    wasLeft.current = !isFocused;
  }, [isFocused]);

  function explain(failure: unknown) {
    const error = failureOf(failure);
    const isExhausted = error.message === EXHAUSTED;
    // Where the back end itself says why it has not booked, nothing has gone wrong.
    if (!refusalOf(error))
      postCTConsultAPIError(currentPatient, SCREEN, 'bookFreeAppointmentForPharmacy', failure);
    // An exhausted benefit leaves nothing to book here, so closing the alert also leaves the page.
    // After other failures the page stays for another try.
    const close = () => {
      hideVelAlert();
      if (isExhausted) leave();
    };
    showVelAlert({
      title: 'Error',
      description: isExhausted ? consultPackages.benefitExhausted : whyNotBooked(error),
      onPressOk: close,
      onPressOutside: isExhausted ? leave : undefined,
    });
  }
  const { isBusy, run } = useSaving(explain);

  return {
    patient,
    isBusy,
    leave,
    isChoosing: isChoosing && isFocused,
    openSelector: () => setIsChoosing(true),
    choose(picked: Patient) {
      setChosenId(picked.id);
      setIsChoosing(false);
    },
    book: () =>
      void run('ConfirmPackageConsult_book', async () => {
        // The button is disabled without a patient; this guards the call itself and narrows the
        // type.
        if (!patient) return;
        const { id, doctorName } = await bookPackageConsult(client, params, patient.id);
        await showBooked(id, { firstName: doctorName, skipAutoQuestions: false });
      }),
  };
}
