/*
 * Documents for reading and changing a patient's addresses. Their operation names are also keys in
 * `resend.ts`, which decides by them whether a mutation may be sent twice, so a rename has to be
 * made in both places.
 */
import { graphql } from '@/graphql/graphql';

export const GET_PATIENT_ADDRESS_LIST = graphql(`
  query getPatientAddressList($patientId: String) {
    getPatientAddressList(patientId: $patientId) {
      addressList {
        id
        addressLine1
        addressLine2
        city
        state
        zipcode
        landmark
        createdDate
        updatedDate
        addressType
        otherAddressType
        latitude
        longitude
        stateCode
        mobileNumber
        name
        defaultAddress
      }
    }
  }
`);

/**
 * Found in neither `quietMutations` nor `settings`, so `isRepeatable` is false for it.
 */
export const SAVE_PATIENT_ADDRESS = graphql(`
  mutation savePatientAddress($PatientAddressInput: PatientAddressInput!) {
    savePatientAddress(PatientAddressInput: $PatientAddressInput) {
      patientAddress {
        id
        addressLine1
        addressLine2
        city
        state
        zipcode
        landmark
        createdDate
        updatedDate
        addressType
        otherAddressType
        mobileNumber
        latitude
        longitude
        stateCode
        name
        defaultAddress
      }
    }
  }
`);

/**
 * Repeatable, being in `settings`. Unlike the save it does not ask for `defaultAddress`, so that
 * flag cannot be read from this answer.
 */
export const UPDATE_PATIENT_ADDRESS = graphql(`
  mutation updatePatientAddress($UpdatePatientAddressInput: UpdatePatientAddressInput!) {
    updatePatientAddress(UpdatePatientAddressInput: $UpdatePatientAddressInput) {
      patientAddress {
        id
        addressLine1
        addressLine2
        city
        state
        zipcode
        landmark
        createdDate
        updatedDate
        addressType
        otherAddressType
        latitude
        longitude
        stateCode
        mobileNumber
        name
      }
    }
  }
`);

export const DELETE_PATIENT_ADDRESS = graphql(`
  mutation deletePatientAddress($id: String) {
    deletePatientAddress(id: $id) {
      status
    }
  }
`);

/**
 * The spelling `makeAdressAsDefault` is also the key in `settings`; changed here alone, the
 * mutation would stop being repeatable. The answer covers one address, so the flags of the others
 * are not in it.
 */
export const SET_DEFAULT_ADDRESS = graphql(`
  mutation makeAdressAsDefault($patientAddressId: ID!) {
    makeAdressAsDefault(patientAddressId: $patientAddressId) {
      patientAddress {
        id
        defaultAddress
      }
    }
  }
`);
