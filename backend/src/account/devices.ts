/*
 * Keeps two in-memory tables: push tokens with the number that last saved each, and the numbers
 * that signed up under each device code. Saving a token checks that the patient belongs to the
 * caller, then files it under the caller's number. The sign-up table is filled through
 * rememberSignUp, which updatePatient in profiles.ts calls, and is read back only as a count.
 */
import { randomUUID } from 'node:crypto';
import { ownPerson, signedIn, type Context } from '../core/context.ts';

/** A phone receives messages for whoever signed in on it last. */
type Device = {
  id: string;
  mobile: string;
  deviceType: string;
  deviceOS: string;
  deviceToken: string;
  createdDate: string;
  updatedDate: string;
};
const devices = new Map<string, Device>();

export function saveDeviceToken(
  _: unknown,
  {
    SaveDeviceTokenInput: { patientId, deviceToken, deviceType, deviceOS },
  }: {
    SaveDeviceTokenInput: {
      patientId: string;
      deviceToken: string;
      deviceType: string;
      deviceOS?: string | null;
    };
  },
  context: Context,
) {
  ownPerson(context, patientId);
  const { mobile } = signedIn(context);
  const now = new Date().toISOString();
  // A token saved before keeps its id and creation date, while its number and device details are
  // overwritten, so it moves to the new caller.
  const known = devices.get(deviceToken);
  const device: Device = {
    id: known?.id ?? randomUUID(),
    createdDate: known?.createdDate ?? now,
    mobile,
    deviceType,
    deviceOS: deviceOS ?? '',
    deviceToken,
    updatedDate: now,
  };
  devices.set(deviceToken, device);
  return { deviceToken: device };
}

export function addVoipPushToken(
  _: unknown,
  { voipPushTokenInput: { patientId } }: { voipPushTokenInput: { patientId: string } },
  context: Context,
) {
  ownPerson(context, patientId);
  return { isError: false, response: 'Saved' };
}

export function deleteDeviceToken(
  _: unknown,
  { deviceToken }: { deviceToken?: string | null },
  context: Context,
) {
  const device = devices.get(deviceToken ?? '');
  // An unknown token has no number and counts as not the caller's, which gives status false
  // instead of an error.
  const isOwn = device?.mobile === signedIn(context).mobile;
  if (device && isOwn) devices.delete(device.deviceToken);
  return { status: isOwn };
}

/** The numbers that signed up on a device, so that a referral pays once for each device. */
const signUps = new Map<string, Set<string>>();

export function rememberSignUp(deviceCode: string, mobile: string) {
  // A set counts a number once however often it is sent: two numbers on phone-1 give 2, and
  // repeating one of them still gives 2.
  signUps.set(deviceCode, (signUps.get(deviceCode) ?? new Set()).add(mobile));
}

export const getDeviceCodeCount = (_: unknown, { deviceCode }: { deviceCode: string }) => ({
  deviceCount: signUps.get(deviceCode)?.size ?? 0,
});
