import { nameOf } from '../core/accounts.ts';
import { originOf, type Context } from '../core/context.ts';
import { refuse } from '../core/errors.ts';
import { send } from '../core/outbox.ts';
import { paymentRows } from './appointmentQueries.ts';
import { isBooked, ownAppointment, type Appointment } from './appointments.ts';
import { newDocumentName, offerDocument } from '../core/documents.ts';

const names = new WeakMap<Appointment, string>();

const invoice = (appointment: Appointment) => [
  '# Velorahub: invoice of a consultation',
  `Appointment #${appointment.displayId} of ${new Date(appointment.at).toLocaleString('en-IN')}`,
  `${appointment.doctor.name}, ${appointment.doctor.hospital.name}`,
  `Patient: ${nameOf(appointment.patient)}`,
  '',
  ...paymentRows(appointment).map(({ key, value }) => `${key}: ${value}`),
];

type InvoiceArguments = { patientId: string; appointmentId: string; emailId?: string | null };

export function getOrderInvoice(
  _: unknown,
  { patientId, appointmentId, emailId }: InvoiceArguments,
  context: Context,
) {
  const appointment = ownAppointment(context, appointmentId);
  if (appointment.patient.id !== patientId) throw refuse('INVALID_PATIENT_ID');
  if (!isBooked(appointment)) throw refuse('INVOICE_NOT_AVAILABLE');
  const name = names.get(appointment) ?? newDocumentName();
  names.set(appointment, name);
  offerDocument(name, () => invoice(appointment));
  const address = `${originOf(context)}/documents/${name}`;
  if (emailId) {
    if (!/^\S+@\S+\.\S+$/.test(emailId)) throw refuse('INVALID_EMAIL');
    send(appointment.account.mobile, { channel: 'email', text: `To ${emailId}: your invoice ${address}` });
  }
  return address;
}
