import { useState } from 'react';
import { AppRoutes } from '@/common/routes';
import { getAppointmentDataDetails } from '@/graphql/calls/consultations';
import { BOOK_APPOINTMENT_TRANSFER } from '@/graphql/documents/consultations/booking';
import { navigateToScreenWithEmptyStack } from '@/helpers/navigation';
import { SaveError, settle } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import { CommonLogEvent } from '@/platform/logging';
import { storage } from '@/platform/storage';
import type { Room } from '../core/types';
import type { TransferInfo } from '../protocol';

const NOTICE = 1_000;

/** Goes on with the colleague whom the doctor has offered. */
export function useTransfer({ appointment, client, send, report }: Room) {
  const { id, patientId, doctorInfo } = appointment;
  const { isBusy, run } = useSaving();
  /** Who takes over, while the patient is taken there. */
  const [colleague, setColleague] = useState<string>();

  const book = ({ doctorId = '', transferDateTime = '', transferId = '' }: TransferInfo) =>
    settle({
      send: async () => {
        const { data } = await client.mutate({
          mutation: BOOK_APPOINTMENT_TRANSFER,
          variables: {
            BookTransferAppointmentInput: {
              patientId,
              doctorId,
              appointmentDateTime: transferDateTime,
              existingAppointmentId: id,
              transferId,
            },
          },
          fetchPolicy: 'no-cache',
        });
        const time = data.bookTransferAppointment?.appointment?.appointmentDateTime;
        if (!time) throw new SaveError('refused');
        return time;
      },
      ask: async () => (await getAppointmentDataDetails(client, id)).data.data.getAppointmentData,
      resultIn: (held) =>
        held?.appointmentsHistory?.[0]?.status === 'TRANSFERRED' ? transferDateTime : undefined,
    });

  function transferAppointmentAPI(transfer: TransferInfo) {
    void CommonLogEvent(AppRoutes.ChatRoom, 'Chat accept transfer clicked');
    return run('ChatRoom_transferAppointmentAPI', async () => {
      try {
        const time = await book(transfer);
        await storage.set('showTransferPopup', 'true').catch(() => {});
        setColleague(transfer.doctorName ?? '');
        setTimeout(() => {
          navigateToScreenWithEmptyStack(AppRoutes.Consult, {
            TransferData: { ...transfer, formerDoctor: doctorInfo.displayName },
            TranferDateTime: time,
          });
        }, NOTICE);
      } catch (error) {
        report('bookTransferAppointment', error);
        const isRefused = error instanceof SaveError && error.outcome === 'refused';
        send({ type: 'changed', to: { popup: isRefused ? 'slotUnavailable' : 'transferFailed' } });
      }
    });
  }

  return { isBusy, colleague, accept: (transfer: TransferInfo) => void transferAppointmentAPI(transfer) };
}

export type Transfer = ReturnType<typeof useTransfer>;
