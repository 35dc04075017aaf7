/*
 * Defines the doctor's steps in one consultation, from joining the room to sending the
 * prescription. Each step names the statuses that allow it, and its `take` changes the
 * appointment, writes to the room or tells the patient's phones. `take` does not check the status
 * itself, so callers go through `takeStep`, which compares it with `during` first. The two
 * exported tell functions accept a time, because `recall` also uses them to write the start and
 * the prescription of earlier consultations into a room.
 */
import { prescribe, type Appointment } from '../../consultations/appointments.ts';
import { caseSheetRecord } from '../../consultations/appointmentRecords.ts';
import { NEWS } from '../../consultations/booking.ts';
import { doctorRecord } from '../../consultations/doctorRecords.ts';
import { portraitOf } from '../../consultations/portraits.ts';
import { newDocumentName, offerDocument } from '../../core/documents.ts';
import type { Steps } from './types.ts';
import { come, go, isPatientHere, notify, say, showTyping, tellPhones, tellRoom, toldBy } from './voice.ts';

const open: Appointment['status'][] = ['PENDING', 'IN_PROGRESS', 'PRESCRIPTION_PENDING', 'COMPLETED'];

export const tellStart = (appointment: Appointment, at?: number) =>
  tellRoom(
    appointment,
    '^^#startconsult',
    {
      appointmentId: appointment.id,
      automatedText: `${appointment.doctor.name} has joined the consultation.`,
    },
    { at },
  );

/**
 * The appointment must already have a case sheet, since the record is read with `!`:
 * `sharePrescription` calls `prescribe` first, and `recall` skips appointments without one. The
 * blob name is returned so that a notification can point to the same file as `pdfUrl`.
 */
export function tellPrescription(appointment: Appointment, origin: string, at?: number) {
  const { id, doctor } = appointment;
  const { blobName } = caseSheetRecord(origin, appointment)!;
  const transferInfo = {
    appointmentId: id,
    doctorInfo: doctorRecord(origin, doctor),
    pdfUrl: `${origin}/documents/${blobName}`,
  };
  tellRoom(appointment, '^^#followupconsult', { id: doctor.id, transferInfo }, { at });
  return blobName;
}

function sharePrescription(appointment: Appointment, origin: string) {
  const { doctor, caseSheet } = appointment;
  // Joins what the case sheet already holds to what the room yields now, so prescribing again
  // keeps the earlier words. `filter(Boolean)` drops an absent half, which would otherwise leave a
  // stray ". ".
  const told = [caseSheet?.told, toldBy(appointment)].filter(Boolean).join('. ');
  prescribe(appointment, Date.now(), told);
  // Only an ended consultation is completed here; this line leaves IN_PROGRESS as it is, so the
  // doctor can prescribe and go on talking.
  if (appointment.status === 'PRESCRIPTION_PENDING') appointment.status = 'COMPLETED';
  const blobName = tellPrescription(appointment, origin);
  notify(appointment, 'PRESCRIPTION_READY', `Your prescription from ${doctor.name} is ready.`, {
    file_id: blobName,
  });
}

/** From the doctor's coming to the prescription. */
export const consulting: Steps = {
  start: {
    label: 'Start the consultation',
    during: ['PENDING'],
    take(appointment) {
      appointment.status = 'IN_PROGRESS';
      come(appointment);
      tellStart(appointment);
      notify(appointment, 'chat_room', `${appointment.doctor.name} is waiting for you in the consult room.`);
    },
  },
  write: {
    label: 'Write',
    during: open,
    asks: { name: 'text', example: 'How are you today?' },
    take(appointment, { text }) {
      say(appointment, { message: text });
      // A patient in the room gets the message there, so the phones are told only when nobody is
      // present.
      if (!isPatientHere(appointment))
        tellPhones(appointment, 'patient_chat_message', `New message from ${appointment.doctor.name}`);
    },
  },
  type: { label: 'Be typing', during: open, take: showTyping },
  share: {
    label: 'Share a document',
    during: open,
    asks: { name: 'text', example: 'Walk for half an hour every day.' },
    take(appointment, { text = '' }, origin) {
      const name = newDocumentName();
      offerDocument(name, () => ['# Advice', appointment.doctor.name, '', text]);
      say(appointment, {
        message: '^^#DocumentUpload',
        fileType: 'pdf',
        fileName: 'Advice.pdf',
        url: `${origin}/documents/${name}`,
      });
    },
  },
  sharePicture: {
    label: 'Share a picture',
    during: open,
    // `void` discards what `say` returns, because `take` is declared to return nothing.
    take: (appointment, _, origin) =>
      void say(appointment, {
        message: '^^#DocumentUpload',
        fileType: 'image',
        fileName: 'Picture.png',
        url: portraitOf(origin, appointment.doctor),
      }),
  },
  end: {
    label: 'End the consultation',
    during: ['IN_PROGRESS'],
    take(appointment) {
      appointment.status = 'PRESCRIPTION_PENDING';
      go(appointment);
      tellRoom(appointment, '^^#stopconsult');
      const text = `Your consultation with ${appointment.doctor.name} is over. Your prescription follows.`;
      tellPhones(appointment, NEWS, text);
    },
  },
  complete: {
    label: 'Complete',
    during: ['IN_PROGRESS', 'PRESCRIPTION_PENDING'],
    // Can follow `end` or replace it, as IN_PROGRESS is allowed too. The code is stored only while
    // there is no case sheet: after a prescription, a stored promise of one would contradict the
    // history.
    take(appointment) {
      appointment.status = 'COMPLETED';
      go(appointment);
      // The room's history shows it as "the prescription will come".
      tellRoom(appointment, '^^#appointmentComplete', {}, { isStored: !appointment.caseSheet });
    },
  },
  prescribe: {
    label: 'Prescribe',
    during: ['IN_PROGRESS', 'PRESCRIPTION_PENDING', 'COMPLETED'],
    take: (appointment, _, origin) => sharePrescription(appointment, origin),
  },
  leave: {
    label: 'Leave the room',
    during: open,
    // The status stays as it was, so the doctor can leave and the consultation can still be ended
    // or completed later.
    take(appointment) {
      go(appointment);
      tellRoom(appointment, '^^#leaveChatRoom', {}, { isStored: false });
    },
  },
};
