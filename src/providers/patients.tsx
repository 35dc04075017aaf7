import { useAppCommonData } from './AppCommonData';
import { useAuthContext } from './Auth';
import { choosePatient } from './choosePatient';

/** The family's profiles, and who is selected among them. */
export function useAllCurrentPatients() {
  const { savePatientDetails, savePatientDetailsWithHistory } = useAppCommonData();
  const { currentPatientId, phrCurrentPatientID, setCurrentPatientId, setCurrentPHRPatientId } =
    useAuthContext();
  return {
    allCurrentPatients: savePatientDetails,
    currentPatient: choosePatient(savePatientDetails, currentPatientId),
    currentPatientWithHistory: choosePatient(savePatientDetailsWithHistory, currentPatientId),
    phrCurrentPatient: savePatientDetails.find((patient) => patient.id === phrCurrentPatientID),
    profileAllPatients: savePatientDetails.filter((patient) => patient.isLinked === false),
    currentPatientId,
    currentPHRPatientId: phrCurrentPatientID,
    setCurrentPatientId,
    setCurrentPHRPatientId,
  };
}

export const useCurrentPatient = () => useAllCurrentPatients().currentPatient;

/** Whom of the family an order, appointment or record is about; where nobody is named, the selected patient. */
export function usePatientOf(patientId: string | null | undefined) {
  const { allCurrentPatients, currentPatient } = useAllCurrentPatients();
  return allCurrentPatients.find(({ id }) => id === patientId) ?? currentPatient;
}
