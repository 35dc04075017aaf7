import { graphql } from '@/graphql/graphql';

export const ADD_DIABETIC_QUESTIONNAIRE = graphql(`
  mutation addDiabeticQuestionnaire($addDiabeticQuestionnaireInput: AddDiabeticQuestionnaireInput) {
    addDiabeticQuestionnaire(addDiabeticQuestionnaireInput: $addDiabeticQuestionnaireInput) {
      success
    }
  }
`);

export const GET_ALL_WELVIO_APPOINTMENTS = graphql(`
  query getAllWelvioAppointments($patientId: ID!) {
    getAllWelvioAppointments(patientId: $patientId) {
      appointments {
        appointmentStartDateTimeUTC
        status
        displayId
        bookingSource
      }
    }
  }
`);

export const GET_WELVIO_HOSPITAL_BY_SLUG = graphql(`
  query getWelvioHospitalBySlug($hospitalSlug: String!) {
    getWelvioHospitalBySlug(hospitalSlug: $hospitalSlug) {
      hospitals {
        id
      }
    }
  }
`);
