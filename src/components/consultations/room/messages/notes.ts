/*
 * Holds the wording of the automated chat notes and the functions that wrap it into records. The
 * text builders return plain strings or lists of lines; noteOf puts them under a code with the
 * doctor's id, and stepNoteOf adds the appointment id, by which later readers tell step notes from
 * the note about the call time.
 */
import { GRACE, LAST_CALL } from '@/config/tables/appointmentLimits';
import { timeTo12HrFormat } from '@/helpers/dates';
import { countOf } from '@/helpers/text';
import type { RoomAppointment } from '../core/appointment';
import { codes, type ChatMessage } from '../protocol';

/**
 * In milliseconds, to match getTime().
 */
const MINUTE = 60_000;

const questions = 'Answer a few questions about your medical history';
const present = 'Be present here in the consult room at the time of appointment ';

/**
 * The heading stays unnumbered and the steps count from 1. Two steps therefore give three lines:
 * the heading, "1. …" and "2. …".
 */
const numbered = (...steps: string[]) => [
  'Please follow these simple steps for your appointment: \n',
  ...steps.map((step, index) => `${index + 1}. ${step}\n`),
];

/** The numbered steps for the patient until the doctor comes. */
export const steps = (withQuestions: boolean) =>
  withQuestions
    ? numbered(questions, present, 'Wait for the doctor to connect with you via audio/video call')
    : numbered(present, 'Wait for the doctor to connect with you via audio/video call  ');

export const juniorWillAsk = (doctor: string) =>
  `A doctor from ${doctor}'s team will connect with you to gather details about your health and symptoms. We request your cooperation`;

export const DESCRIBE_CONDITION =
  'Please describe your medical condition and upload pictures/reports if required. The same will be available for your reference in the health records section';

export const WILL_CONNECT =
  'Please wait while the doctor connects with you shortly. Thanks for your patience.';

/**
 * The waiting notes compare this text with those in the chat to see whether it was said. A change
 * of wording makes a note already in the chat look unsaid.
 */
export const startsInFifteen = (doctor: string) =>
  `Since your appointment with ${doctor} is expected to start in less than ${LAST_CALL} minutes you are requested to wait in the consult room. Please bear with us in case of slight delay.`;

/**
 * Adds the grace minutes to the start, so the note names the end of the wait and not the
 * appointment time. A moved appointment yields another text, and so a new note.
 */
export const startsInTen = (time: string) =>
  `You are requested to wait till ${timeTo12HrFormat(new Date(time).getTime() + GRACE * MINUTE).toLowerCase()} for the doctor to start the consult.`;

/**
 * Sent as automatedText, which keeps it from being counted as the doctor's answer to a follow-up
 * text.
 */
export const followUpNotice = (doctor: string, days: number) =>
  `If you have further queries related to your consultation, you may reach out to ${doctor} via texts for the next ${countOf(days, 'day')}.`;

export const queryNotified = (doctor: string) =>
  `We have notified the query you raised to ${doctor}. You will get a response from the doctor at the earliest.`;

/** An automated note, which is sent in the doctor's name. */
export const noteOf = (
  { doctorInfo }: RoomAppointment,
  message: string,
  automatedText?: string | string[],
): ChatMessage => ({
  message,
  automatedText,
  id: doctorInfo.id,
  isTyping: true,
});

/** A note with the steps, or with what follows them. It carries the appointment that it belongs to. */
export const stepNoteOf = (appointment: RoomAppointment, ...lines: string[]): ChatMessage => ({
  ...noteOf(appointment, codes.steps, lines),
  appointmentId: appointment.id,
});
