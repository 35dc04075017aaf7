import { useEffect, useEffectEvent } from 'react';
import { tellNews } from '@/common/news';
import { getAppointmentDataDetails, saveConsultationLocation } from '@/graphql/calls/consultations';
import { doRequestAndAccessLocationModified } from '@/helpers/location';
import { useNewestWins } from '@/helpers/newestWins';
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

const isAboutToStart = ({ data, ...entry }: RoomEntry) =>
  entry.isSourceAppointmentConfirmationDialog ||
  (!data.isSeniorConsultStarted && (data.isConsultStarted || data.isAutomatedQuestionsComplete));

async function fetchAppointment({ client, appointment }: Room) {
  const { data } = await getAppointmentDataDetails(client, appointment.id);
  const found = data.data.getAppointmentData?.appointmentsHistory?.[0];
  if (!found) throw new Error('The answer holds no appointment');
  return found;
}

/** Loads the appointment, and again after each change. Returns a function that loads it once more. */
export function useAppointmentData(room: Room) {
  const { entry, client, appointment, send, onHeard, report } = room;
  const { setLocationDetails } = useAppCommonData();
  const loads = useNewestWins();

  /** Tells the doctor's side where the patient is, in case they need help there. */
  async function tellPlace() {
    try {
      const place = await doRequestAndAccessLocationModified();
      setLocationDetails(place);
      await saveConsultationLocation(client, appointment.id, place);
    } catch (error) {
      void CommonBugFender('ConsultRoom__ALLOW_AUTO_DETECT', error);
    }
  }

  function refresh(onAnswer?: (found: Awaited<ReturnType<typeof fetchAppointment>>) => void) {
    loads.run(() => fetchAppointment(room), {
      onAnswer(found) {
        const { caseSheet, patientInfo } = found;
        keepLatest(found);
        send({
          type: 'changed',
          to: { caseSheets: caseSheet ?? undefined, patientInfo: patientInfo ?? undefined },
        });
        onAnswer?.(found);
      },
      onFailure: (error) => report('getAppointmentData', error),
    });
  }

  const open = useEffectEvent(() =>
    refresh(({ patientLocation: place }) => {
      const isKnown = place?.city && place.pincode;
      if (!isKnown && !entry.isCall && !entry.isVoipCall && isAboutToStart(entry)) void tellPlace();
    }),
  );
  useEffect(() => open(), []);

  const follow = useEffectEvent(() => refresh(tellNews));
  useEffect(
    () => onHeard(({ message = '', isTyping }) => void (isTyping && changing.includes(message) && follow())),
    [onHeard],
  );

  return () => refresh();
}
