/*
 * Carries the requests around a consultation: free slots, rescheduling, the queue, chat messages,
 * presence, searches and the patient's location. The shape of an answer depends on the path it
 * takes. What goes through `logged` arrives one `data` deeper than what the client returns
 * directly, and `getSecretaryDetailsByDoctor` builds the same kind of wrapper by hand.
 * `saveConsultationLocation` returns nothing and reports its own failure.
 */
import type { VeloraClient } from '@/graphql/client/client';
import { GET_APPOINTMENT_DATA } from '@/graphql/documents/consultations/appointments';
import {
  CHECK_IF_RESCHDULE,
  GET_APPOINTMENT_RESCHEDULE_DETAILS,
  UPDATE_APPOINTMENT,
} from '@/graphql/documents/consultations/booking';
import {
  AUTOMATED_QUESTIONS,
  GET_PARTICIPANTS_LIVE_STATUS,
  INSERT_MESSAGE,
} from '@/graphql/documents/consultations/consultRoom';
import { SAVE_SEARCH } from '@/graphql/documents/consultations/discovery';
import {
  GET_SECRETARY_DETAILS_BY_DOCTOR_ID,
  NEXT_AVAILABLE_SLOT,
} from '@/graphql/documents/consultations/doctors';
import type { USER_STATUS } from '@/graphql/enums/consultations';
import type { VariablesOf } from '@/graphql/graphql';
import { deviceType } from '@/graphql/thisDevice';
import { CommonBugFender } from '@/platform/logging';
import { logged } from './logged';

/** The next free times of each doctor; an empty list when the answer has none. */
export async function getNextAvailableSlots(
  client: VeloraClient,
  doctorIds: string[],
  availableDate: string,
) {
  // `logged` puts the client's whole result under `data`, hence `answer.data` below for the fields
  // of the query.
  const { data: answer } = await logged(
    'getNextAvailableSlots',
    client.query({
      query: NEXT_AVAILABLE_SLOT,
      variables: { DoctorNextAvailableSlotInput: { doctorIds, availableDate } },
    }),
  );
  // The list is handed on directly under `data`, so callers of this function read one level less
  // than those of the other logged calls.
  return { data: answer.data.getDoctorNextAvailableSlot?.doctorAvailalbeSlots ?? [] };
}

export const checkIfRescheduleAppointment = (
  client: VeloraClient,
  existAppointmentId: string,
  rescheduleDate: string,
) =>
  logged(
    'checkIfRescheduleAppointment',
    client.query({
      query: CHECK_IF_RESCHDULE,
      variables: { existAppointmentId, rescheduleDate },
    }),
  );

export const getAppointmentDataDetails = (client: VeloraClient, appointmentId: string) =>
  logged(
    'getAppointmentDataDetails',
    client.query({ query: GET_APPOINTMENT_DATA, variables: { appointmentId } }),
  );

/**
 * Does not go through `logged`, unlike `getAppointmentDataDetails`: the caller gets the client's
 * result and its rejection unchanged.
 */
export const getRescheduleAppointmentDetails = (client: VeloraClient, appointmentId: string) =>
  client.query({ query: GET_APPOINTMENT_RESCHEDULE_DETAILS, variables: { appointmentId } });

export const addToConsultQueueWithAutomatedQuestions = (
  client: VeloraClient,
  input: VariablesOf<typeof AUTOMATED_QUESTIONS>['ConsultQueueInput'],
) =>
  logged(
    'addToConsultQueueWithAutomatedQuestions',
    client.mutate({ mutation: AUTOMATED_QUESTIONS, variables: { ConsultQueueInput: input } }),
  );

/**
 * The message is passed on as it is; its fields are typed by the mutation, so a change to the
 * document shows up at the callers when compiling.
 */
export const insertMessage = (
  client: VeloraClient,
  messageInput: VariablesOf<typeof INSERT_MESSAGE>['messageInput'],
) => logged('insertMessage', client.mutate({ mutation: INSERT_MESSAGE, variables: { messageInput } }));

/** Reports that the patient enters or leaves, and asks how many are there. */
export const getParticipantsLiveStatus = (
  client: VeloraClient,
  appointmentId: string,
  userStatus: keyof typeof USER_STATUS,
) =>
  client.query({
    query: GET_PARTICIPANTS_LIVE_STATUS,
    variables: {
      appointmentId,
      userType: 'PATIENT',
      sourceType: 'MOBILE',
      deviceType,
      userStatus,
    },
  });

/** A failure is the caller's to report. */
export async function getSecretaryDetailsByDoctor(client: VeloraClient, doctorId: string) {
  try {
    const data = await client.query({
      query: GET_SECRETARY_DETAILS_BY_DOCTOR_ID,
      variables: { doctorId },
    });
    // `data` holds the client's result, not the fields of the query: callers find those in
    // `data.data`.
    return { data };
  } catch (error) {
    // Rejects with a record instead of the error itself, so a handler has to look at
    // `error.message` inside it.
    return Promise.reject({ error });
  }
}

/**
 * `typeId` is a doctor's or a speciality's identifier, depending on `type`. The two functions
 * below fix the type, so that callers cannot pair an identifier with the wrong one.
 */
const saveSearch = (client: VeloraClient, type: 'DOCTOR' | 'SPECIALTY', typeId: string, patient: string) =>
  client.mutate({
    mutation: SAVE_SEARCH,
    variables: { saveSearchInput: { type, typeId, patient } },
  });

export const saveSearchDoctor = (client: VeloraClient, typeId: string, patient: string) =>
  saveSearch(client, 'DOCTOR', typeId, patient);

/**
 * The back end's value is spelt 'SPECIALTY', unlike the function's name.
 */
export const saveSearchSpeciality = (client: VeloraClient, typeId: string, patient: string) =>
  saveSearch(client, 'SPECIALTY', typeId, patient);

/** Never fails: the consultation does not depend on it. */
export async function saveConsultationLocation(
  client: VeloraClient,
  appointmentId: string,
  { city, pincode }: { city?: string | null; pincode?: string | number | null },
) {
  // The pincode is sent as a number: '560001' becomes 560001. An empty text, undefined, 0 or a
  // text that is no number all become null.
  const patientLocation = { city, pincode: Number(pincode) || null };
  // The request is awaited, so a caller that awaits this function goes on only after the attempt
  // has ended, whether it worked or not.
  await client
    .mutate({
      mutation: UPDATE_APPOINTMENT,
      variables: { appointmentInput: { appointmentId, patientLocation } },
    })
    .catch((error) => CommonBugFender('saveLocationWithConsultation', error));
}
