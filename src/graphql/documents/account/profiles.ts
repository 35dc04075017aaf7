/*
 * Reads the patient profiles that belong to a user and changes them. The reads select nearly the
 * same fields but share no fragment, so a new profile field has to be added to each. The mutations
 * bring back fewer fields than the reads, and what they leave out has to be read again. Those that
 * edit or link are in `settings` of `resend.ts` and may be repeated; adding and deleting a profile
 * are not.
 */
import { graphql } from '@/graphql/graphql';

/**
 * Takes no patient id or mobile number, and every variable is optional. Of the three profile reads
 * it alone asks for `familyHistory` and `lifeStyle`, and it alone leaves out `partnerId`.
 */
export const GET_CURRENT_PATIENTS = graphql(`
  query GetCurrentPatients(
    $appVersion: String
    $deviceType: DEVICE_TYPE
    $deviceToken: String
    $deviceOS: String
    $referralCode: String
  ) {
    getCurrentPatients(
      appVersion: $appVersion
      deviceType: $deviceType
      deviceToken: $deviceToken
      deviceOS: $deviceOS
      referralCode: $referralCode
    ) {
      patients {
        id
        uhid
        firstName
        lastName
        mobileNumber
        dateOfBirth
        emailAddress
        gender
        relation
        photoUrl
        zaduVirid
        referralCode
        isLinked
        isUhidPrimary
        primaryUhid
        primaryPatientId
        whatsAppMedicine
        whatsAppConsult
        familyHistory {
          description
          relation
        }
        lifeStyle {
          description
          occupationHistory
        }
        patientMedicalHistory {
          bp
          dietAllergies
          drugAllergies
          height
          menstrualHistory
          pastMedicalHistory
          pastSurgicalHistory
          temperature
          bloodGroup
          weight
        }
      }
    }
  }
`);

/**
 * Calls the same root field as the query below and differs in its selection only by `isConsulted`.
 * Both ask for `patientMedicalHistory`.
 */
export const GET_PATIENTS_MOBILE = graphql(`
  query getPatientByMobileNumber($mobileNumber: String) {
    getPatientByMobileNumber(mobileNumber: $mobileNumber) {
      patients {
        id
        uhid
        firstName
        lastName
        mobileNumber
        isConsulted
        dateOfBirth
        emailAddress
        gender
        relation
        photoUrl
        zaduVirid
        referralCode
        isLinked
        isUhidPrimary
        primaryUhid
        primaryPatientId
        whatsAppMedicine
        whatsAppConsult
        partnerId
        patientMedicalHistory {
          bp
          dietAllergies
          drugAllergies
          height
          menstrualHistory
          pastMedicalHistory
          pastSurgicalHistory
          temperature
          bloodGroup
          weight
        }
      }
    }
  }
`);

/**
 * Has an operation name of its own, while the answer still sits under `getPatientByMobileNumber`.
 */
export const GET_PATIENTS_MOBILE_WITH_HISTORY = graphql(`
  query getPatientByMobileNumberWithHistory($mobileNumber: String) {
    getPatientByMobileNumber(mobileNumber: $mobileNumber) {
      patients {
        id
        uhid
        firstName
        lastName
        mobileNumber
        dateOfBirth
        emailAddress
        gender
        relation
        photoUrl
        zaduVirid
        referralCode
        isLinked
        isUhidPrimary
        primaryUhid
        primaryPatientId
        whatsAppMedicine
        whatsAppConsult
        patientMedicalHistory {
          bp
          dietAllergies
          drugAllergies
          height
          menstrualHistory
          pastMedicalHistory
          pastSurgicalHistory
          temperature
          bloodGroup
          weight
        }
        partnerId
      }
    }
  }
`);

/**
 * The variable is `PatientProfileInput` with a capital, the argument is not; callers pass the
 * capitalised key. `relation` and `photoUrl` are not in the answer.
 */
export const ADD_NEW_PROFILE = graphql(`
  mutation addNewProfile($PatientProfileInput: PatientProfileInput!) {
    addNewProfile(patientProfileInput: $PatientProfileInput) {
      patient {
        id
        uhid
        mobileNumber
        firstName
        lastName
        emailAddress
        gender
        dateOfBirth
      }
    }
  }
`);

export const EDIT_PROFILE = graphql(`
  mutation editProfile($editProfileInput: EditProfileInput!) {
    editProfile(editProfileInput: $editProfileInput) {
      patient {
        id
        photoUrl
        firstName
        lastName
        relation
        gender
        dateOfBirth
        emailAddress
      }
    }
  }
`);

/**
 * Answers with the fields of `EDIT_PROFILE` plus `mobileNumber` and `uhid`.
 */
export const UPDATE_PATIENT = graphql(`
  mutation updatePatient($patientInput: UpdatePatientInput!) {
    updatePatient(patientInput: $patientInput) {
      patient {
        id
        mobileNumber
        firstName
        lastName
        relation
        gender
        uhid
        dateOfBirth
        emailAddress
        photoUrl
      }
    }
  }
`);

/**
 * Not repeatable, and the answer is only a status, so the list of profiles must be read again or
 * trimmed by the caller.
 */
export const DELETE_PROFILE = graphql(`
  mutation deleteProfile($patientId: String) {
    deleteProfile(patientId: $patientId) {
      status
    }
  }
`);

/**
 * Brings back three of the ten medical fields that the reads select; merge them into a stored
 * history, as replacing it would drop the other seven.
 */
export const UPDATE_PATIENT_MEDICAL_PARAMETERS = graphql(`
  mutation updatePatientMedicalParameters($patientMedicalParameters: PatientMedicalParameters) {
    updatePatientMedicalParameters(patientMedicalParameters: $patientMedicalParameters) {
      patient {
        id
        patientMedicalHistory {
          bloodGroup
          height
          weight
        }
      }
    }
  }
`);

/**
 * Has no selection because the field returns a plain value, not an object.
 */
export const LINK_UHID = graphql(`
  mutation linkUhids($primaryUhid: String!, $linkedUhids: [String]) {
    linkUhids(primaryUhid: $primaryUhid, linkedUhids: $linkedUhids)
  }
`);

/**
 * Its list variable is `unlinkUhids`, not `linkedUhids` as in the mutation above.
 */
export const UNLINK_UHID = graphql(`
  mutation unlinkUhids($primaryUhid: String!, $unlinkUhids: [String]) {
    unlinkUhids(primaryUhid: $primaryUhid, unlinkUhids: $unlinkUhids)
  }
`);
