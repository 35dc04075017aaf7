import type { Appointment } from '../../consultations/appointments.ts';
import { findingsOf } from '../../consultations/appointmentRecords.ts';
import { MINUTE } from '../../core/dates.ts';
import { patientOn } from '../channels/access.ts';
import { entriesOf, post } from '../channels/log.ts';
import { answers, greeting } from './automatic.ts';
import { tellPrescription, tellStart } from './consulting.ts';
import { roomOf, say, tellRoom } from './voice.ts';

/** A consultation that took place before the back end was started: the room knows nothing of its start. */
const isUnknown = (appointment: Appointment) =>
  appointment.mode === 'ONLINE' &&
  appointment.status === 'COMPLETED' &&
  !entriesOf(roomOf(appointment)).some(
    ({ message }) => (message as { appointmentId?: string }).appointmentId === appointment.id,
  );

/** After a prescription the patient's application writes down at once for how long the doctor can be asked. */
function tellRules(appointment: Appointment, at: number) {
  const { id, name } = appointment.doctor;
  const days = findingsOf(appointment).followUpAfterInDays;
  const automatedText = `If you have further queries related to your consultation, you may reach out to ${name} via texts for the next ${days} days.`;
  tellRoom(appointment, '^^#sectionHeader', { id, automatedText }, { at: at + 1_000 });
  tellRoom(appointment, '^^#followUpChatGuideLines', { id }, { at: at + 2_000 });
}

/** Writes into the rooms what patients and doctors of the demonstration have said in earlier consultations. */
export function recall(appointments: Appointment[], origin: string) {
  for (const appointment of appointments.filter(isUnknown)) {
    const { patient, caseSheet } = appointment;
    const { symptom, since } = findingsOf(appointment).symptoms![0]!;
    let { at } = appointment;
    const doctor = (message: string) => say(appointment, { message }, (at += MINUTE));
    const reply = (message: string) => {
      at += MINUTE;
      const record = { id: patient.id, message, messageDate: new Date(at).toISOString() };
      post(roomOf(appointment), patientOn(appointment), record, { at });
    };
    tellStart(appointment, at);
    doctor(greeting(appointment));
    reply(symptom);
    doctor(answers[0]!);
    reply(`For ${since}`);
    doctor(answers.at(-1)!);
    if (!caseSheet) continue;
    tellPrescription(appointment, origin, caseSheet.at);
    tellRules(appointment, caseSheet.at);
  }
}
