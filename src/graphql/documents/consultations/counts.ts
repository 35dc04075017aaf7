/*
 * Holds one typed query for a patient's active and upcoming consult counts, physical ones counted
 * separately.
 */
import { graphql } from '@/graphql/graphql';

export const GET_PATIENT_FUTURE_APPOINTMENT_COUNT = graphql(`
  query getPatientFutureAppointmentCount($patientId: String) {
    getPatientFutureAppointmentCount(patientId: $patientId) {
      activeConsultsCount
      upcomingConsultsCount
      upcomingPhysicalConsultsCount
    }
  }
`);
