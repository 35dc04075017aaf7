import { randomUUID } from 'node:crypto';
import { appointmentsOf, type Appointment } from '../../consultations/appointments.ts';
import { accountOf } from '../../core/accounts.ts';
import { mobileOfIdToken } from '../../core/tokens.ts';

const VALID = 60 * 60_000;

/** The chat service gets its keys in addresses, so it gets one that opens nothing else. */
const keys = new Map<string, { mobile: string; expiresAt: number }>();

export function newChannelKey(idToken: string) {
  const mobile = mobileOfIdToken(idToken);
  if (!mobile) return undefined;
  const now = Date.now();
  for (const [key, { expiresAt }] of keys) if (expiresAt < now) keys.delete(key);
  const key = randomUUID();
  keys.set(key, { mobile, expiresAt: now + VALID });
  return key;
}

/** A patient has one channel with each doctor; consultations of long ago have one of their own. */
export const channelOf = ({ patient, doctor }: Appointment) => `${patient.id}-${doctor.id}`;

export const patientOn = ({ patient }: Appointment) => `PATIENT_${patient.id}`;

/** The appointments of a channel, if whoever has the key may speak there under that name. */
export function appointmentsOn(channel: string, key: string, sender: string) {
  const found = keys.get(key);
  if (!found || found.expiresAt < Date.now()) return [];
  return appointmentsOf(accountOf(found.mobile)).filter(
    (one) => [channelOf(one), one.id].includes(channel) && patientOn(one) === sender,
  );
}
