/*
 * Fetches a patient's appointment counts, with the patient id as the key of the shared load, so
 * two patients never get each other's numbers.
 */
import type { VeloraClient } from '@/graphql/client/client';
import { GET_PATIENT_FUTURE_APPOINTMENT_COUNT } from '@/graphql/documents/consultations/counts';
import { createFreshLoads } from '@/helpers/freshLoads';

const shareLoad = createFreshLoads(60_000);

/** How many consultations a patient has before them. */
export const fetchAppointmentCounts = (client: VeloraClient, patientId: string) =>
  shareLoad(patientId, async () => {
    const query = GET_PATIENT_FUTURE_APPOINTMENT_COUNT;
    const { data } = await client.query({ query, variables: { patientId } });
    // Callers read this with ?. and ?? 0, so null counts as zero.
    return data.getPatientFutureAppointmentCount;
  });
