/*
 * Publishes automated notes to a waiting patient: steps on entry, the expected time of the call, a
 * word when the doctor is late, and notes around the start. Effects drive the first three once
 * history and habits are loaded; the caller triggers the last through the returned tellOfStart.
 * What the chat already holds decides whether a note is sent, so reopening the room does not
 * repeat it, and latest() is read at that moment because timers and effects run after the render.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { getConsultDelayMessage } from '@/helpers/consultations/appointments';
import { isAwaited } from '../../appointments/whyNotAsPlanned';
import { useMinutesToStart } from '../../appointments/useMinutesToStart';
import { isJustPast, isSoon } from '../../appointments/startTime';
import { holds, recordsOf } from '../core/state';
import type { Room } from '../core/types';
import { callOf } from '../incoming/doctorCalls';
import { codes, type ChatMessage } from '../protocol';
import {
  DESCRIBE_CONDITION,
  juniorWillAsk,
  noteOf,
  startsInFifteen,
  startsInTen,
  stepNoteOf,
  steps,
  WILL_CONNECT,
} from './notes';

const SHORTLY = 2_000;
/**
 * Minutes to the start turn negative once it has passed, so this is five minutes after it.
 */
const LATE = -5;

/** Tells the patient in the doctor's name what to do, and what comes next. Each note goes out once. */
export function useWaitingNotes(room: Room) {
  const { appointment, channel, state, latest } = room;
  const { id, appointmentDateTime, isAutomatedQuestionsComplete } = appointment;
  const minutesToStart = useMinutesToStart(appointmentDateTime);
  const doctor = appointment.doctorInfo.displayName ?? '';
  // Texts handed to publish by tellOfStart, kept because the chat may not hold them yet.
  const sent = useRef(new Set<string>());

  // Sent even when the patient leaves meanwhile: they find the note when they come back.
  const publish = (note: ChatMessage, delay = 0) =>
    void setTimeout(() => void channel.publish(note).catch(() => {}), delay);

  const whenCalled = () => getConsultDelayMessage(appointmentDateTime, latest().habits?.delayMinutes);

  /** Sends the time of the doctor's call again if it has changed since the chat named it. */
  function correctTime() {
    const { habits, entries } = latest();
    // The note about the call time shares its code with the step notes, but carries no
    // appointmentId; that is how it is found here.
    const last = entries.findLast(({ record }) => record.message === codes.steps && !record.appointmentId);
    // The text is sent as a list of one line, and String turns ['x'] into 'x', which can be
    // compared with the new text.
    if (!last || !habits?.isDelayExpected || String(last.record.automatedText) === whenCalled()) return;
    publish(noteOf(appointment, codes.steps, [whenCalled()]));
  }

  function publishConsultStartedSteps() {
    const { habits } = latest();
    // Must be read before the publishing below, which adds a steps note to the chat.
    const isFirst = !holds(latest(), codes.steps, codes.doctorStarts);
    const hasNoQuestions = isAutomatedQuestionsComplete || habits?.skipsQuestions;
    publish(stepNoteOf(appointment, ...steps(!hasNoQuestions)));
    // The delays keep the notes in order: steps at once, the call time or the junior doctor after
    // two seconds, the request to describe the condition after five or seven.
    if (habits?.isDelayExpected) publish(noteOf(appointment, codes.steps, [whenCalled()]), SHORTLY);
    const describe = stepNoteOf(appointment, DESCRIBE_CONDITION);
    if (habits?.skipsQuestions) {
      if (habits.hasJuniors) publish(stepNoteOf(appointment, juniorWillAsk(doctor)), SHORTLY);
      publish(describe, 7_000);
    } else if (isAutomatedQuestionsComplete && isFirst && minutesToStart > 0 && minutesToStart < 30) {
      // Needs a first visit with less than 30 minutes to go: at 29 the note is sent, at 30 or at 0
      // it is not.
      publish(describe, 5_000);
    }
  }

  // Without the history, notes already in the chat would look missing; without the habits, the
  // choice of steps would be a guess.
  const isReady = state.history === 'read' && state.habits !== undefined;
  const begin = useEffectEvent(() => {
    const begun: (string | undefined)[] = [codes.steps, codes.doctorStarts];
    const isTold = recordsOf(latest()).some(
      ({ message, appointmentId }) => begun.includes(message) && appointmentId === id,
    );
    // Once the appointment is no longer pending, neither the steps nor a corrected time is sent.
    if (latest().status !== 'PENDING') return;
    if (isTold) correctTime();
    else publishConsultStartedSteps();
  });
  useEffect(() => {
    // The new time after a move runs this again. The steps are then found in the chat, so just the
    // call time is corrected.
    if (isReady) begin();
  }, [isReady, appointmentDateTime]);

  const isLate = isReady && minutesToStart <= LATE;
  const publishDoctorWillConnect = useEffectEvent(() => {
    const { isDoctorOnline, hasSeenDoctor } = latest();
    const hasDoctorCome = isDoctorOnline || hasSeenDoctor || callOf(id);
    // Any sign of the doctor, be it presence, an earlier visit or a call for this appointment,
    // makes the note needless.
    const isWaiting = isAwaited(latest()) && !hasDoctorCome;
    if (isWaiting && !holds(latest(), codes.willConnect))
      publish(noteOf(appointment, codes.willConnect, [WILL_CONNECT]));
  });
  useEffect(() => {
    if (!isLate) return undefined;
    // The conditions are checked when the timer fires, so a doctor who appears within these two
    // seconds still prevents the note.
    const timer = setTimeout(() => publishDoctorWillConnect(), SHORTLY);
    return () => clearTimeout(timer);
  }, [isLate]);

  /** Notes in the chat that the appointment is about to start, or has just been due. */
  return function tellOfStart() {
    const [code, text] = isSoon(minutesToStart)
      ? [codes.startsInFifteen, startsInFifteen(doctor)]
      : [codes.startsInTen, startsInTen(appointmentDateTime)];
    if (!isAwaited(latest())) return;
    // The choice above falls to the second note whenever the start is not soon, even days ahead;
    // this line stops it unless the start has just passed.
    if (!isSoon(minutesToStart) && !isJustPast(minutesToStart)) return;
    // Compares the texts, too: after a move the note has another time.
    const isSaid = recordsOf(latest()).some(
      ({ message, automatedText }) => message === code && String(automatedText) === text,
    );
    if (isSaid || sent.current.has(text)) return;
    // Marked before publishing, so a second call before the chat shows the note does not send it
    // twice.
    sent.current.add(text);
    publish(noteOf(appointment, code, [text]));
  };
}
