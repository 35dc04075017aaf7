/*
 * Keeps notification settings for each person of an account and writes the WhatsApp choices onto
 * the person itself. Each operation first checks that the person is the caller's own.
 */
import { perAccount } from '../core/accounts.ts';
import { ownPerson, signedIn, type Context } from '../core/context.ts';

type Settings = {
  commissionNotification: boolean;
  messageFromDoctorNotification: boolean;
  playNotificationSound: boolean;
  reScheduleAndCancellationNotification: boolean;
  paymentNotification: boolean;
  upcomingAppointmentReminders: boolean;
};

/** Settings by the id of a person; there are none before the first save. */
const settings = perAccount(() => new Map<string, Partial<Settings>>());

export function getPatientNotificationSettings(
  _: unknown,
  { patient }: { patient: string },
  context: Context,
) {
  const { id } = ownPerson(context, patient);
  const saved = settings(signedIn(context)).get(id);
  // Null tells the caller that nothing was ever saved, as opposed to settings that are switched
  // off.
  return { notificationSettings: saved ? { id, ...saved } : null };
}

export function savePatientNotificationSettings(
  _: unknown,
  {
    notificationSettingsInput: { patient, ...given },
  }: { notificationSettingsInput: Partial<Settings> & { patient: string } },
  context: Context,
) {
  const { id } = ownPerson(context, patient);
  const saved = settings(signedIn(context));
  // Merges over the earlier save: after paymentNotification false, sending only
  // playNotificationSound true keeps both.
  saved.set(id, { ...saved.get(id), ...given });
  return { status: true };
}

export function updateWhatsAppStatus(
  _: unknown,
  given: { patientId: string; whatsAppMedicine?: boolean | null; whatsAppConsult?: boolean | null },
  context: Context,
) {
  const person = ownPerson(context, given.patientId);
  // False is a choice and is stored; only null or a missing value keeps the old one.
  person.whatsAppMedicine = given.whatsAppMedicine ?? person.whatsAppMedicine;
  person.whatsAppConsult = given.whatsAppConsult ?? person.whatsAppConsult;
  return { status: true };
}
