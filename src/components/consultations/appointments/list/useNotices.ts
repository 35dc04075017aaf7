import { useEffect, useState } from 'react';
import { AppRoutes } from '@/common/routes';
import { ifKnown } from '@/helpers/text';
import { CommonLogEvent } from '@/platform/logging';
import { storage } from '@/platform/storage';
import { specialityLine, type ListParams } from './model';

const TRANSFER = 'showTransferPopup';
const FOLLOW_UP = 'showFollowUpPopup';

/** An appointment with the doctor who has taken the patient over, or a follow-up with the same one. */
export type NewAppointment = { text: string; doctor: string; detail: string; time?: string | null };

function newAppointmentIn(params: ListParams, key: string): NewAppointment | undefined {
  const { TransferData: transfer, FollowupData: followUp } = params;
  if (key === TRANSFER && transfer) {
    const doctor = transfer.doctorName ?? '';
    return {
      text: `Your appointment${ifKnown` with ${doctor}`} has been transferred to —`,
      doctor,
      detail: specialityLine(transfer.specilty, transfer.experience),
      time: params.TranferDateTime,
    };
  }
  if (key !== FOLLOW_UP || !followUp) return undefined;
  const doctor = followUp.firstName ?? '';
  return {
    text: `Your appointment${ifKnown` with ${doctor}`} has been followup to —`,
    doctor,
    detail: specialityLine(followUp.specialty?.name, followUp.experience),
    time: params.FollowupDateTime,
  };
}

/** What the list tells of an appointment that was just moved, handed over or booked to follow up another. */
export function useNotices(params: ListParams) {
  const { Data: moved, DoctorName } = params;
  /** The move whose notice was closed. The user may come back with another one. */
  const [seen, setSeen] = useState<ListParams['Data']>();
  const [untold, setUntold] = useState<string[]>([]);

  useEffect(() => {
    let isWanted = true;
    void storage.getMany([TRANSFER, FOLLOW_UP]).then((marks) => {
      if (isWanted) setUntold([TRANSFER, FOLLOW_UP].filter((_, index) => marks[index] === 'true'));
    });
    return () => {
      isWanted = false;
    };
  }, [params]);

  const key = untold.find((one) => newAppointmentIn(params, one));
  return {
    rescheduled:
      moved?.appointmentDateTime && moved !== seen
        ? { time: moved.appointmentDateTime, doctor: DoctorName ?? '', count: moved.rescheduleCount }
        : undefined,
    closeRescheduled: () => setSeen(moved),
    markRescheduled() {
      void CommonLogEvent(AppRoutes.Consult, 'Consult Bootom PopUp clicked');
      void storage.set('showSchduledPopup', 'true').catch(() => {});
    },
    newAppointment: key && newAppointmentIn(params, key),
    closeNewAppointment() {
      if (!key) return;
      void storage.set(key, 'false').catch(() => {});
      setUntold(untold.filter((one) => one !== key));
    },
  };
}
