/*
 * Joins the family's profiles from one context with the selected ids from another. Nothing is
 * stored here: who is selected is worked out at each render and so follows both.
 */
import { useAppCommonData } from './AppCommonData';
import type { Patient } from './appCommonValues';
import { useAuthContext } from './Auth';

/**
 * An id that matches nobody falls back to the primary profile, so `currentPatient` can have
 * another id than `currentPatientId`. Without an id nobody is selected, even if the family is
 * loaded.
 */
const choose = (patients: Patient[], id: string | null) =>
  id
    ? (patients.find((patient) => patient.id === id) ?? patients.find((patient) => patient.isUhidPrimary))
    : undefined;

/** The family's profiles, and who is selected among them. */
export function useAllCurrentPatients() {
  const { savePatientDetails, savePatientDetailsWithHistory } = useAppCommonData();
  const { currentPatientId, phrCurrentPatientID, setCurrentPatientId, setCurrentPHRPatientId } =
    useAuthContext();
  return {
    allCurrentPatients: savePatientDetails,
    currentPatient: choose(savePatientDetails, currentPatientId),
    currentPatientWithHistory: choose(savePatientDetailsWithHistory, currentPatientId),
    phrCurrentPatient: savePatientDetails.find((patient) => patient.id === phrCurrentPatientID),
    profileAllPatients: savePatientDetails.filter((patient) => patient.isLinked === false),
    currentPatientId,
    currentPHRPatientId: phrCurrentPatientID,
    setCurrentPatientId,
    setCurrentPHRPatientId,
  };
}

export const useCurrentPatient = () => useAllCurrentPatients().currentPatient;
