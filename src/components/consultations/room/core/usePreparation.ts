/*
 * Gets an appointment ready for its consultation. The doctor's settings are loaded first, and
 * their answer decides the next step: either the patient is asked the open questions, or the
 * appointment joins the doctor's queue and a hint about health records may appear. Apart from that
 * chain, two effects load the patients, one when there is none yet and one when the room needs
 * their history.
 */
import { useEffect, useEffectEvent } from 'react';
import { addToConsultQueueWithAutomatedQuestions } from '@/graphql/calls/consultations';
import { GET_DOCTOR_DETAILS_BY_ID } from '@/graphql/documents/consultations/doctors';
import { UPDATE_HEALTH_RECORD_NUDGE_STATUS } from '@/graphql/documents/records/writing';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { useLoad } from '@/helpers/useLoad';
import { useAuth } from '@/providers/Auth';
import { useAllCurrentPatients } from '@/providers/patients';
import { postConsultRoomEvent } from '../events/senders';
import { asksForDetails, isChatClosed } from './model';
import type { Room } from './types';

async function habitsOf({ client, appointment }: Room) {
  const { data } = await client.query({
    query: GET_DOCTOR_DETAILS_BY_ID,
    variables: { id: appointment.doctorInfo.id },
  });
  const doctor = data.getDoctorDetailsById;
  return {
    skipsQuestions: doctor?.skipAutoQuestions === true,
    hasJuniors: doctor?.isJdAllowed === true,
    isDelayExpected: doctor?.isDelayExpected === true,
    delayMinutes: doctor?.delayTime ?? 0,
  };
}

/** What comes before a consultation: the questions to the patient, the doctor's queue, and the patient's records. */
export function usePreparation(room: Room) {
  const { entry, client, appointment, patient, state, latest, send, report, tell } = room;
  const { getPatientApiCall } = useAuth();
  const { currentPatientWithHistory } = useAllCurrentPatients();
  const isForCall = entry.isCall || entry.isVoipCall;

  // Catches its own errors, so that prepare can start it without waiting. The refresh and the
  // event come after the await and are left out when joining fails.
  async function joinQueue() {
    try {
      await addToConsultQueueWithAutomatedQuestions(client, { appointmentId: appointment.id });
      void getPatientApiCall().catch(() => {});
      postConsultRoomEvent(room, CleverTapEventName.COMPLETED_AUTOMATED_QUESTIONS);
    } catch (error) {
      report('addToConsultQueueWithAutomatedQuestions', error);
    }
  }

  async function nudge() {
    // While another popup is open the hint waits until the room is next opened.
    if (latest().popup) return;
    // The popup opens before the back end is told, so a failed request is reported but does not
    // hold the hint back.
    send({ type: 'changed', to: { popup: 'recordNudge' } });
    try {
      await client.mutate({
        mutation: UPDATE_HEALTH_RECORD_NUDGE_STATUS,
        variables: { appointmentId: appointment.id, hideHealthRecordNudge: true },
      });
    } catch (error) {
      report('updateHealthRecordNudgeStatus', error);
    }
  }

  // Open questions end the preparation here, without queue or hint. A PENDING appointment with
  // skipsQuestions false sets areQuestionsPending to true; any other status, or a doctor who skips
  // them, sets it to false.
  function prepare(skipsQuestions: boolean) {
    if (!appointment.isAutomatedQuestionsComplete) {
      const areQuestionsPending = appointment.status === 'PENDING' && !skipsQuestions;
      return send({ type: 'changed', to: { areQuestionsPending } });
    }
    void joinQueue();
    const isOver = isChatClosed(room) || latest().status === 'COMPLETED';
    if (!isOver && !isForCall && !appointment.hideHealthRecordNudge) void nudge();
  }

  useLoad('', () => habitsOf(room), {
    onAnswer(habits) {
      send({ type: 'changed', to: { habits } });
      prepare(habits.skipsQuestions);
    },
    // Without the settings prepare does not run, so the questions, the queue and the hint stay as
    // they are.
    onFailure: (error) => tell('getDoctorDetailsById', error),
  });

  const wantsHistory = asksForDetails(state) && !currentPatientWithHistory && !isChatClosed(room);
  const hasPatient = Boolean(patient);
  // An effect event, so that a new getPatientApiCall does not run the effects below again; only
  // their flags do.
  const loadPatients = useEffectEvent(
    (withHistory: boolean) => void getPatientApiCall(withHistory).catch(() => {}),
  );
  useEffect(() => {
    if (!hasPatient) loadPatients(false);
  }, [hasPatient]);
  useEffect(() => {
    if (wantsHistory) loadPatients(true);
  }, [wantsHistory]);
}
