/*
 * Reads and sets which notifications a patient gets. Both mutations are in `settings`, since
 * setting the same choice again changes nothing, and both answer with a bare status, so new values
 * must come from the variables or another read.
 */
import { graphql } from '@/graphql/graphql';

export const GET_NOTIFICATION_SETTINGS = graphql(`
  query getPatientNotificationSettings($patient: ID!) {
    getPatientNotificationSettings(patient: $patient) {
      notificationSettings {
        id
        commissionNotification
        messageFromDoctorNotification
        playNotificationSound
        reScheduleAndCancellationNotification
        paymentNotification
        upcomingAppointmentReminders
      }
    }
  }
`);

export const SAVE_NOTIFICATION_SETTINGS = graphql(`
  mutation savePatientNotificationSettings(
    $notificationSettingsInput: SavePatientNotificationSettingsInput!
  ) {
    savePatientNotificationSettings(notificationSettingsInput: $notificationSettingsInput) {
      status
    }
  }
`);

/**
 * Only the patient id is required; either flag can be left out of the variables.
 */
export const UPDATE_WHATSAPP_STATUS = graphql(`
  mutation updateWhatsAppStatus($whatsAppMedicine: Boolean, $whatsAppConsult: Boolean, $patientId: String!) {
    updateWhatsAppStatus(
      whatsAppMedicine: $whatsAppMedicine
      whatsAppConsult: $whatsAppConsult
      patientId: $patientId
    ) {
      status
    }
  }
`);
