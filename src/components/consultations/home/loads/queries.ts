/*
 * Asks the server for the layout, the specialities, the consulted doctors and the past searches,
 * and unwraps each answer into plain lists. Nothing here catches a failed query, so the error
 * reaches the caller.
 */
import type { VeloraClient } from '@/graphql/client/client';
import {
  GET_HOME_SCREEN_CONFIGURATION,
  GET_PATIENT_PAST_SEARCHES,
} from '@/graphql/documents/consultations/discovery';
import {
  GET_ALL_SPECIALTIES,
  GET_PATIENT_ALL_CONSULTED_DOCTORS,
} from '@/graphql/documents/consultations/doctors';
import { byName, differentDoctors, type Speciality } from '../../doctors/search/model';
import type { Section, Tab } from '../types';

/** The layout of the consultation home, in general or for a segment of users. */
export async function fetchLayout(client: VeloraClient, screenIdentifier?: string | null) {
  const { data } = await client.query({
    query: GET_HOME_SCREEN_CONFIGURATION,
    variables: { screenName: 'consult_home', screenIdentifier },
  });
  // Takes `config` out of the response, so callers get its sections and tabs as lists beside the
  // remaining fields. Without a response both lists are empty.
  const { config, ...about } = data.getScreenConfiguration?.response ?? {};
  return {
    ...about,
    sections: (config?.screen?.sections ?? []) as Section[],
    tabs: (config?.screen?.tab ?? []) as Tab[],
  };
}

export async function fetchSpecialities(client: VeloraClient) {
  const { data } = await client.query({
    query: GET_ALL_SPECIALTIES,
    variables: { specialtyStatus: 'TRUE' },
  });
  const list = data.getAllSpecialties?.filter((one) => one !== null) as Speciality[] | undefined;
  // `toSorted` returns a new array and leaves its source as it was. An answer without a list gives
  // undefined, which callers can tell from an empty list.
  return list?.toSorted(byName);
}

/** The doctors whom a patient has consulted, without repeats. */
export async function fetchConsultedDoctors(client: VeloraClient, patientId: string) {
  const { data } = await client.query({
    query: GET_PATIENT_ALL_CONSULTED_DOCTORS,
    variables: { patientId },
  });
  const appointments = data.getPatientAllAppointments?.appointments ?? [];
  // The inner `?? []` drops appointments that are null or have no doctor before repeats are
  // removed.
  return differentDoctors(appointments.flatMap((one) => one?.doctorInfo ?? []));
}

/** The past searches of a patient; undefined when the answer holds none. */
export async function fetchPastSearches(client: VeloraClient, patientId: string) {
  const { data } = await client.query({
    query: GET_PATIENT_PAST_SEARCHES,
    variables: { patientId },
  });
  return data.getPatientPastSearches?.filter((search) => search !== null);
}
