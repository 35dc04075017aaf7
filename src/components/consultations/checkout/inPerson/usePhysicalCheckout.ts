/*
 * Holds the state and actions of the checkout for a hospital visit. The chosen patient, the
 * membership terms and the route's params make up the bill, and `pay` hands `useBooking` two
 * callbacks: one to report the press and one to settle what is sold. Once an order is made,
 * `tellBooking` reports it with the same facts as the press.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useRef, type ComponentRef } from 'react';
import type { ScrollView } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { billFor } from '@/components/shared/booking/amounts';
import type { CheckoutParams } from '@/components/shared/booking/types';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useConsultData } from '@/providers/ConsultData';
import { useAllCurrentPatients } from '@/providers/patients';
import { payClicked } from '../../booking/events';
import { useBooking, type Ordered, type Sale } from '../../booking/useBooking';
import { useMembershipTerms } from '../../booking/useMembershipTerms';
import { useCheckoutPatient } from '../parts/useCheckoutPatient';
import { useMembershipSince } from '../parts/useMembershipSince';
import { visitBooked } from './events';
import { completeInput } from './model';

const route = AppRoutes.PaymentCheckoutPhysical;
const GAP = 5;

export const PAY_AT_HOSPITAL = 'PAY AT HOSPITAL';

export function usePhysicalCheckout() {
  const { params } = useRoute<RouteProp<{ PaymentCheckoutPhysical: CheckoutParams }>>();
  const { doctor, selectedTab, price, appointmentInput } = params;
  const navigation = useNavigation<Navigation>();
  const { locationDetails } = useAppCommonData();
  const { askVeloraChatId: chatId } = useConsultData();
  const { currentPatient, allCurrentPatients: family } = useAllCurrentPatients();
  const { isMember, plan, reported } = useMembershipTerms();
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  // A ref, since the position is read only on a press and a change of it need not render the page
  // again.
  const patientsAt = useRef(0);

  const patient = useCheckoutPatient(route, params);
  const buyer = patient.chosen ?? currentPatient;
  const bill = billFor({ doctor, selectedTab, price, isMember, plan });
  const isMemberSince = useMembershipSince(params, bill);
  const about = {
    doctor,
    patient: buyer,
    family,
    isOnline: false,
    amount: bill.toPay,
    memberDiscount: bill.isForMember ? bill.memberDiscount : 0,
  };

  const tellBooking = ({ appointment }: Ordered) =>
    visitBooked({
      params,
      facts: { ...about, appointment, isDoctorOfTheHour: params.isDoctorsOfTheHourStatus },
      chatId,
      pinCode: locationDetails?.pincode,
      ...reported,
    });
  const booking = useBooking({
    params,
    patient: buyer,
    route,
    screen: 'payment_checkout_physical',
    onBooked: tellBooking,
  });

  // Scrolls to just past the top of the patient list: a list at 240 gives 240 + 5 = 245.
  function tellPress() {
    page.current?.scrollTo({ y: patientsAt.current + GAP, animated: true });
    payClicked({
      ...about,
      slot: params.selectedTimeSlot || appointmentInput.appointmentDateTime,
      consultFee: bill.consultAmount,
    });
  }

  // Gives no sale when nobody is chosen or `isMemberSince` resolves with true, as the bill shown
  // would then rest on outdated terms. Otherwise the bill goes out both by itself and inside the
  // input, so the two amounts agree.
  async function settleSale(): Promise<Sale | undefined> {
    if (!patient.chosen || (await isMemberSince())) return undefined;
    return { bill, plan, input: completeInput(params, { bill, plan, patientId: patient.chosen.id, chatId }) };
  }

  return {
    params,
    bill,
    patient,
    booking,
    page,
    setPatientListYPos: (y: number) => {
      patientsAt.current = y;
    },
    canPay: Boolean(patient.chosen) && !booking.isBusy,
    // The promise is dropped on purpose: the outcome reaches the page through `booking` and
    // `onBooked`.
    pay: () => void booking.book(PAY_AT_HOSPITAL, tellPress, settleSale),
    goBack: () => {
      // Whoever left now would not learn what became of the booking.
      if (!booking.isBusy) navigation.goBack();
    },
    openDoctor: () => navigation.navigate(AppRoutes.DoctorDetails, { doctorId: doctor.id }),
  };
}
