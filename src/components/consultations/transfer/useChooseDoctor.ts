import { useState } from 'react';
import { bookingErrorCode } from '@/components/shared/booking/errors';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { notSent, unsure } from '@/config/strings/lostAnswers';
import { useClient } from '@/graphql/client/context';
import { CHOOSE_DOCTOR } from '@/graphql/documents/consultations/doctors';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { getNetStatus } from '@/helpers/netStatus';
import { useLoad } from '@/helpers/useLoad';
import { failureOf } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import { CommonLogEvent } from '@/platform/logging';
import { useCurrentPatient } from '@/providers/patients';
import { slotTaken } from '../appointments/changes/texts';
import { bookTransfer } from './bookTransfer';
import { showHandover } from './showHandover';
import { colleagueName, type ChooseDoctorParams, type Colleague } from './model';

const SCREEN = 'choose_doctor_from_chat_room';

/** Whether the offer is over: the consultation has begun meanwhile, or the doctor has made another offer. */
const isOver = (error: unknown) =>
  ['INVALID_APPOINTMENT_ID', 'INVALID_TRANSFER_ID'].includes(bookingErrorCode(error));

const texts = {
  over: 'This appointment cannot be transferred any more. Please look into your consult room.',
  notSaved: notSent.appointmentTransferred,
  unsure: unsure.appointmentTransferred,
};

export function useChooseDoctor({ data: transfer, patientId, formerDoctor }: ChooseDoctorParams) {
  const client = useClient();
  const patient = useCurrentPatient();
  const { showVelAlert } = useUIElements();
  const [chosen, setChosen] = useState(0);
  const [isOfflineTold, setOfflineTold] = useState(false);

  const listed = useLoad(
    'ChooseDoctor_chooseDoctor',
    async (): Promise<Colleague[]> => {
      if (!(await getNetStatus())) {
        setOfflineTold(true);
        throw new Error('There is no connection');
      }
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
    { onFailure: (error) => postCTConsultAPIError(patient, SCREEN, 'getAvailableDoctors', error) },
  );
  function loadAgain() {
    setChosen(0);
    listed.retry();
  }

  const { isBusy, run } = useSaving((error) => {
    postCTConsultAPIError(patient, SCREEN, 'bookTransferAppointment', error);
    const { outcome } = failureOf(error);
    if (outcome !== 'refused') return showVelAlert({ title: common.uhOh, description: texts[outcome] });
    if (isOver(error)) return showVelAlert({ title: common.uhOh, description: texts.over });
    showVelAlert({ title: slotTaken.title, description: slotTaken.text });
    // The time was taken meanwhile: the colleagues are loaded again.
    return loadAgain();
  });

  const doctor = listed.state === 'loaded' ? listed.answer[chosen] : undefined;
  return {
    listed,
    chosen,
    choose: setChosen,
    retry: loadAgain,
    isOfflineTold,
    hideOffline: () => setOfflineTold(false),
    mayConfirm: Boolean(doctor) && !isBusy,
    isBusy,
    confirm() {
      void CommonLogEvent('ChooseDoctor', 'CONFIRM_CHOOSE_DOCTOR CLICKED');
      void run('ChooseDoctor_transferAppointmentAPI', async () => {
        if (!doctor) return;
        const time = await bookTransfer(client, {
          appointmentId: transfer.appointmentId ?? '',
          patientId,
          doctorId: doctor.doctorId ?? '',
          time: doctor.availableSlot ?? '',
          transferId: transfer.transferId ?? '',
        });
        const { specialityName: specilty, experience } = doctor;
        await showHandover({ doctorName: colleagueName(doctor), specilty, experience, formerDoctor }, time);
      });
    },
  };
}
