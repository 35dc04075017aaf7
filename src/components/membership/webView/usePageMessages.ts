/*
 * Turns a message from a web page into steps in the application: reporting that it loaded, going
 * back, opening a consultation, a doctor or a search, or taking a plan. The text is parsed first,
 * and its parts are then handled in a fixed order. The appointment is fetched first and so has its
 * own loading flag and error handling.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { useAuth } from '@/providers/Auth';
import { useConsultData } from '@/providers/ConsultData';
import { AppRoutes } from '@/common/routes';
import { getAppointmentDataDetails } from '@/graphql/calls/consultations';
import { useClient } from '@/graphql/client/context';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { CommonBugFender } from '@/platform/logging';
import { pageLoaded, type Reader } from '@/components/shared/plans/webPage/events';
import {
  readMessage,
  type CommonWebViewParams,
  type PageMessage,
} from '@/components/shared/plans/webPage/model';
import { usePlanChoice } from './usePlanChoice';

/** Does what the page asks for. */
export function usePageMessages(params: CommonWebViewParams, reader: Reader) {
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  const { getPatientApiCall } = useAuth();
  const { setAskVeloraChatId } = useConsultData();
  const takePlan = usePlanChoice(params, reader);
  // Passed as a function, so the clock is read on the first render only. Opened at 1000 and loaded
  // at 3500, the page reports 2500 milliseconds.
  const [openedAt] = useState(Date.now);
  const [isLoadingAppointment, setIsLoadingAppointment] = useState(false);

  // Catches its own errors, since the caller does not wait for it and could not catch them.
  async function openConsultRoom(appointmentId: string) {
    setIsLoadingAppointment(true);
    try {
      const { data } = await getAppointmentDataDetails(client, appointmentId);
      const appointment = data.data.getAppointmentData?.appointmentsHistory?.[0];
      // An answer without an appointment is no exception, so it is told here; the finally block
      // still runs and ends the spinner.
      if (!appointment) return handleGraphQlError();
      return navigation.navigate(AppRoutes.ChatRoom, {
        data: appointment,
        callType: '',
        disableChat: false,
        fromWebView: true,
      });
    } catch (error) {
      postCTConsultAPIError(reader.patient, 'web_view', 'getDoctorDetailsById', error);
      void CommonBugFender('getAppointmentData', error);
      return handleGraphQlError();
    } finally {
      setIsLoadingAppointment(false);
    }
  }

  // The first match wins: a message with both an appointment and a doctor opens the appointment
  // only.
  function follow({ newProfileAdded, appointmentId, doctorId, specialtyData, ...message }: PageMessage) {
    if (newProfileAdded) return void getPatientApiCall().catch(() => {});
    if (appointmentId) return void openConsultRoom(appointmentId);
    if (!doctorId && !specialtyData) return undefined;
    // Set before navigating, so the next screen finds it. A message without a chat id replaces the
    // one of an earlier chat.
    setAskVeloraChatId(message.chatId ?? '');
    if (doctorId)
      return navigation.navigate(AppRoutes.DoctorDetails, {
        doctorId,
        autoRedirectToSlotSelection: true,
        consultModeSelected: message.consultModeSelected,
      });
    // Reached only without a doctor, so a doctor takes precedence over a specialty.
    return navigation.navigate(AppRoutes.DoctorSearchListing, {
      specialityId: specialtyData?.specialtyId ?? '',
      specialityName: specialtyData?.name ?? '',
      callSaveSearch: 'true',
      isOnlineConsultMode: true,
      sortBy: 'Availability',
    });
  }

  // Text that cannot be read is logged and otherwise ignored, so a bad message leaves the page
  // open.
  function hear(text: string, address: string) {
    if (!text) return;
    try {
      const heard = readMessage(text);
      // These checks do not exclude each other: one message can report the load and also carry a
      // plan.
      if (heard.message.pageLoaded) pageLoaded(reader, address, Date.now() - openedAt);
      if (heard.isBack) navigation.goBack();
      follow(heard.message);
      if (heard.plan) takePlan(navigation, heard.plan, heard, text);
    } catch (error) {
      void CommonBugFender('orvana membership', error);
    }
  }

  return { hear, isLoadingAppointment };
}
