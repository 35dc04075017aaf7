/*
 * Keeps the table of switches from which the rows, the field names and the conversion of the
 * server's answer are derived. A setting added to it therefore gets a row, a key in Values and a
 * place in what is saved.
 */
import type { GET_NOTIFICATION_SETTINGS } from '@/graphql/documents/account/notificationSettings';
import type { ResultOf } from '@/graphql/graphql';

export const switches = [
  { text: 'Upcoming Appointment Reminders', field: 'upcomingAppointmentReminders' },
  { text: 'Reschedule/Cancellation Notifications', field: 'reScheduleAndCancellationNotification' },
  { text: 'Payment Notifications', field: 'paymentNotification' },
  { text: 'Commission Notifications', field: 'commissionNotification' },
  { text: 'Messages from Doctors', field: 'messageFromDoctorNotification' },
  { text: 'Play sounds for notifications', field: 'playNotificationSound' },
] as const;

/**
 * The union of the literal field names; without "as const" on the table it would be plain string.
 */
export type Field = (typeof switches)[number]['field'];
export type Values = Record<Field, boolean>;

/** All settings are off for a patient who has never saved any. */
export function valuesIn({ getPatientNotificationSettings }: ResultOf<typeof GET_NOTIFICATION_SETTINGS>) {
  const settings = getPatientNotificationSettings?.notificationSettings;
  // Null and missing fields become false: { paymentNotification: true } gives true for that field
  // and false for the other five.
  return Object.fromEntries(switches.map(({ field }) => [field, settings?.[field] === true])) as Values;
}

/** What shows below the loader. */
export const allOff = valuesIn({ getPatientNotificationSettings: null });
