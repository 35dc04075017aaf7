/*
 * Typed documents used around a running consult: queueing the patient with answers, opening a
 * session, tracking who is present, and exchanging messages and files. Most are tied together by
 * the appointment's id, passed either directly or inside an input object. Query and mutation kinds
 * matter here, since some operations that act on the server are declared as queries and must go
 * through the client's query call.
 */
import { graphql } from '@/graphql/graphql';

export const AUTOMATED_QUESTIONS = graphql(`
  mutation addToConsultQueueWithAutomatedQuestions($ConsultQueueInput: ConsultQueueInput) {
    addToConsultQueueWithAutomatedQuestions(consultQueueInput: $ConsultQueueInput) {
      totalJuniorDoctorsOnline
      isJdAllowed
      isJdAssigned
    }
  }
`);

/**
 * Yields the sessionId and appointmentToken together; keep them as a pair from the same response.
 */
export const UPDATE_APPOINTMENT_SESSION = graphql(`
  mutation updateAppointmentSession($UpdateAppointmentSessionInput: UpdateAppointmentSessionInput) {
    updateAppointmentSession(updateAppointmentSessionInput: $UpdateAppointmentSessionInput) {
      sessionId
      appointmentToken
    }
  }
`);

/**
 * One round trip both reports the caller's userStatus and reads back the participant count. Every
 * variable is nullable, so GraphQL validation will not catch a forgotten appointmentId.
 */
export const GET_PARTICIPANTS_LIVE_STATUS = graphql(`
  query setAndGetNumberOfParticipants(
    $appointmentId: String
    $userType: USER_TYPE
    $sourceType: BOOKINGSOURCE
    $deviceType: DEVICETYPE
    $userStatus: USER_STATUS
  ) {
    setAndGetNumberOfParticipants(
      appointmentId: $appointmentId
      userType: $userType
      sourceType: $sourceType
      deviceType: $deviceType
      userStatus: $userStatus
    ) {
      NUMBER_OF_PARTIPANTS
    }
  }
`);

export const CALL_CONNECTION_UPDATES = graphql(`
  mutation checkCallConnection($CheckCallConnectionInput: CheckCallConnectionInput!) {
    checkCallConnection(checkCallConnectionInput: $CheckCallConnectionInput) {
      success
    }
  }
`);

/**
 * Declared as a query although its field sends a notification, so a cached answer would mean no
 * new request reaches the server.
 */
export const SEND_PATIENT_WAIT_NOTIFICATION = graphql(`
  query sendPatientWaitNotification($appointmentId: String!) {
    sendPatientWaitNotification(appointmentId: $appointmentId) {
      status
    }
  }
`);

export const INSERT_MESSAGE = graphql(`
  mutation insertMessage($messageInput: MessageInput) {
    insertMessage(messageInput: $messageInput) {
      notificationData {
        fromId
        toId
        eventName
        eventId
        message
        status
        type
        id
      }
    }
  }
`);

/**
 * Only appointmentId and source are enforced. A call with neither documentPath nor lumyxFileId
 * still passes validation, so the caller has to make sure that one identifies the file.
 */
export const ADD_CHAT_DOCUMENTS = graphql(`
  mutation addChatDocumentV2(
    $appointmentId: ID!
    $documentPath: String
    $lumyxFileId: String
    $fileName: String
    $source: TRANSFER_INITIATED_TYPE!
  ) {
    addChatDocumentV2(
      appointmentId: $appointmentId
      documentPath: $documentPath
      lumyxFileId: $lumyxFileId
      fileName: $fileName
      source: $source
    ) {
      documentId
      blobUrl
      hashedDocumentId
      lumyxFileId
    }
  }
`);

export const POST_WEB_ENGAGE = graphql(`
  mutation postConsultEventToDoctor($doctorConsultEventInput: PatientConsultEventToDoctorInput!) {
    postConsultEventToDoctor(doctorConsultEventInput: $doctorConsultEventInput) {
      response {
        status
      }
    }
  }
`);
