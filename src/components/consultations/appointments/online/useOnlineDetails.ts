/*
 * Gathers what the page of an online consultation shows and does into one object. The appointment
 * from the route is first replaced by its current state, and the summary, the orders and the
 * actions all work from that one.
 */
import { AppRoutes } from '@/common/routes';
import { goTo } from '@/helpers/goTo';
import { useOrdersSeen } from '@/helpers/payments/useOrdersSeen';
import { useCurrentAppointment } from '../useCurrentAppointment';
import { useSummary } from '../useSummary';
import { timeText, type OnlineDetailsParams } from './model';
import { useDetailActions } from './useDetailActions';

export function useOnlineDetails(params: OnlineDetailsParams) {
  const appointment = useCurrentAppointment(params.data);
  const summary = useSummary(appointment.id);
  useOrdersSeen(appointment.id);
  const actions = useDetailActions({
    route: AppRoutes.AppointmentOnlineDetails,
    params,
    appointment,
    timeText: timeText(appointment),
  });

  // The actions are spread last, so they win over a member of the summary with the same name.
  return {
    ...summary,
    ...actions,
    // `CaseSheet` carries the id of the appointment, not a case sheet.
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
