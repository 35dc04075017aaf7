/*
 * Decides where the user goes from the status screen, by outcome and by whether the button or
 * "back" was pressed. After success the appointment is fetched first, and the user enters the chat
 * room or goes home with it. After failure the doctor's details replace this screen, and a pending
 * payment leads home without a fetch.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { replaced } from '@/helpers/stackActions';
import { useClient } from '@/graphql/client/context';
import { GET_APPOINTMENT_DATA } from '@/graphql/documents/consultations/appointments';
import { goTo } from '@/helpers/goTo';
import { goToSpecialtyPage, navigateToHome } from '@/helpers/navigation';
import { useSaving } from '@/helpers/useSaving';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useAllCurrentPatients } from '@/providers/patients';
import type { PaymentStatusParams } from '../types';
import { roomEntered } from './events';
import type { Outcome } from './model';

/** Where the user goes on from the end of a payment. */
export function useWayOn(params: PaymentStatusParams, outcome: Outcome) {
  const { orderId: appointmentId, patientId, doctor, doctorID, doctorName } = params.orderDetails;
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  const { allCurrentPatients: family } = useAllCurrentPatients();
  const { homeScreenParamsOnPop: paramsRef } = useAppCommonData();
  const fetching = useSaving(() => goToSpecialtyPage());

  const homeParams = (isFreeConsult: boolean, appointmentData?: object) => ({
    isFreeConsult,
    doctorName,
    appointmentData,
    skipAutoQuestions: doctor.skipAutoQuestions,
  });

  function goHome(isFreeConsult: boolean, appointment?: object) {
    // Written to the shared ref before navigating, so the values are already there when the home
    // screen comes up.
    paramsRef.current = homeParams(isFreeConsult, appointment);
    navigateToHome();
  }

  const leavePaid = (toRoom: boolean) =>
    void fetching.run('ConsultPaymentStatus_getAppointmentData', async () => {
      // Sent before the query, so the event is not lost if fetching the appointment fails.
      roomEntered(
        params,
        family.find(({ id }) => id === patientId),
      );
      const { data } = await client.query({
        query: GET_APPOINTMENT_DATA,
        variables: { appointmentId },
      });
      // No data at all is an error, but an empty history is not: the appointment is then undefined
      // and the user goes home.
      if (!data.getAppointmentData) throw new Error('There is no such appointment');
      const appointment = data.getAppointmentData.appointmentsHistory?.[0] ?? undefined;
      // An appointment without a doctor has no consult room.
      if (!toRoom || !appointment?.doctorInfo) return goHome(true, appointment);
      goTo([
        { name: AppRoutes.TabBar, params: { isFreeConsult: false } },
        {
          name: AppRoutes.ChatRoom,
          params: { data: appointment, callType: '', disableChat: false },
        },
      ]);
    });

  // toRoom matters only after success. For the other outcomes the button and "back" lead to the
  // same place.
  const leave = (toRoom: boolean) => {
    if (outcome === 'success') leavePaid(toRoom);
    // Replaces this screen: "back" would otherwise lead from the doctor to it again and again.
    else if (outcome === 'failure')
      navigation.dispatch(replaced(AppRoutes.DoctorDetails, { doctorId: doctorID }));
    else goHome(false);
  };

  // isLeaving is true while the appointment is fetched, and the screen shows its spinner for that
  // time.
  return { isLeaving: fetching.isBusy, goOn: () => leave(true), goBack: () => leave(false) };
}
