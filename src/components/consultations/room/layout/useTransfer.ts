/*
 * Books the appointment with the offered colleague and leads the user out of the room. Accepting
 * runs the booking through useSaving, which supplies isBusy; success sets the colleague's name and
 * resets navigation to the tab bar, while failure is reported and turned into a popup in the room
 * state.
 */
import { useState } from 'react';
import { AppRoutes } from '@/common/routes';
import { navigateToScreenWithEmptyStack } from '@/helpers/navigation';
import { isRefused } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import { CommonLogEvent } from '@/platform/logging';
import { bookTransfer } from '../../transfer/bookTransfer';
import type { Room } from '../core/types';
import type { TransferInfo } from '../protocol';

/** Goes on with the colleague whom the doctor has offered. */
export function useTransfer({ appointment, client, send, report }: Room) {
  const { id, patientId } = appointment;
  const { isBusy, run } = useSaving();
  /** The name of the colleague who takes over, while the user is led out of the room. */
  const [colleague, setColleague] = useState<string>();

  function transferAppointmentAPI(transfer: TransferInfo) {
    void CommonLogEvent(AppRoutes.ChatRoom, 'Chat accept transfer clicked');
    return run('ChatRoom_transferAppointmentAPI', async () => {
      try {
        // Fields that the record lacks are sent as empty strings; the request is made all the
        // same.
        const { doctorId = '', transferDateTime = '', transferId = '' } = transfer;
        const handover = { appointmentId: id, patientId, doctorId, time: transferDateTime, transferId };
        const time = await bookTransfer(client, handover);
        // Set only after the booking has succeeded. A missing name becomes an empty string, which
        // still differs from the undefined that means no handover.
        setColleague(transfer.doctorName ?? '');
        // Passes on the time that the booking returned, which need not be the time in the offer.
        navigateToScreenWithEmptyStack(AppRoutes.TabBar, { TransferData: transfer, TranferDateTime: time });
      } catch (error) {
        report('bookTransferAppointment', error);
        // The error ends here instead of reaching run. A refusal by the back end means the slot
        // cannot be had; other errors get the general popup.
        send({ type: 'changed', to: { popup: isRefused(error) ? 'slotUnavailable' : 'transferFailed' } });
      }
    });
  }

  return { isBusy, colleague, accept: (transfer: TransferInfo) => void transferAppointmentAPI(transfer) };
}

export type Transfer = ReturnType<typeof useTransfer>;
