import { useState } from 'react';
import { AppRoutes } from '@/common/routes';
import { isRefused } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import { CommonLogEvent } from '@/platform/logging';
import { bookTransfer } from '../../transfer/bookTransfer';
import { showHandover } from '../../transfer/showHandover';
import type { Room } from '../core/types';
import type { TransferInfo } from '../protocol';

const NOTICE = 1_000;

/** Goes on with the colleague whom the doctor has offered. */
export function useTransfer({ appointment, client, send, report }: Room) {
  const { id, patientId, doctorInfo } = appointment;
  const { isBusy, run } = useSaving();
  /** The name of the colleague who takes over, while the user is led to the new appointment. */
  const [colleague, setColleague] = useState<string>();

  function transferAppointmentAPI(transfer: TransferInfo) {
    void CommonLogEvent(AppRoutes.ChatRoom, 'Chat accept transfer clicked');
    return run('ChatRoom_transferAppointmentAPI', async () => {
      try {
        const { doctorId = '', transferDateTime = '', transferId = '' } = transfer;
        const handover = { appointmentId: id, patientId, doctorId, time: transferDateTime, transferId };
        const time = await bookTransfer(client, handover);
        setColleague(transfer.doctorName ?? '');
        const to = { ...transfer, formerDoctor: doctorInfo.displayName };
        setTimeout(() => void showHandover(to, time), NOTICE);
      } catch (error) {
        report('bookTransferAppointment', error);
        send({ type: 'changed', to: { popup: isRefused(error) ? 'slotUnavailable' : 'transferFailed' } });
      }
    });
  }

  return { isBusy, colleague, accept: (transfer: TransferInfo) => void transferAppointmentAPI(transfer) };
}

export type Transfer = ReturnType<typeof useTransfer>;
