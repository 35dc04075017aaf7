/*
 * Declares the operations for vaccination: registration and login, beneficiaries, sites, slots and
 * appointments. They are built with the `graphql` of the vaccination schema, so they must be
 * executed against that back end; the function of the same name in `@/graphql/graphql` would check
 * them by the wrong schema. Most answers wrap their payload in `response` beside `code` and
 * `message`, so a request without GraphQL errors can still report a failure that the caller has to
 * look for.
 */
import { graphql } from '@/graphql/vaccinationGraphql';

/**
 * Failure can show at two levels: `code` and `message` outside, `errorCode` and `error` inside
 * `response`. Look at both before using `txnId` or `beneficiary_reference_id`.
 */
export const COWIN_REGISTRATION = graphql(`
  mutation cowinRegistration($cowinRegistration: CowinRegistrationInput!) {
    cowinRegistration(cowinRegistration: $cowinRegistration) {
      code
      response {
        txnId
        beneficiary_reference_id
        errorCode
        error
      }
      message
    }
  }
`);

/**
 * Sent as a mutation, so clients do not serve it from a query cache. `token` is selected here but
 * not in `cowinRegistration`.
 */
export const GET_OTP_COWIN = graphql(`
  mutation CowinLoginVerify($cowinLoginVerify: CowinLoginVerifyInput!) {
    cowinLoginVerify(cowinLoginVerify: $cowinLoginVerify) {
      code
      message
      response {
        txnId
        token
        errorCode
        error
      }
    }
  }
`);

/**
 * The entries have no `id`; `beneficiary_reference_id` is what tells them apart, for list keys and
 * for caches that identify objects by `id`. They include the photo id number, so keep answers out
 * of logs.
 */
export const GET_BENEFICIARY_PROFILES = graphql(`
  query GetCowinBeneficiary($getCowinBeneficiary: GetCowinBeneficiaryInput!) {
    getCowinBeneficiary(getCowinBeneficiary: $getCowinBeneficiary) {
      code
      message
      response {
        beneficiary_reference_id
        name
        photo_id_type
        photo_id_number
        vaccination_status
        vaccine
        dose1_date
        dose2_date
      }
    }
  }
`);

/**
 * City and patient are required, while vaccine type, retail flag and dose number may be omitted.
 * Each site brings its `session_dates` with an `available` value, so dates can be shown before any
 * slots are fetched.
 */
export const GET_VACCINATION_SITES = graphql(`
  query getResourcesList(
    $city: String!
    $vaccine_type: VACCINE_TYPE
    $is_retail: Boolean
    $patient_id: String!
    $dose_number: DOSE_NUMBER
  ) {
    getResourcesList(
      city: $city
      vaccine_type: $vaccine_type
      is_retail: $is_retail
      patient_id: $patient_id
      dose_number: $dose_number
    ) {
      code
      success
      message
      response {
        id
        name
        created_at
        city
        is_corporate_site
        street_line1
        street_line2
        street_line3
        session_dates {
          date
          available
        }
      }
    }
  }
`);

/**
 * Takes the same optional filters as the site query; pass the same values to both, or the slots
 * may not match the sites on display. `Date` is typed as a string in this schema's scalars, so a
 * JavaScript `Date` object does not type-check for `session_date`.
 */
export const GET_VACCINATION_SLOTS = graphql(`
  query getResourcesSessionAvailableByDate(
    $resource_id: String!
    $session_date: Date
    $vaccine_type: VACCINE_TYPE
    $is_retail: Boolean
    $patient_id: String!
    $dose_number: DOSE_NUMBER
  ) {
    getResourcesSessionAvailableByDate(
      resource_id: $resource_id
      session_date: $session_date
      vaccine_type: $vaccine_type
      is_retail: $is_retail
      patient_id: $patient_id
      dose_number: $dose_number
    ) {
      code
      success
      message
      response {
        start_date_time
        end_date_time
        session_name
        id
        selling_price
        vaccine_type
        available_for_booking
        payment_type
      }
    }
  }
`);

/**
 * Selects both `id` and `display_id` because `CANCEL_VACCINATION_APPOINTMENT` requires the two
 * together.
 */
export const SUBMIT_VACCINATION_BOOKING_REQUEST = graphql(`
  mutation CreateAppointment($appointmentInput: CreateAppointmentInput!) {
    CreateAppointment(appointmentInput: $appointmentInput) {
      response {
        display_id
        id
      }
      success
      code
      message
    }
  }
`);

/**
 * Has no variables, so the document itself does not say whose appointments are meant.
 * `patient_info` carries `relation` here but neither `id` nor `mobileNumber`, which the details
 * query selects.
 */
export const GET_ALL_VACCINATION_APPOINTMENTS = graphql(`
  query GetAllAppointments {
    GetAllAppointments {
      code
      success
      message
      response {
        id
        dose_number
        resource_id
        patient_info {
          firstName
          lastName
          age
          gender
          uhid
          relation
        }
        status
        payment_type
        resource_session_details {
          session_name
          start_date_time
          vaccine_type
          resource_detail {
            name
            street_line1
            street_line2
            street_line3
            city
            state
          }
        }
        display_id
      }
    }
  }
`);

/**
 * Adds station, price and the corporate flag to what the list gives, but leaves out `relation`,
 * `resource_id` and `success`. Code shared between the two queries can rely on the common fields
 * alone.
 */
export const GET_VACCINATION_APPOINMENT_DETAILS = graphql(`
  query GetAppointmentDetails($appointment_id: String!) {
    GetAppointmentDetails(appointment_id: $appointment_id) {
      message
      code
      response {
        id
        display_id
        dose_number
        patient_info {
          firstName
          lastName
          age
          gender
          uhid
          id
          mobileNumber
        }
        status
        payment_type
        resource_session_details {
          session_name
          start_date_time
          vaccine_type
          station_name
          selling_price
          resource_detail {
            name
            street_line1
            street_line2
            street_line3
            city
            state
            is_corporate_site
          }
        }
      }
    }
  }
`);

/**
 * `display_id` must be a number, as the variable is an `Int!`. The answer holds neither a message
 * nor the appointment, so a cached `status` stays as it was until the appointment is fetched
 * again.
 */
export const CANCEL_VACCINATION_APPOINTMENT = graphql(`
  mutation CancelAppointment($appointment_id: String!, $display_id: Int!) {
    CancelAppointment(appointment_id: $appointment_id, display_id: $display_id) {
      success
    }
  }
`);
