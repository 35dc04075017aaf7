/*
 * Gives the result page of a booked consultation its data and its ways out, and reports the sale
 * once. On mounting it asks for the payment order; the answer goes into the state and sets off the
 * booking events, the fetch of the appointment for the charge event, and the clearing of a bought
 * plan from the medicine cart. Entering the room fetches the appointment again. It must run only
 * for a time known to be booked, since mounting it is what sends the events.
 */
import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { AppRoutes } from '@/common/routes';
import { usePlanInCart } from '@/components/shared/plans/chooser/usePlanInCart';
import { useBackPress } from '@/components/ui/useBackPress';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { useClient } from '@/graphql/client/context';
import { GET_APPOINTMENT_DATA } from '@/graphql/documents/consultations/appointments';
import { GET_APPOINTMENT_INFO } from '@/graphql/documents/payments/orders';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import {
  fireConsultBookedEvent,
  fireOrvanaPurchaseEvent,
  firePurchaseEvent,
} from '@/helpers/analytics/orderEvents';
import { firePaymentOrderStatusEvent, firePaymentStatusEvent } from '@/helpers/analytics/paymentEvents';
import { goTo } from '@/helpers/goTo';
import { navigateToScreenWithEmptyStack, goToConsultHome } from '@/helpers/navigation';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { useSaving } from '@/helpers/useSaving';
import { CommonBugFender } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useConsultData } from '@/providers/ConsultData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import { isOrvanaSubscribed, orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import { consultationCharged } from './events';
import { paidOrderIn, type ConsultResultParams, type PaidOrder } from './model';

export function useConsultResult() {
  const { params } = useRoute<RouteProp<{ PaymentStatusConsult: ConsultResultParams }>>();
  const { paymentId, orderDetails, doctorId } = params;
  const appointmentId = orderDetails.orderId ?? '';
  const client = useClient();
  const { currentPatient, allCurrentPatients: family } = useAllCurrentPatients();
  const { locationDetails } = useAppCommonData();
  const { askVeloraChatId: chatId, setAskVeloraChatId } = useConsultData();
  const { orvanaMembershipPlans } = useDiagnosticsCart();
  const { orvanaPlanValidity } = useSelector(orvanaMembershipSelector);
  const boughtPlan = orderDetails.planSelected;
  const isMember = useSelector(isOrvanaSubscribed);
  const medicineCart = usePlanInCart();
  const { setLoading, showVelAlert } = useUIElements();
  const [order, setOrder] = useState<PaidOrder>();

  // The order can only improve the status: a payment handed on as pending becomes a success when
  // the order says paid, but an unpaid or missing order leaves the parameter as it is.
  const paymentStatus = order?.isPaid ? 'success' : params.paymentStatus;

  // Serves both the charge event and the way into the room. A failure is logged and thrown on,
  // because the two callers handle it differently, and the loading state ends in either case.
  async function fetchAppointment() {
    setLoading(true);
    try {
      const variables = { appointmentId };
      const { data } = await client.query({ query: GET_APPOINTMENT_DATA, variables });
      // Skips empty entries of the list and gives undefined if nothing is left, which the callers
      // have to expect.
      return data.getAppointmentData?.appointmentsHistory?.find(Boolean) ?? undefined;
    } catch (error) {
      postCTConsultAPIError(currentPatient, 'payment_status_consult', 'getAppointmentData', error, doctorId);
      throw error;
    } finally {
      setLoading(false);
    }
  }

  // Catches everything, since it is called without waiting. If the appointment cannot be fetched,
  // the charge event is not sent and only the log knows of it.
  async function tellCharge(paid: PaidOrder) {
    try {
      consultationCharged({
        params,
        order: paid,
        appointment: await fetchAppointment(),
        family,
        isMember,
        planPrice:
          orvanaMembershipPlans.find(
            ({ subPlanId }) => subPlanId && String(subPlanId) === String(orvanaPlanValidity?.plan_id),
          )?.price ?? 0,
        pinCode: locationDetails?.pincode,
      });
    } catch (error) {
      void CommonBugFender('GET_APPTDATA_ERR', error);
    }
  }

  // The answer arrives some time after mounting. As an effect event this reads the family, the
  // chat and the cart of the latest render, not those of the first one.
  const tellBooking = useEffectEvent((paid: PaidOrder) => {
    firePaymentOrderStatusEvent('success', params.payload, params.defaultClevertapEventParams);
    // Has to read the chat id before the next line resets it, or the booking would lose its
    // source.
    fireConsultBookedEvent(paid.displayId, orderDetails, family, chatId ? { Source: 'AskVelora' } : null);
    setAskVeloraChatId('');
    firePurchaseEvent(orderDetails);
    firePaymentStatusEvent(params.paymentStatus, appointmentId);
    void tellCharge(paid);
    // Without a membership in the order the medicine cart stays as it is, even if a plan lies in
    // it.
    if (!paid.membership) return;
    fireOrvanaPurchaseEvent(boughtPlan ?? null, paymentId);
    medicineCart.clearBought();
  });

  // No `useLoad`: also when the user has left, what was bought must go out of the medicine cart.
  const begin = useEffectEvent(() => {
    tagScreenForUxCam(uxCamScreenName.consultPaymentPage);
    client
      .query({ query: GET_APPOINTMENT_INFO, variables: { order_id: paymentId } })
      .then(({ data }) => {
        const paid = paidOrderIn(data);
        setOrder(paid);
        tellBooking(paid);
      })
      // Without an answer the page shows the details that the checkout has handed on.
      .catch(() => {});
  });
  // The empty list of dependencies keeps the report to one for each mounting; a new render must
  // not send the events again.
  useEffect(() => begin(), []);

  const entering = useSaving(() => showVelAlert({ title: common.uhOh, description: common.tryAgainLater }));
  const enterRoom = () =>
    void entering.run('PaymentStatusConsult_enterRoom', async () => {
      // The navigation happens first and the error is thrown on, so that the failure still reaches
      // the saving helper and its alert.
      const appointment = await fetchAppointment().catch((error: unknown) => {
        // The user can also enter the room from the list of appointments.
        goTo({ name: AppRoutes.Consult });
        throw error;
      });
      if (!appointment) throw new Error('There is no such appointment');
      // The chat room is opened with the whole appointment, so one without a doctor leads to the
      // consultation home instead.
      if (!appointment.doctorInfo) return goToConsultHome();
      navigateToScreenWithEmptyStack(AppRoutes.ChatRoom, {
        data: appointment,
        callType: '',
        disableChat: false,
      });
    });
  // Back leads into the room like the button in the tab bar, not to the payment screen, where the
  // paid order has nothing left to do.
  useBackPress(useIsFocused(), enterRoom);

  return { params, appointmentId, paymentStatus, order, goHome: goToConsultHome, enterRoom };
}
