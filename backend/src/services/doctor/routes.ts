/*
 * Serves the page on which a developer plays the doctor, and the two routes behind it: one reads
 * the state of a number's appointments, the other takes a step. Both look the appointment up among
 * those of the given mobile number, so an id from another number is not found. A step goes to
 * `takeStep`, and what it changes is seen at the next reading of the state, which the page
 * repeats.
 */
import { readFile } from 'node:fs/promises';
import type { Context, Hono } from 'hono';
import { appointmentsOf, isBooked, type Appointment } from '../../consultations/appointments.ts';
import { accountOf, nameOf } from '../../core/accounts.ts';
import { contextOf, originOf } from '../../core/context.ts';
import { entriesOf } from '../channels/log.ts';
import { attend, playByHand } from './automatic.ts';
import { groups, isPossible, takeStep } from './steps.ts';
import type { Input } from './types.ts';
import { isPatientHere, roomOf } from './voice.ts';

const file = async (c: Context, name: string, type: string) =>
  c.body(await readFile(new URL(name, import.meta.url)), 200, { 'Content-Type': `${type}; charset=utf-8` });

/** The online appointments of a number; those that can still take place first, the next one at the top. */
function appointmentsAt(mobile: string) {
  // COMPLETED counts as over here, although some steps, such as writing and prescribing, remain
  // possible then.
  const isOver = ({ status }: Appointment) =>
    !['PENDING', 'IN_PROGRESS', 'PRESCRIPTION_PENDING'].includes(status);
  // `false` sorts as 0 and `true` as 1, so open appointments come first; the time decides only
  // between equals. Open ones at 10:00 and 12:00 keep that order, followed by yesterday's
  // completed one and then last week's. Callers take the first entry as the default.
  return appointmentsOf(accountOf(mobile))
    .filter((one) => one.mode === 'ONLINE' && isBooked(one))
    .toSorted(
      (one, other) =>
        Number(isOver(one)) - Number(isOver(other)) || (isOver(one) ? other.at - one.at : one.at - other.at),
    );
}

const summary = (appointment: Appointment) => {
  const { id, displayId, at, status, state, patient, doctor } = appointment;
  return {
    id,
    displayId,
    at: new Date(at).toISOString(),
    status,
    state,
    patient: nameOf(patient),
    doctor: doctor.name,
    isPatientHere: isPatientHere(appointment),
  };
};

/**
 * Signals are left out, so only real messages are shown. The side is read from the sender's
 * prefix, which must stay the one that the patient's channels use.
 */
const messagesOf = (appointment: Appointment) =>
  entriesOf(roomOf(appointment))
    .filter(({ isSignal }) => !isSignal)
    .map(({ token, sender, message }) => ({
      token,
      isFromPatient: sender.startsWith('PATIENT_'),
      message,
    }));

/**
 * Impossible steps are sent too, marked as such, so the page can show them disabled and the layout
 * stays the same.
 */
const stepsOf = (appointment: Appointment) =>
  Object.entries(groups).map(([title, steps]) => ({
    title,
    steps: Object.entries(steps).map(([name, { label, asks }]) => ({
      name,
      label,
      asks,
      isPossible: isPossible(appointment, name),
    })),
  }));

type Request = Input & { mobile?: string; appointment?: string; step?: string };

/** The doctor's side of consultations, played by a developer on a page or by a journey. */
export function doctor(app: Hono) {
  app.get('/dev/doctor', (c) => file(c, 'page.html', 'text/html'));
  app.get('/dev/doctor/page.js', (c) => file(c, 'page.js', 'text/javascript'));

  app.get('/dev/doctor/state', (c) => {
    const { mobile = '', appointment } = c.req.query();
    if (!/^\d{10}$/.test(mobile)) return c.json({ error: 'wanted: ?mobile= and ten digits' }, 400);
    const all = appointmentsAt(mobile);
    // Without an id the top appointment is chosen. An unknown id leaves `chosen` undefined, and
    // JSON then omits the field.
    const chosen = appointment ? all.find(({ id }) => id === appointment) : all[0];
    return c.json({
      appointments: all.map(summary),
      chosen: chosen && { id: chosen.id, messages: messagesOf(chosen), groups: stepsOf(chosen) },
    });
  });

  app.post('/dev/doctor', async (c) => {
    // Takes the address of the step out of the body; what remains in `input` is passed to the
    // step.
    const { mobile = '', appointment: id, step = '', ...input } = await c.req.json<Request>();
    if (!/^\d{10}$/.test(mobile)) return c.json({ error: 'wanted: {"mobile": ten digits, "step"}' }, 400);
    const all = appointmentsAt(mobile);
    const appointment = id ? all.find((one) => one.id === id) : all[0];
    if (!appointment) return c.json({ error: 'INVALID_APPOINTMENT_ID' }, 404);
    const origin = originOf(contextOf(c.req.raw));
    try {
      // `takeStep` refuses by throwing, and the message goes to the caller as `error` with status
      // 409. No mode is switched then, because the handler returns before the lines below.
      takeStep(appointment, step, input, origin);
    } catch (error) {
      return c.json({ error: (error as Error).message }, 409);
    }
    // Another time is the one thing that leaves the consultation to the automatic doctor.
    if (step === 'now') void attend(appointment, origin);
    else playByHand(appointment);
    // Built after the step, so the answer shows the new status.
    return c.json(summary(appointment));
  });
}
