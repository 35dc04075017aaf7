/*
 * Loads the appointment, again after certain codes, and spreads the answer. `keepLatest` takes the
 * whole record, from which date and status reach the open room's store; case sheets and patient
 * info are sent to the state directly. An answer without a full place also leads to asking for the
 * patient's location and saving it.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { tellNews } from '@/common/news';
import { saveConsultationLocation } from '@/graphql/calls/consultations';
import { GET_APPOINTMENT_DATA } from '@/graphql/documents/consultations/appointments';
import { doRequestAndAccessLocationModified } from '@/helpers/location';
import { useLoad } from '@/helpers/useLoad';
import { CommonBugFender } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import { keepLatest } from '../../appointments/latestAppointments';
import { codes } from '../protocol';
import type { Room, RoomEntry } from './types';

/** The appointment is loaded again after these codes: they change it, or bring a prescription. */
const changing: string[] = [
  codes.doctorStarts,
  codes.doctorEnds,
  codes.doctorCannotAttend,
  codes.callAbandoned,
  codes.completed,
  codes.prescription,
  codes.anotherTime,
  codes.transfer,
];

/**
 * Coming from the confirmation dialog is enough; otherwise a started consultation or completed
 * questions count only while `isSeniorConsultStarted` is not set.
 */
const isAboutToStart = ({ data, ...entry }: RoomEntry) =>
  entry.isSourceAppointmentConfirmationDialog ||
  (!data.isSeniorConsultStarted && (data.isConsultStarted || data.isAutomatedQuestionsComplete));

async function fetchAppointment({ client, appointment }: Room) {
  const { data } = await client.query({
    query: GET_APPOINTMENT_DATA,
    variables: { appointmentId: appointment.id },
  });
  const found = data.getAppointmentData?.appointmentsHistory?.[0];
  // An empty history is turned into a failure, so that `ask` reports it like a failed request.
  if (!found) throw new Error('The answer holds no appointment');
  return found;
}

/** Keeps the room's appointment up to date. */
export function useAppointmentData(room: Room) {
  const { entry, client, appointment, send, onHeard, report } = room;
  const { setLocationDetails } = useAppCommonData();
  const isForCode = useRef(false);

  /** The crash reporter knows a failure after a code by another name. */
  async function ask() {
    const record = isForCode.current ? 'APIForUpdateAppointmentData' : 'fetchAppointmentData';
    // Cleared before the request, so that the next load, unless a code causes it, is reported
    // under the usual name.
    isForCode.current = false;
    try {
      return await fetchAppointment(room);
    } catch (error) {
      report('getAppointmentData', error, record);
      throw error;
    }
  }

  const { answer, load } = useLoad('', ask, {
    key: appointment.id,
    isLive: true,
    isOnce: true,
    onAnswer(found) {
      const { caseSheet, patientInfo } = found;
      keepLatest(found);
      send({
        type: 'changed',
        to: { caseSheets: caseSheet ?? undefined, patientInfo: patientInfo ?? undefined },
      });
    },
  });

  // Also while another page covers the room, whose popups and news depend on it.
  const follow = useEffectEvent(() => {
    tellNews();
    // Has to be set before `load`, as `ask` reads it when it runs.
    isForCode.current = true;
    load();
  });
  useEffect(
    () => onHeard(({ message = '', isTyping }) => void (isTyping && changing.includes(message) && follow())),
    [onHeard],
  );

  /** Tells the doctor's side where the patient is, in case they need help there. */
  const tellPlace = useEffectEvent(async () => {
    // A patient who came by taking a call is not asked for their place.
    if (entry.isCall || entry.isVoipCall || !isAboutToStart(entry)) return;
    try {
      const place = await doRequestAndAccessLocationModified();
      setLocationDetails(place);
      await saveConsultationLocation(client, appointment.id, place);
    } catch (error) {
      // A failure here is logged and not thrown, so the room goes on without a place.
      void CommonBugFender('ConsultRoom__ALLOW_AUTO_DETECT', error);
    }
  });
  const place = answer?.patientLocation;
  // False until an answer is there; after that, a city without a pincode still counts as missing.
  const isPlaceMissing = Boolean(answer) && !(place?.city && place.pincode);
  useEffect(() => {
    if (isPlaceMissing) void tellPlace();
  }, [isPlaceMissing]);
}
