/*
 * Loads two lists of cities with one query and hands them on as plain arrays. While there is no
 * answer both are empty, so callers can map over them without a check.
 */
import { useClient } from '@/graphql/client/context';
import { PATIENT_PAST_LOCATIONS } from '@/graphql/documents/consultations/discovery';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';
import { useCurrentPatient } from '@/providers/patients';
import { SCREEN, type SelectLocationParams } from './model';

export type City = { city?: string | null; pincode?: string | null };

/** The cities in which the patient has searched before, and those in which many do. */
export function useCities({ patientId, patientMobileNumber: patientMobile }: SelectLocationParams) {
  const client = useClient();
  const patient = useCurrentPatient();
  const { answer } = useLoad(
    `${SCREEN}_cities`,
    () => client.query({ query: PATIENT_PAST_LOCATIONS, variables: { patientId, patientMobile } }),
    {
      // The failure is reported together with the patient before it is passed on for handling.
      onFailure(error) {
        postCTConsultAPIError(patient, SCREEN, 'getAppointmentHistory', error);
        handleGraphQlError(error);
      },
    },
  );
  const { pastLocations, popularCities } = answer?.data.getPatientPastLocations ?? {};
  return { pastLocations: known(pastLocations), popularCities: known(popularCities) };
}

/**
 * Turns a missing list into an empty one and drops null entries: [null, { city: 'Pune' }] becomes
 * one city. An entry without a pincode stays, so whoever uses it must check that.
 */
const known = (cities?: readonly (City | null)[] | null) => (cities ?? []).filter((city) => city !== null);
