/*
 * Holds one typed query that lists a patient's appointments for the help screens, with an optional
 * limit; results are read under getPatientAllAppointments, a root field that other documents share
 * with different selections.
 */
import { graphql } from '@/graphql/graphql';

export const GET_PATIENT_ALL_APPOINTMENTS_FOR_HELP = graphql(`
  query GetPatientAllAppointmentsForHelp($patientId: String!, $limit: Int) {
    getPatientAllAppointments(patientId: $patientId, limit: $limit) {
      appointments {
        actualAmount
        appointmentType
        appointmentDateTime
        displayId
        status
        doctorInfo {
          thumbnailUrl
          displayName
          experience
          specialty {
            name
          }
          doctorHospital {
            facility {
              name
              city
            }
          }
        }
      }
    }
  }
`);
