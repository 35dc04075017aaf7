/*
 * Reads and writes a patient's blood glucose readings and the programme recommendations. Each
 * function pairs one GraphQL document with its variables and returns the client's promise
 * untouched, so failures are left to the caller. Nothing is checked or converted on the way.
 */
import type { VeloraClient } from '@/graphql/client/client';
import {
  GET_ALL_PATIENT_BLOOD_GLUCOSE_HISTORY,
  GET_BLOOD_GLUCOSE_READING_COUNT,
  GET_PATIENT_BLOOD_GLUCOSE_HISTORY,
  GET_PATIENT_PROGRAM_RECOMMENDATIONS,
  SAVE_BLOOD_GLUCOSE_VALUES,
  UPDATE_BLOOD_GLUCOSE_READING,
} from '@/graphql/documents/records/glucose';
import type { VariablesOf } from '@/graphql/graphql';

export const fetchProgramRecommendationsForPatient = (client: VeloraClient, patientId: string) =>
  client.query({ query: GET_PATIENT_PROGRAM_RECOMMENDATIONS, variables: { patientId } });

export const getGlucoseReadingsCountForPatient = (client: VeloraClient, patientId: string) =>
  client.query({ query: GET_BLOOD_GLUCOSE_READING_COUNT, variables: { patientId } });

export const saveBloodGlucoseParametersForPatient = (
  client: VeloraClient,
  saveBloodGlucoseInput: VariablesOf<typeof SAVE_BLOOD_GLUCOSE_VALUES>['saveBloodGlucoseInput'],
) => client.mutate({ mutation: SAVE_BLOOD_GLUCOSE_VALUES, variables: { saveBloodGlucoseInput } });

/**
 * Needs the reading's `id` as well as the patient's. Only the medicine flag and the symptoms are
 * sent, so a measured value cannot be corrected through this call.
 */
export const updateBloodGlucoseReadingForPatient = (
  client: VeloraClient,
  id: string,
  patientId: string,
  isMedicineTaken: boolean,
  symptoms: string[],
) =>
  client.mutate({
    mutation: UPDATE_BLOOD_GLUCOSE_READING,
    variables: { id, patientId, isMedicineTaken, symptoms },
  });

export const getPatientBloodGlucoseDetails = (
  client: VeloraClient,
  variables: VariablesOf<typeof GET_PATIENT_BLOOD_GLUCOSE_HISTORY>,
) => client.query({ query: GET_PATIENT_BLOOD_GLUCOSE_HISTORY, variables });

/**
 * Despite its name it runs the history query for all patients' readings, limited by two dates that
 * go out as the texts given.
 */
export const getAllPatientGlucoseCount = (
  client: VeloraClient,
  patientId: string,
  fromDate: string,
  toDate: string,
) =>
  client.query({
    query: GET_ALL_PATIENT_BLOOD_GLUCOSE_HISTORY,
    variables: { patientId, fromDate, toDate },
  });
