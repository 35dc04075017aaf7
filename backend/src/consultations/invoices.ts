/*
 * Gives the address of an invoice, for a booked consultation or for a bought plan, and sends it by
 * email when asked. `documentFor` settles which of the two the id means and refuses what is not
 * paid or booked. The text of a consultation's invoice is passed on as a function, not as finished
 * text.
 */
import { isOnBadDay, nameOf } from '../core/accounts.ts';
import { originOf, signedIn, type Context } from '../core/context.ts';
import { dayText, timeText } from '../core/dates.ts';
import { refuse } from '../core/errors.ts';
import { send } from '../core/outbox.ts';
import { boughtPlansOf } from '../membership/subscriptions.ts';
import { paymentRows } from './appointmentQueries.ts';
import { isBooked, ownAppointment, type Appointment } from './appointments.ts';
import { newDocumentName, offerDocument } from '../core/documents.ts';

/**
 * Keeps one document name for each appointment, so asking again gives the same address. The weak
 * keys let an appointment be collected with its name.
 */
const names = new WeakMap<Appointment, string>();

const invoice = (appointment: Appointment) => [
  '# Velorahub: invoice of a consultation',
  `Appointment #${appointment.displayId} of ${dayText(appointment.at)}, ${timeText(appointment.at)}`,
  `${appointment.doctor.name}, ${appointment.doctor.hospital.name}`,
  `Patient: ${nameOf(appointment.patient)}`,
  '',
  ...paymentRows(appointment).map(({ key, value }) => `${key}: ${value}`),
];

type InvoiceArguments = { patientId: string; appointmentId: string; emailId?: string | null };

/** The document about a consultation, or about a plan that the number has bought. */
function documentFor({ patientId, appointmentId }: InvoiceArguments, context: Context) {
  // Plans are tried first, as `appointmentId` may carry the id of a plan.
  const plan = boughtPlansOf(signedIn(context)).find(({ id }) => id === appointmentId);
  // A plan without a payment is refused as well, since undefined is not the awaited status.
  if (plan && plan.purchase.payment?.status !== 'TXN_SUCCESS') throw refuse('INVOICE_NOT_AVAILABLE');
  if (plan) return plan.invoice;
  const appointment = ownAppointment(context, appointmentId);
  if (appointment.patient.id !== patientId) throw refuse('INVALID_PATIENT_ID');
  if (!isBooked(appointment)) throw refuse('INVOICE_NOT_AVAILABLE');
  const name = names.get(appointment) ?? newDocumentName();
  names.set(appointment, name);
  offerDocument(name, () => invoice(appointment));
  return name;
}

export function getOrderInvoice(_: unknown, asked: InvoiceArguments, context: Context) {
  const { emailId } = asked;
  const account = signedIn(context);
  const address = `${originOf(context)}/documents/${documentFor(asked, context)}`;
  if (emailId) {
    // Checks only the rough shape: something, an @, and a dot with text on both sides, all without
    // spaces.
    if (!/^\S+@\S+\.\S+$/.test(emailId)) throw refuse('INVALID_EMAIL');
    send(account.mobile, { channel: 'email', text: `To ${emailId}: your invoice ${address}` });
  }
  // On a bad day it cannot be seen yet.
  return isOnBadDay(account) ? '' : address;
}
