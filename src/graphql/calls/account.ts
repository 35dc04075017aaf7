/*
 * Sends a patient's account data to the back end: device tokens, the installed version, linked
 * UHIDs, the profile, addresses and message settings. Failures reach callers in three ways. Plain
 * calls reject as the client does, those through `logged` reject with an `{ error }` record, and
 * the VoIP token and version reports keep failures to themselves. Only the version report has a
 * memory, kept in the storage under keys that begin with the patient's id.
 */
import type { VeloraClient } from '@/graphql/client/client';
import { GET_PATIENT_ADDRESS_LIST, SET_DEFAULT_ADDRESS } from '@/graphql/documents/account/addresses';
import { UPDATE_PATIENT_APP_VERSION } from '@/graphql/documents/account/appVersion';
import {
  GET_DEVICE_TOKEN_COUNT,
  SAVE_DEVICE_TOKEN,
  SAVE_VOIP_DEVICE_TOKEN,
} from '@/graphql/documents/account/devices';
import { UPDATE_WHATSAPP_STATUS } from '@/graphql/documents/account/notificationSettings';
import { EDIT_PROFILE, LINK_UHID, UNLINK_UHID } from '@/graphql/documents/account/profiles';
import type { VariablesOf } from '@/graphql/graphql';
import { deviceType } from '@/graphql/thisDevice';
import { CommonBugFender } from '@/platform/logging';
import { attribution } from '@/platform/attribution';
import { appVersion } from '@/platform/device';
import { storage } from '@/platform/storage';
import { logged } from './logged';

/** Sends nothing, and returns nothing, while there is no token. */
export function saveTokenDevice(
  client: VeloraClient,
  deviceToken: string | null | undefined,
  patientId: string,
) {
  // Null, undefined and an empty text all stop here, so callers must be ready for `undefined`
  // instead of a promise.
  if (!deviceToken) return undefined;
  return client.mutate({
    mutation: SAVE_DEVICE_TOKEN,
    variables: { SaveDeviceTokenInput: { deviceType, deviceToken, deviceOS: '', patientId, appVersion } },
  });
}

/** Does not wait for the answer. */
export async function callVoipDeviceTokenAPI(client: VeloraClient, patientId: string, voipToken: string) {
  // The promise is not awaited, so its rejection has to be caught here; otherwise it would go
  // unhandled.
  client
    .mutate({
      mutation: SAVE_VOIP_DEVICE_TOKEN,
      variables: { voipPushTokenInput: { patientId, voipToken } },
    })
    .catch((error) => CommonBugFender('ConsultRoom_callDeviceVoipTokenAPI', error));
}

export const getDeviceTokenCount = (client: VeloraClient, deviceCode: string) =>
  logged('getDeviceTokenCount', client.query({ query: GET_DEVICE_TOKEN_COUNT, variables: { deviceCode } }));

async function sendAppVersion(client: VeloraClient, patientId: string, appsflyerId?: string) {
  // The keys carry the patient's id, so that a second patient on the same phone is reported as
  // well.
  const keys = [`${patientId}-appVersion`, `${patientId}-appsflyerId`] as const;
  const [sentVersion, sentId] = await storage.getMany(keys);
  // Both values must match: a new version or a new installation id alone is enough to send again.
  if (sentVersion === appVersion && sentId === appsflyerId) return;
  await client.mutate({
    mutation: UPDATE_PATIENT_APP_VERSION,
    variables: { appVersion, patientId, osType: deviceType, appsflyerId },
  });
  // Stored only after the mutation has succeeded. Stored earlier, a refused report would count as
  // sent and never be repeated.
  await storage.set(keys[0], appVersion);
  if (appsflyerId) await storage.set(keys[1], appsflyerId);
}

/** Reports the installed version once for each version, installation and patient. Does not wait for it. */
export async function updatePatientAppVersion(client: VeloraClient, patient: { id: string }) {
  // A failed lookup of the id is logged and becomes `undefined`, so the version is still reported,
  // only without an id.
  attribution
    .getDeviceId()
    .catch((error) => void CommonBugFender('getAppsFlyerUID', error))
    .then((appsflyerId) => sendAppVersion(client, patient.id, appsflyerId ?? undefined))
    // A version that could not be reported goes with the next call.
    .catch(() => {});
}

export const linkUHIDs = (client: VeloraClient, primaryUhid: string, linkedUhids: string[]) =>
  logged('linkUHIDs', client.mutate({ mutation: LINK_UHID, variables: { primaryUhid, linkedUhids } }));

/**
 * Takes the same arguments as `linkUHIDs`: first the primary UHID, then the list of those to
 * detach from it.
 */
export const deLinkUHIDs = (client: VeloraClient, primaryUhid: string, unlinkUhids: string[]) =>
  logged('deLinkUHIDs', client.mutate({ mutation: UNLINK_UHID, variables: { primaryUhid, unlinkUhids } }));

export const editPatientProfile = (
  client: VeloraClient,
  editProfileInput: VariablesOf<typeof EDIT_PROFILE>['editProfileInput'],
) => client.mutate({ mutation: EDIT_PROFILE, variables: { editProfileInput } });

export const fetchPatientAddressList = (client: VeloraClient, patientId: string) =>
  client.query({ query: GET_PATIENT_ADDRESS_LIST, variables: { patientId } });

export const setPatientDefaultAddress = (client: VeloraClient, patientAddressId: string) =>
  client.mutate({ mutation: SET_DEFAULT_ADDRESS, variables: { patientAddressId } });

/**
 * Both choices go in each call, so a caller that changes one must pass the present value of the
 * other. The two booleans stand side by side and are easily swapped.
 */
export const whatsAppUpdateAPICall = (
  client: VeloraClient,
  whatsAppMedicine: boolean,
  whatsAppConsult: boolean,
  patientId: string,
) =>
  logged(
    'whatsAppUpdateAPICall',
    client.mutate({
      mutation: UPDATE_WHATSAPP_STATUS,
      variables: { whatsAppMedicine, whatsAppConsult, patientId },
    }),
  );
