/*
 * Plays a doctor who comes to a waiting patient, greets them, answers up to three texts and then
 * completes and prescribes. `attend` decides whether to come and `consult` runs the conversation,
 * hearing the patient through `listenTo`, which follows the log. Everything the doctor does goes
 * through `takeStep`, as named steps. Two sets hold the shared state: who is played by hand and
 * who is already attended.
 */
import type { Appointment } from '../../consultations/appointments.ts';
import { patientOn } from '../channels/access.ts';
import { onPosted, type Entry } from '../channels/log.ts';
import { isPossible, takeStep } from './steps.ts';
import { isPatientHere, roomOf } from './voice.ts';

const SECOND = 1_000;
const COMING = 6 * SECOND;
const TYPING = 2 * SECOND;
const WRITING = 2 * SECOND;
const PRESCRIBING = 5 * SECOND;
const PREPARING = 5 * SECOND;
/** How long the doctor waits for the patient to write again. */
const SILENCE = 60 * SECOND;

export const greeting = ({ patient }: Appointment) =>
  `Hello ${patient.firstName ?? ''}, how can I help you today?`;
/**
 * One for each text of the patient, in this order and whatever the text says; after the last one
 * the consultation closes.
 */
export const answers = [
  'Thank you. Since when have you had this?',
  'I see. Do you take any medicines at the moment?',
  'Thank you, that is all I need to know. I will write you a prescription now.',
];
const ONLY_WRITES = 'I cannot hold a call at the moment. Please write to me here.';
const JOINED = ['^^callme`accept^^', '^^#patientJoinedMeetingRoom'];

/** Appointments for which somebody plays the doctor, and those that the automatic doctor has taken on. */
const played = new WeakSet<Appointment>();
const attended = new WeakSet<Appointment>();

/**
 * `unref` lets the process exit while a pause is still running.
 */
const pause = (time: number) => new Promise<void>((resolve) => void setTimeout(resolve, time).unref());

export const playByHand = (appointment: Appointment) => void played.add(appointment);

/** Hands over what the patient writes, one text after the other; nothing after `SILENCE`. */
function listenTo(appointment: Appointment) {
  // Texts queue here, so those written while the doctor is typing are answered later and not lost.
  const heard: string[] = [];
  let wake = () => {};
  const stop = onPosted(({ channel, sender, message, isSignal }: Entry) => {
    if (isSignal || channel !== roomOf(appointment) || sender !== patientOn(appointment)) return;
    const { message: text, automatedText, isTyping } = message as Record<string, string | undefined>;
    // Typing notices are skipped, except those that tell of joining a call, which need a reply.
    if (!text || automatedText || (isTyping && !JOINED.includes(text))) return;
    heard.push(text);
    wake();
  });
  return {
    stop,
    async next() {
      // Waits only on an empty queue. If the silence wins, `shift` gives undefined, which ends the
      // conversation in `consult`.
      if (!heard.length)
        await Promise.race([new Promise<void>((resolve) => (wake = resolve)), pause(SILENCE)]);
      return heard.shift();
    },
  };
}

async function consult(appointment: Appointment, origin: string) {
  const step = (name: string, text?: string) => {
    // Checked at each step, so if somebody takes over midway, the remaining steps do nothing.
    if (!played.has(appointment) && isPossible(appointment, name))
      takeStep(appointment, name, { text }, origin);
  };
  const write = async (text: string) => {
    await pause(TYPING);
    step('type');
    await pause(WRITING);
    step('write', text);
  };

  if (appointment.doctor.hasJuniors) {
    step('startJunior');
    await pause(PREPARING);
    step('endJunior');
  }
  const patient = listenTo(appointment);
  try {
    step('start');
    await write(greeting(appointment));
    for (const answer of answers) {
      let text = await patient.next();
      // Joining a call gets its own reply and uses up none of the answers.
      while (text && JOINED.includes(text)) {
        await write(ONLY_WRITES);
        text = await patient.next();
      }
      if (!text) break;
      await write(answer);
    }
  } finally {
    patient.stop();
  }
  await pause(PRESCRIBING);
  step('end');
  step('complete');
  await pause(PRESCRIBING);
  step('prescribe');
}

/** Where nobody plays the doctor, one comes by itself to a patient who waits when the time has come. */
export async function attend(appointment: Appointment, origin: string) {
  const isDue = () =>
    appointment.status === 'PENDING' &&
    !appointment.state.startsWith('AWAITING') &&
    appointment.at <= Date.now() &&
    !played.has(appointment);
  if (!isDue() || attended.has(appointment)) return;
  // Marked before the pause, because each poll of the patient calls `attend` again and would start
  // a second doctor. If the doctor does not come after all, the mark is removed and a later poll
  // can try again.
  attended.add(appointment);
  await pause(COMING);
  if (isDue() && isPatientHere(appointment)) await consult(appointment, origin);
  else attended.delete(appointment);
}
