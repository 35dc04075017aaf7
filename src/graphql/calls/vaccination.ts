import { appHeaders } from '@/platform/http';
import type { VeloraClient } from '@/graphql/client/client';
import {
  CANCEL_VACCINATION_APPOINTMENT,
  COWIN_REGISTRATION,
  GET_ALL_VACCINATION_APPOINTMENTS,
  GET_BENEFICIARY_PROFILES,
  GET_OTP_COWIN,
  GET_VACCINATION_APPOINMENT_DETAILS,
  GET_VACCINATION_SITES,
  GET_VACCINATION_SLOTS,
  SUBMIT_VACCINATION_BOOKING_REQUEST,
} from '@/graphql/documents/vaccination/vaccination';
import type { VariablesOf } from '@/graphql/graphql';

/** All of these take the client of the vaccination back end, which is not told about the application otherwise. */
const options = { context: { headers: appHeaders } } as const;

/** One step of signing in to the government registry. */
export async function loginToRegistry(
  client: VeloraClient,
  cowinLoginVerify: VariablesOf<typeof GET_OTP_COWIN>['cowinLoginVerify'],
) {
  const { data } = await client.mutate({
    mutation: GET_OTP_COWIN,
    variables: { cowinLoginVerify },
    ...options,
  });
  return data.cowinLoginVerify;
}

/** Whom the registry knows under a number, after signing in with it. */
export async function getBeneficiaries(client: VeloraClient, mobileNumber: string) {
  const variables = { getCowinBeneficiary: { mobileNumber } };
  const { data } = await client.query({ query: GET_BENEFICIARY_PROFILES, variables, ...options });
  return data.getCowinBeneficiary?.response;
}

/** One step of registering somebody with the government registry. */
export async function registerWithRegistry(
  client: VeloraClient,
  cowinRegistration: VariablesOf<typeof COWIN_REGISTRATION>['cowinRegistration'],
) {
  const { data } = await client.mutate({
    mutation: COWIN_REGISTRATION,
    variables: { cowinRegistration },
    ...options,
  });
  return data.cowinRegistration;
}

export async function getVaccinationSites(
  client: VeloraClient,
  variables: VariablesOf<typeof GET_VACCINATION_SITES>,
) {
  const { data } = await client.query({ query: GET_VACCINATION_SITES, variables, ...options });
  return data.getResourcesList;
}

export async function getVaccinationSlots(
  client: VeloraClient,
  variables: VariablesOf<typeof GET_VACCINATION_SLOTS>,
) {
  const { data } = await client.query({ query: GET_VACCINATION_SLOTS, variables, ...options });
  return data.getResourcesSessionAvailableByDate?.response ?? [];
}

export async function bookVaccination(
  client: VeloraClient,
  appointmentInput: VariablesOf<typeof SUBMIT_VACCINATION_BOOKING_REQUEST>['appointmentInput'],
) {
  const variables = { appointmentInput };
  const mutation = SUBMIT_VACCINATION_BOOKING_REQUEST;
  const { data } = await client.mutate({ mutation, variables, ...options });
  return data.CreateAppointment;
}

/** The vaccination bookings of the whole family. */
export async function getVaccinationBookings(client: VeloraClient) {
  const { data } = await client.query({ query: GET_ALL_VACCINATION_APPOINTMENTS, ...options });
  return data.GetAllAppointments;
}

export async function getVaccinationBooking(client: VeloraClient, appointment_id: string) {
  const variables = { appointment_id };
  const { data } = await client.query({ query: GET_VACCINATION_APPOINMENT_DETAILS, variables, ...options });
  return data.GetAppointmentDetails?.response;
}

/** Whether the booking is cancelled; nothing where the answer does not say. */
export async function cancelVaccination(client: VeloraClient, appointment_id: string, display_id: number) {
  const variables = { appointment_id, display_id };
  const { data } = await client.mutate({ mutation: CANCEL_VACCINATION_APPOINTMENT, variables, ...options });
  return data.CancelAppointment?.success;
}
