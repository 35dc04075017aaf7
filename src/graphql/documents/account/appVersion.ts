/*
 * Asks whether an app version is deprecated and records the version a patient runs.
 */
import { graphql } from '@/graphql/graphql';

export const CHECK_DEPRECATED_APP_VERSION = graphql(`
  query isAppVersionDeprecated($isAppVersionDeprecatedInput: IsAppVersionDeprecatedInput) {
    isAppVersionDeprecated(isAppVersionDeprecatedInput: $isAppVersionDeprecatedInput) {
      statusCode
      message
      success
      redirectURI
    }
  }
`);

/**
 * `quietMutations` holds this operation name with its capital, not the field name below; renamed,
 * it would count as changing pages.
 */
export const UPDATE_PATIENT_APP_VERSION = graphql(`
  mutation UpdatePatientAppVersion(
    $patientId: String!
    $appVersion: String!
    $osType: DEVICETYPE
    $appsflyerId: String
  ) {
    updatePatientAppVersion(
      patientId: $patientId
      appVersion: $appVersion
      osType: $osType
      appsflyerId: $appsflyerId
    ) {
      status
    }
  }
`);
