/*
 * Queries a patient's appointments and a hospital by its slug; only the appointments go through
 * `logged`, so their failures are reported and reject as `{ error }`.
 */
import type { VeloraClient } from '@/graphql/client/client';
import {
  GET_ALL_WELVIO_APPOINTMENTS,
  GET_WELVIO_HOSPITAL_BY_SLUG,
} from '@/graphql/documents/records/programmes';
import { logged } from './logged';

export const getAllWelvioAppointments = (client: VeloraClient, patientId: string) =>
  logged(
    // Reports of failures are kept under this name, blank included.
    ' getAllWelvioAppointments',
    client.query({ query: GET_ALL_WELVIO_APPOINTMENTS, variables: { patientId } }),
  );

/**
 * A failure reaches the caller as the client gives it, unwrapped.
 */
export const fetchHospitalsBySlugName = (client: VeloraClient, hospitalSlug: string) =>
  client.query({ query: GET_WELVIO_HOSPITAL_BY_SLUG, variables: { hospitalSlug } });
