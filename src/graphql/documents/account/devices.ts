/*
 * Registers and removes the tokens of a device and counts devices by code. Its mutations are all
 * in `quietMutations`, so they may be sent twice and do not count as changing open pages.
 */
import { graphql } from '@/graphql/graphql';

export const SAVE_DEVICE_TOKEN = graphql(`
  mutation saveDeviceToken($SaveDeviceTokenInput: SaveDeviceTokenInput!) {
    saveDeviceToken(SaveDeviceTokenInput: $SaveDeviceTokenInput) {
      deviceToken {
        id
        deviceType
        deviceOS
        deviceToken
        createdDate
        updatedDate
      }
    }
  }
`);

/**
 * The answer tells of failure in `isError`, so a reply without GraphQL errors can still be a
 * refusal.
 */
export const SAVE_VOIP_DEVICE_TOKEN = graphql(`
  mutation addVoipPushToken($voipPushTokenInput: voipPushTokenInput!) {
    addVoipPushToken(voipPushTokenInput: $voipPushTokenInput) {
      isError
      response
    }
  }
`);

export const DELETE_DEVICE_TOKEN = graphql(`
  mutation deleteDeviceToken($deviceToken: String, $patientId: String) {
    deleteDeviceToken(deviceToken: $deviceToken, patientId: $patientId) {
      status
    }
  }
`);

export const GET_DEVICE_TOKEN_COUNT = graphql(`
  query getDeviceCodeCount($deviceCode: String!) {
    getDeviceCodeCount(deviceCode: $deviceCode) {
      deviceCount
    }
  }
`);
