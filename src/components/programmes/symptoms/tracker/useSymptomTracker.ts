/*
 * Keeps the state of the symptom tracker and the steps that change it. `begin`,
 * `startConversation`, `showReport` and `restart` move the stage, while the layer opens and closes
 * independently of it. The patient is worked out from the state and feeds the address lookup;
 * patient and address together feed the booking of tests.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useSwitchPatient } from '@/components/shared/people/useSwitchPatient';
import { symptomChecker } from '@/config/strings/symptomChecker';
import type { Patient } from '@/providers/appCommonValues';
import { useCurrentPatient } from '@/providers/patients';
import { infoClicked, otherMemberClicked } from './events';
import { SymptomTrackerStage, type Finding, type Stage } from './model';
import { useLabTestBooking } from './useLabTestBooking';
import { usePatientAddress } from './usePatientAddress';

const { INTRO, PATIENT_SELECTION, WEBVIEW_REDIRECTION, LOAD_SUMMARY } = SymptomTrackerStage;

export function useSymptomTracker() {
  const navigation = useNavigation<Navigation>();
  const current = useCurrentPatient();
  const switchPatient = useSwitchPatient();
  const [stage, setStage] = useState<Stage>(INTRO);
  const [layer, setLayer] = useState<'patients' | 'steps'>();
  const [isLoading, setLoading] = useState(false);
  const [finding, setFinding] = useState<Finding>({ chatId: '', report: {} });
  const [chosen, setChosen] = useState<Patient>();
  // Until somebody is chosen here, the tracker follows the current patient of the app. After that,
  // a change elsewhere no longer has an effect.
  const patient = chosen ?? current;
  const address = usePatientAddress(patient);
  const bookTests = useLabTestBooking({ patient, address, setLoading });

  const closeLayer = () => setLayer(undefined);

  return {
    stage,
    layer,
    patient,
    finding,
    isLoading,
    setLoading,
    bookTests,
    closeLayer,
    showSteps() {
      setLayer('steps');
      infoClicked(current);
    },
    changePatient() {
      otherMemberClicked(current);
      setLayer('patients');
    },
    // Unlike `take`, this also calls `switchPatient` and closes the sheet; `take` changes the
    // patient of the tracker alone.
    choose(member: Patient) {
      switchPatient(member);
      setChosen(member);
      closeLayer();
    },
    /** Takes somebody and leaves the question for whom it is open. */
    take: setChosen,
    // The sheet is closed first because this screen stays mounted below the profile form and would
    // otherwise still show it on return. The form gets `setChosen` as its callback, so the person
    // whom it hands back becomes the patient.
    addPatient() {
      closeLayer();
      navigation.navigate(AppRoutes.EditProfile, {
        isEdit: false,
        mobileNumber: current?.mobileNumber,
        screenName: symptomChecker.symptomTracker,
        goBackCallback: setChosen,
      });
    },
    begin: () => setStage(PATIENT_SELECTION),
    startConversation() {
      // The answers stay those of one person, whoever is selected elsewhere meanwhile.
      setChosen(patient);
      setStage(WEBVIEW_REDIRECTION);
    },
    showReport(found: Finding) {
      setFinding(found);
      setStage(LOAD_SUMMARY);
    },
    // The old finding and the chosen patient remain. The finding does no harm, as it is drawn only
    // at the summary, and `showReport` replaces it before that stage is reached again.
    restart: () => setStage(INTRO),
  };
}
