/*
 * Holds the state behind the choice of a colleague: the loaded list, the chosen index and whether
 * the offline notice is open. Loading checks the connection first, then asks for colleagues by the
 * time and specialty of the transfer. Confirming books the chosen one and goes home, while
 * failures of either request are reported and shown through the same handler.
 */
import { useState } from 'react';
import { useClient } from '@/graphql/client/context';
import { CHOOSE_DOCTOR } from '@/graphql/documents/consultations/doctors';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { navigateToHome } from '@/helpers/navigation';
import { getNetStatus } from '@/helpers/netStatus';
import { useLoad } from '@/helpers/useLoad';
import { useSaving } from '@/helpers/useSaving';
import { CommonLogEvent } from '@/platform/logging';
import { useCurrentPatient } from '@/providers/patients';
import { bookTransfer } from './bookTransfer';
import type { ChooseDoctorParams, Colleague } from './model';

export function useChooseDoctor({ data: transfer, patientId }: ChooseDoctorParams) {
  const client = useClient();
  const patient = useCurrentPatient();
  // An index into the list, so the first colleague is chosen from the start.
  const [chosen, setChosen] = useState(0);
  const [isOfflineTold, setOfflineTold] = useState(false);
  // Takes the operation's name first and returns the handler, so that loading and booking report
  // under their own names.
  const fail = (operation: string) => (error: unknown) => {
    postCTConsultAPIError(patient, 'choose_doctor_from_chat_room', operation, error);
    handleGraphQlError();
  };

  // Opens the notice itself when offline, so callers need the result only if they must stop.
  async function isConnected() {
    const isOnline = Boolean(await getNetStatus());
    if (!isOnline) setOfflineTold(true);
    return isOnline;
  }

  const listed = useLoad(
    'ChooseDoctor_chooseDoctor',
    async (): Promise<Colleague[]> => {
      // Being offline gives an empty list and not a failure, so the notice appears without an
      // error alert.
      if (!(await isConnected())) return [];
      const ChooseDoctorInput = {
        slotDateTime: transfer.transferDateTime ?? '',
        specialityId: transfer.specialtyId ?? '',
      };
      const { data } = await client.query({ query: CHOOSE_DOCTOR, variables: { ChooseDoctorInput } });
      return (data.getAvailableDoctors?.availalbeDoctors ?? []).map((one) => ({
        ...one,
        // A colleague without a time of their own takes over at the time of the appointment.
        availableSlot: one.availableSlot ?? transfer.transferDateTime ?? null,
      }));
    },
    { onFailure: fail('getAvailableDoctors') },
  );
  const { isBusy, run } = useSaving(fail('bookTransferAppointment'));

  // Undefined while loading or with an empty list, which keeps mayConfirm false.
  const doctor = listed.answer?.[chosen];
  return {
    listed,
    chosen,
    choose(index: number) {
      setChosen(index);
      void isConnected();
    },
    isOfflineTold,
    // With an empty list, closing the notice loads again; with colleagues listed it only checks
    // the connection, and the notice returns if there is still none.
    closeOffline() {
      setOfflineTold(false);
      if (listed.answer?.length) void isConnected();
      else listed.retry();
    },
    mayConfirm: Boolean(doctor) && !isBusy,
    isBusy,
    confirm() {
      void CommonLogEvent('ChooseDoctor', 'CONFIRM_CHOOSE_DOCTOR CLICKED');
      void run('ChooseDoctor_transferAppointmentAPI', async () => {
        if (!doctor) return;
        await bookTransfer(client, {
          appointmentId: transfer.appointmentId ?? '',
          patientId,
          doctorId: doctor.doctorId ?? '',
          time: doctor.availableSlot ?? '',
          transferId: transfer.transferId ?? '',
        });
        // Reached only after the booking has succeeded, since a failure throws out of the function
        // before it.
        navigateToHome();
      });
    },
  };
}
