/*
 * Loads the ways to pay and turns a tap on one into a booking, followed by the page that takes the
 * payment. The route's params supply the booking's input and are mostly handed on to that page. A
 * tap books first, then reports the chosen mode and navigates, since both need the new
 * appointment's id. Loading and booking each have their own handler for failures, and both can
 * send the user back to the specialty page.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { fetchPaymentOptions, type PaymentOption } from '@/api/payments';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import { goToSpecialtyPage } from '@/helpers/navigation';
import { useLoad } from '@/helpers/useLoad';
import { useSaving } from '@/helpers/useSaving';
import { showAlert } from '@/platform/alerts';
import { CommonBugFender } from '@/platform/logging';
import { useAllCurrentPatients } from '@/providers/patients';
import { isOnlineTab } from '@/components/shared/booking/amounts';
import { saveSearches } from '../../booking/saveChoices';
import { bookConsultation, type Booked } from '@/components/shared/booking/book';
import {
  bookingErrorCode,
  bookingErrorText,
  isHospitalError,
  reportHospitalError,
} from '@/components/shared/booking/errors';
import type { ConsultCheckoutParams, PaymentPageParams } from '../types';
import { bookedAttributes, modeSelected } from './events';
import { choicesIn, endsBooking } from './model';

export function useConsultCheckout() {
  const { params } = useRoute<RouteProp<{ ConsultCheckout: ConsultCheckoutParams }>>();
  const { doctor, appointmentInput, price } = params;
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  const { currentPatient: patient, allCurrentPatients: family } = useAllCurrentPatients();
  const { showVelAlert } = useUIElements();
  // Stays undefined until loaded, which keeps isBusy true. An answer that is no list fails as
  // well, because choicesIn throws on it.
  const { answer: choices } = useLoad(
    'fetchingPaymentOptions',
    async () => choicesIn((await fetchPaymentOptions()).data),
    {
      onFailure() {
        goToSpecialtyPage();
        showVelAlert({ title: common.uhOh, description: common.tryAgainLater });
      },
    },
  );

  const booking = useSaving((error) => {
    // A user who has left the page is not told of the failure.
    if (!navigation.isFocused()) return;
    // Leaves the page only for a refusal that no other try can mend. After DOCTOR_SLOT_BLOCKED,
    // for example, the user stays here and just gets the alert.
    if (endsBooking(error)) goToSpecialtyPage();
    const code = bookingErrorCode(error);
    // Logs errors without a booking code; those with one are told to the user by their text.
    if (!code) void CommonBugFender('ConsultOverlay_onSubmitBookAppointment_try', error);
    if (isHospitalError(code)) reportHospitalError(AppRoutes.PaymentCheckoutPhysical, patient, doctor.id);
    showVelAlert({ title: common.uhOh, description: bookingErrorText(error) });
  });

  function pageParams({ appointment }: Booked, option: PaymentOption): PaymentPageParams {
    // Takes out what the payment page isn't handed as it stands: the coupon becomes a yes or no
    // and the discount goes into the facts, as 0 if absent.
    const { callSaveSearch: _, patientId: __, couponApplied, orvanaDiscount = 0, ...handedOn } = params;
    const facts = {
      doctor,
      patient,
      family,
      appointment,
      isOnline: isOnlineTab(params.selectedTab),
      amount: price,
      memberDiscount: orvanaDiscount,
      isDoctorOfTheHour: params.isDoctorsOfTheHourStatus,
    };
    // The order counts: keys set later win over equal ones in handedOn. The bankCode is added only
    // if the option has one, so "See All" leaves it out.
    return {
      ...handedOn,
      ...bookedAttributes(facts, Boolean(couponApplied)),
      doctorID: doctor.id,
      appointmentId: appointment.id,
      paymentId: appointment.paymentOrderId ?? undefined,
      paymentTypeID: option.paymentMode ?? '',
      ...(option.bankCode && { bankCode: option.bankCode }),
    };
  }

  return {
    price,
    choices,
    isBusy: !choices || booking.isBusy,
    // Goes back only after a yes; the other button has no action of its own.
    goBack: () =>
      showAlert('Alert', 'Do you want to go back?', [
        { text: 'No' },
        { text: 'Yes', onPress: () => navigation.goBack() },
      ]),
    pay: (option: PaymentOption) =>
      void booking.run('ConsultOverlay_onSubmitBookAppointment', async () => {
        // Must come first: if it throws, nothing below runs, so no mode is reported and no payment
        // page opened.
        const booked = await bookConsultation(client, { input: appointmentInput, buyer: patient });
        // Not awaited, so saving the searches can't hold up the payment.
        void saveSearches(client, params);
        modeSelected(option.paymentMode ?? '', booked.appointment.id, patient, family);
        // If the user has left during the booking, the appointment exists and the mode is
        // reported, but the payment page doesn't open over the page they are on.
        if (navigation.isFocused())
          navigation.navigate(AppRoutes.ConsultPaymentnew, pageParams(booked, option));
      }),
  };
}
