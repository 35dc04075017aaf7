/*
 * Runs the screen that shows the payment service's page. It loads the user's token, builds the
 * page address from it, and then follows the page through move and fail, which the screen calls as
 * the page reports. Once a reported address is an end address, the navigation stack is emptied and
 * the status screen opens with the booking's details.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { billFor } from '@/components/shared/booking/amounts';
import { rememberConsultedAppointment } from '@/components/shared/booking/booked';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { navigateToScreenWithEmptyStack } from '@/helpers/navigation';
import { useLoad } from '@/helpers/useLoad';
import { showAlert } from '@/platform/alerts';
import type { PageState, WebPageRef } from '@/platform/webPage';
import { useAuth } from '@/providers/Auth';
import { useCurrentPatient } from '@/providers/patients';
import { holdsMembership } from '@/store/orvanaMembership/slice';
import type { PaymentPageParams } from '../types';
import { isResult, pageAddress, statusParams } from './model';

export function usePaymentPage() {
  const { params } = useRoute<RouteProp<{ ConsultPaymentnew: PaymentPageParams }>>();
  const navigation = useNavigation<Navigation>();
  const { returnAuthToken } = useAuth();
  const patient = useCurrentPatient();
  const isMember = useSelector(holdsMembership);
  // hasMemberPrice travels on to the status screen as isOrvanaDoctor and decides there whether
  // savings count. buysPlan decides whether the plan goes into the address.
  const { hasMemberPrice, buysPlan } = billFor({ ...params, isMember, plan: params.planSelected });
  // Kept as it is: a new address would load the page again while the user types in it.
  const [buyer] = useState({
    patientId: patient?.id ?? '',
    mobileNumber: patient?.mobileNumber ?? '',
    plan: buysPlan ? params.planSelected : null,
  });
  // The address stays undefined while this loads. Afterwards a missing answer becomes an empty
  // token, so the page opens even without one.
  const token = useLoad('ConsultPaymentnew_returnAuthToken', returnAuthToken);
  const page = useRef<WebPageRef>(null);
  const [status, setStatus] = useState<'loading' | 'shown' | 'failed'>('loading');
  // A ref, not state, because it changes at once: two reports arriving before the next render
  // would both still see the old state and navigate twice.
  const hasEnded = useRef(false);

  function end() {
    if (hasEnded.current) return;
    hasEnded.current = true;
    // Not awaited, so remembering the appointment does not hold up the navigation.
    if (params.consultedWithDoctorBefore) void rememberConsultedAppointment(params.appointmentId);
    navigateToScreenWithEmptyStack(
      AppRoutes.ConsultPaymentStatus,
      statusParams(params, hasMemberPrice, buyer.plan),
    );
  }

  return {
    page,
    address:
      token.state === 'loading' ? undefined : pageAddress(params, { ...buyer, token: token.answer ?? '' }),
    status,
    move(state: PageState) {
      // A page that has failed stays failed, though it then reports the end of its loading.
      setStatus((before) => (before === 'failed' ? before : state.isLoading ? 'loading' : 'shown'));
      // Tested on each report, even one that still says the page is loading, so the user moves on
      // as soon as the end address appears.
      if (isResult(state.address)) end();
    },
    fail() {
      setStatus('failed');
      handleGraphQlError();
    },
    goBack: () =>
      showAlert('Alert', 'Are you sure you want to choose a different payment mode?', [
        { text: 'No' },
        {
          text: 'Yes',
          onPress() {
            // Loading is stopped before the screen goes. The ref may be empty when no page is
            // mounted, hence the optional call.
            page.current?.stopLoading();
            navigation.goBack();
          },
        },
      ]),
  };
}
