/*
 * Typed GraphQL documents for the life of a consult appointment: booking it, moving it,
 * transferring it, cancelling it and fetching its invoice. Nothing is sent from here; callers hand
 * a document and its variables to a GraphQL client and read the result under the root field's
 * name, not the constant's. The reschedule documents form a sequence, in which checks and reasons
 * can be read before the mutation that moves the slot. Several mutations report an outcome inside
 * the data, so a response without GraphQL errors is not proof of success.
 */
import { graphql } from '@/graphql/graphql';

/**
 * Selects displayId and paymentOrderId beside the internal id, so a caller can go on to payment
 * without a second fetch. Dropping either field also removes it from the inferred result type.
 */
export const BOOK_APPOINTMENT = graphql(`
  mutation bookAppointment($bookAppointment: BookAppointmentInput!) {
    bookAppointment(appointmentInput: $bookAppointment) {
      appointment {
        id
        doctorId
        appointmentDateTime
        status
        appointmentType
        patientId
        displayId
        paymentOrderId
      }
    }
  }
`);

/**
 * GraphQL runs the top-level fields of a mutation one after another, so the booking is attempted
 * before the subscription is created. The protocol has no rollback across the two: check the
 * appointment and the subscription's own success and message separately, because one can be
 * present while the other failed.
 */
export const BOOK_APPOINTMENT_WITH_SUBSCRIPTION = graphql(`
  mutation bookAppointmentwithSubscription(
    $bookAppointment: BookAppointmentInput!
    $userSubscription: CreateUserSubscriptionInput!
  ) {
    bookAppointment(appointmentInput: $bookAppointment) {
      appointment {
        id
        doctorId
        appointmentDateTime
        status
        appointmentType
        patientId
        displayId
        paymentOrderId
      }
    }
    CreateUserSubscription(UserSubscription: $userSubscription) {
      code
      success
      message
      response {
        _id
        mobile_number
        status
        start_date
        end_date
        group_plan {
          name
          plan_id
        }
      }
    }
  }
`);

/**
 * Takes a different input type from BOOK_APPOINTMENT and returns no displayId or paymentOrderId,
 * so code that goes on to payment cannot treat the two results alike.
 */
export const MAKE_APPOINTMENT_BOOKING_REQUEST = graphql(`
  mutation appointmentBookingRequest($bookAppointment: AppointmentBookingRequestInput!) {
    appointmentBookingRequest(appointmentInput: $bookAppointment) {
      appointment {
        id
        doctorId
        appointmentDateTime
        status
        appointmentType
        patientId
        __typename
      }
      __typename
    }
  }
`);

/**
 * The result is flat, with no appointment wrapper, and carries isError and error as ordinary data.
 * Test isError before using appointmentId. Only patientId is required by the signature.
 */
export const BOOK_PACKAGE_CONSULT = graphql(`
  mutation bookFreeAppointmentForPharmacy(
    $patientId: String!
    $subscriptionDetailsInput: SubscriptionDetailsInput
    $doctorIds: [String]
  ) {
    bookFreeAppointmentForPharmacy(
      subscriptionOrderDetails: $subscriptionDetailsInput
      patientId: $patientId
      doctorIds: $doctorIds
    ) {
      appointmentDateTime
      appointmentId
      displayId
      doctorName
      doctorId
      isError
      error
    }
  }
`);

export const BOOK_FOLLOWUP_APPOINTMENT = graphql(`
  mutation BookFollowUpAppointment($followUpAppointmentInput: BookFollowUpAppointmentInput!) {
    bookFollowUpAppointment(followUpAppointmentInput: $followUpAppointmentInput) {
      appointment {
        id
        isFollowUp
        doctorId
        appointmentType
        appointmentState
        appointmentDateTime
        patientId
        status
      }
    }
  }
`);

/**
 * Returns error and status but no appointment, so a screen showing the changed booking has to
 * fetch it again.
 */
export const UPDATE_APPOINTMENT = graphql(`
  mutation updateAppointment($appointmentInput: UpdateAppointmentInput) {
    updateAppointment(appointmentInput: $appointmentInput) {
      error
      status
    }
  }
`);

/**
 * Both the existing appointment and the proposed new date are required, so this can be asked only
 * once a date has been picked. It changes nothing itself; BOOK_APPOINTMENT_RESCHEDULE performs the
 * move.
 */
export const CHECK_IF_RESCHDULE = graphql(`
  query checkIfReschedule($existAppointmentId: String!, $rescheduleDate: DateTime!) {
    checkIfReschedule(existAppointmentId: $existAppointmentId, rescheduleDate: $rescheduleDate) {
      isPaid
      isCancel
      isFollowUp
      appointmentState
      rescheduleCount
    }
  }
`);

export const GET_APPOINTMENT_RESCHEDULE_DETAILS = graphql(`
  query getAppointmentRescheduleDetails($appointmentId: String!) {
    getAppointmentRescheduleDetails(appointmentId: $appointmentId) {
      id
      rescheduledDateTime
      rescheduleReason
      rescheduleInitiatedBy
      rescheduleInitiatedId
      rescheduleStatus
    }
  }
`);

/**
 * The moved booking comes back under appointmentDetails, not appointment as in the booking
 * mutations, together with its rescheduleCount.
 */
export const BOOK_APPOINTMENT_RESCHEDULE = graphql(`
  mutation bookRescheduleAppointment($bookRescheduleAppointmentInput: BookRescheduleAppointmentInput!) {
    bookRescheduleAppointment(bookRescheduleAppointmentInput: $bookRescheduleAppointmentInput) {
      appointmentDetails {
        appointmentType
        id
        doctorId
        appointmentState
        appointmentDateTime
        status
        patientId
        rescheduleCount
      }
    }
  }
`);

/**
 * The variable name calls for a UTC time, so convert local times first: 10:00 at +05:30 is 04:30
 * UTC. Cancellation reasons come in two shapes, a plain field and cancellationReasonsv2, which
 * adds follow-up options to each reason.
 */
export const GET_RESCHEDULE_AND_CANCELLATION_REASONS = graphql(`
  query getRescheduleAndCancellationReasons($appointmentDateTimeInUTC: DateTime!) {
    getRescheduleAndCancellationReasons(appointmentDateTimeInUTC: $appointmentDateTimeInUTC) {
      rescheduleReasons
      cancellationReasons
      cancellationReasonsv2 {
        reason
        isDirectCancellation
        ctaOptions {
          cta
          ctas
          multiCtas
          displayText
          userCommentsEnabled
        }
      }
    }
  }
`);

export const CANCEL_APPOINTMENT = graphql(`
  mutation cancelAppointment($cancelAppointmentInput: CancelAppointmentInput!) {
    cancelAppointment(cancelAppointmentInput: $cancelAppointmentInput) {
      status
    }
  }
`);

/**
 * Variable names are case-sensitive, so the input must be passed as BookTransferAppointmentInput
 * with a capital B.
 */
export const BOOK_APPOINTMENT_TRANSFER = graphql(`
  mutation bookTransferAppointment($BookTransferAppointmentInput: BookTransferAppointmentInput!) {
    bookTransferAppointment(BookTransferAppointmentInput: $BookTransferAppointmentInput) {
      appointment {
        id
        patientId
        doctorId
        appointmentDateTime
        appointmentType
        hospitalId
        status
        appointmentState
        patientName
      }
    }
  }
`);

/**
 * The root field has no sub-selection, which GraphQL permits only for leaf values, so the result
 * is read directly from getOrderInvoice. emailId may be left out.
 */
export const CONSULT_ORDER_INVOICE = graphql(`
  query getOrderInvoice($patientId: String!, $appointmentId: String!, $emailId: Email) {
    getOrderInvoice(patientId: $patientId, appointmentId: $appointmentId, emailId: $emailId)
  }
`);
