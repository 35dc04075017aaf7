/*
 * Queries a page of appointments for the phone number in storage and hands the rows to
 * `keepLatest` before it returns them. The list uses it page by page, the search for everything at
 * once.
 */
import { inTime } from '@/common/inTime';
import type { VeloraClient } from '@/graphql/client/client';
import { GET_PATIENT_ALL_APPOINTMENTS } from '@/graphql/documents/consultations/appointments';
import { storage } from '@/platform/storage';
import type { AppointmentRecord } from '../record';
import { keepLatest } from '../latestAppointments';

/**
 * `offset` counts rows, not pages: with 5 rows listed, the next page has offset 5 and limit 5.
 */
type Range = { patientId: string; offset: number; limit: number };

/** A page of a patient's appointments, or of the whole family's when `patientId` is empty, and their total number. */
export async function fetchPage(client: VeloraClient, range: Range) {
  const patientMobile = `+91${(await storage.get('phoneNumber')) ?? ''}`;
  const request = client.query({
    query: GET_PATIENT_ALL_APPOINTMENTS,
    variables: { ...range, patientMobile },
  });
  const { data } = await inTime(request, 'Loading the appointments');
  const { appointments, totalAppointmentCount } = data.getPatientAllAppointments ?? {};
  // Stays null or undefined if the answer has no list, and `useAppointmentList` then keeps its
  // rows; an empty array at offset 0 would clear them.
  const page = appointments as AppointmentRecord[] | null | undefined;
  keepLatest(...(page ?? []));
  return { page, total: totalAppointmentCount ?? 0 };
}
