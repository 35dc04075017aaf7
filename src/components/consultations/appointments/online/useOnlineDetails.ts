import { AppRoutes } from '@/common/routes';
import { goTo } from '@/helpers/goTo';
import { useOrdersSeen } from '@/helpers/payments/useOrdersSeen';
import { timeText, type OnlineDetailsParams } from './model';
import { useDetailActions } from './useDetailActions';
import { useShownAppointment } from './useShownAppointment';

export function useOnlineDetails(params: OnlineDetailsParams) {
  const shown = useShownAppointment(params.data);
  const { appointment } = shown;
  useOrdersSeen(appointment.id);
  const actions = useDetailActions({
    route: AppRoutes.AppointmentOnlineDetails,
    params,
    appointment,
    timeText: timeText(appointment),
  });

  return {
    ...shown,
    ...actions,
    openPrescription: () =>
      goTo({
        name: AppRoutes.ConsultDetails,
        isReset: false,
        params: {
          CaseSheet: appointment.id,
          DoctorInfo: appointment.doctorInfo,
          appointmentType: appointment.appointmentType,
          DisplayId: appointment.displayId,
        },
      }),
  };
}

export type OnlineDetails = ReturnType<typeof useOnlineDetails>;
