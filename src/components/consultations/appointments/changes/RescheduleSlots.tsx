/*
 * Shows the doctor's other times and passes the chosen one to `bookPicked`, whose notices appear
 * here in place of the calendar.
 */
import { payTitle } from '@/components/shared/booking/slots/payTitle';
import { SlotLayer } from '@/components/shared/booking/slots/SlotLayer';
import { useSlotPicker } from '@/components/shared/booking/slots/useSlotPicker';
import { otherTimes } from './calls';
import { isOnline } from './model';
import { NoticePopup } from './NoticePopup';
import { slotTaken } from './texts';
import type { Rescheduling } from './useReschedule';

/** Lets the user pick the time that the appointment moves to. */
export function RescheduleSlots({ reschedule }: { reschedule: Rescheduling }) {
  const { appointment, check, notice } = reschedule;
  const doctor = appointment.doctorInfo;
  const isVisit = !isOnline(appointment);
  const picker = useSlotPicker({ source: otherTimes(appointment), takesFirst: true });
  if (!doctor) return null;
  // `FrontPopup` returns this component before it looks at the notice, so a notice raised during
  // picking must be drawn here.
  if (notice) {
    const goOn = () => {
      reschedule.hideNotice();
      // Compared by identity, so a notice must be the shared `slotTaken` object to make the picker
      // load its times again.
      if (notice === slotTaken) picker.reload();
    };
    return <NoticePopup notice={notice} onClose={goOn} />;
  }
  return (
    <SlotLayer
      doctor={doctor}
      picker={picker}
      isVisit={isVisit}
      button={check?.isPaid ? payTitle(doctor) : 'CONFIRM RESCHEDULE'}
      onConfirm={() => void reschedule.bookPicked(picker.slot)}
      onClose={reschedule.close}
    />
  );
}
