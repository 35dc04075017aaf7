/*
 * Reads and stores a patient's feedback.
 */
import { graphql } from '@/graphql/graphql';

export const GET_PATIENT_FEEDBACK = graphql(`
  query GetPatientFeedback($patientId: String, $transactionId: String) {
    getPatientFeedback(patientId: $patientId, transactionId: $transactionId) {
      feedback {
        rating
      }
    }
  }
`);

/**
 * In neither `quietMutations` nor `settings`, so it is not repeatable and counts as changing open
 * pages.
 */
export const ADD_PATIENT_FEEDBACK = graphql(`
  mutation addPatientFeedback($patientFeedbackInput: PatientFeedbackInput) {
    addPatientFeedback(patientFeedbackInput: $patientFeedbackInput) {
      status
    }
  }
`);
