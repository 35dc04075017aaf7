/*
 * Holds the state of the online checkout and joins its parts: membership terms, patient, coupon,
 * bill and booking. Data runs one way on each render: the terms give a fee, the fee makes the
 * coupon cart, and the judged coupon gives the final bill. Pressing PAY hands the booking hook a
 * function that checks coupon and membership once more before it returns the sale. A free booking
 * is then reported as booked, while one with something to pay leads to the payment page.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { billFor, bookingFeeOf } from '@/components/shared/booking/amounts';
import { slotOf, type CheckoutParams } from '@/components/shared/booking/types';
import { usePaymentKit } from '@/components/shared/payment/customer/usePaymentKit';
import { AppConfig } from '@/config/AppConfig';
import { common } from '@/config/strings/common';
import { getPackageIds } from '@/helpers/coupons';
import { rupees } from '@/helpers/money';
import { showAlert } from '@/platform/alerts';
import { publish } from '@/platform/bus';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useConsultData } from '@/providers/ConsultData';
import { useAllCurrentPatients } from '@/providers/patients';
import { payClicked } from '../../booking/events';
import { useBooking, type Ordered, type Sale } from '../../booking/useBooking';
import { useMembershipTerms } from '../../booking/useMembershipTerms';
import { useForgetPlanOnLeave } from '../../booking/useForgetPlanOnLeave';
import { couponPressed } from '../coupons/events';
import { useCoupon } from '../coupons/useCoupon';
import { useCheckoutPatient } from '../parts/useCheckoutPatient';
import { useMembershipSince } from '../parts/useMembershipSince';
import { useNotificationPrompt } from '../parts/useNotificationPrompt';
import { freeConsultationBooked } from './events';
import { bookedFacts, completeInput, couponCart, paymentParams } from './model';
import { useBookingFee } from './useBookingFee';
import { usePageScroll } from './usePageScroll';

const route = AppRoutes.PaymentCheckout;

export function useOnlineCheckout() {
  const { params } = useRoute<RouteProp<{ PaymentCheckout: CheckoutParams }>>();
  const { doctor, selectedTab, price } = params;
  const navigation = useNavigation<Navigation>();
  const { locationDetails, setauthToken, activeUserSubscriptions } = useAppCommonData();
  const { askVeloraChatId: chatId } = useConsultData();
  const { currentPatient, allCurrentPatients: family } = useAllCurrentPatients();
  const { isMember, plan, mayBuyPlan, reported } = useMembershipTerms();
  // Clears the picked plan when the user leaves, so that it does not turn up in another purchase.
  useForgetPlanOnLeave();

  const scroll = usePageScroll();
  const kit = usePaymentKit(AppConfig.Configuration.merchantId);
  const prompt = useNotificationPrompt('ConsultOverlay_FireBaseFCM_Error');
  const patient = useCheckoutPatient(route, params);
  // Reports and coupon checks need some patient before one is chosen, so the current one fills in.
  // A sale still demands patient.chosen.
  const buyer = patient.chosen ?? currentPatient;
  const at = { route, params, patient: buyer, family };

  const basis = { doctor, selectedTab, price, isMember, plan };
  // The first of two bills. The coupon check needs the fee, and the final bill needs the coupon,
  // so this one is made without coupon or booking fee.
  const { fee, isForMember, hasMemberPrice } = billFor(basis);
  const offersPlans = hasMemberPrice && mayBuyPlan;
  // Where it is only found out later that the user is no member, no plan is picked for them: the price would rise.
  const [picksPlan] = useState(offersPlans);
  // Starts as true only if plans are offered on the first render. Plans that are offered later do
  // not hold PAY back.
  const [arePlansLoading, setPlansLoading] = useState(offersPlans);
  const bookingFee = useBookingFee(doctor, isForMember);
  const packageIds = getPackageIds(activeUserSubscriptions);
  const cart = couponCart(params, fee, packageIds, locationDetails?.pincode);
  const coupon = useCoupon({
    at,
    cart,
    planId: plan?.subPlanId,
    // Scrolls down only while nobody is chosen and the plans have loaded; otherwise the page would
    // move under a user who is already choosing.
    onJudged: () => !patient.chosen && !arePlansLoading && scroll.toEnd(),
    onFree: () => void prompt.ask(),
  });
  const { applied } = coupon;
  // The same basis as above, now with the booking fee and the discount, so both bills agree on
  // plan and membership.
  const bill = billFor({ ...basis, bookingFee, couponDiscount: applied?.discount });
  const isMemberSince = useMembershipSince(params, bill);

  const factsOf = (ordered: Ordered) => bookedFacts(params, ordered, buyer, family);
  const booking = useBooking({
    params,
    patient: buyer,
    route,
    screen: 'payment_checkout',
    // Runs for a booking that needs no payment. The facts are made from the order that was just
    // booked.
    onBooked: (ordered) =>
      freeConsultationBooked({
        params,
        facts: factsOf(ordered),
        chatId,
        pinCode: locationDetails?.pincode,
        ...reported,
      }),
    onToPay(ordered) {
      // Drops the token of the last payment: each payment has its own.
      setauthToken('');
      // A user who has moved to another page meanwhile is not pulled into the payment.
      if (!navigation.isFocused()) return;
      navigation.navigate(
        AppRoutes.PaymentMethods,
        paymentParams(params, ordered, factsOf(ordered), kit.customerId),
      );
    },
  });

  /** The coupon may have ended since it was applied: then nothing is booked. */
  async function settleSale(): Promise<Sale | undefined> {
    // Three outcomes: false means that the coupon no longer holds, undefined that there is none,
    // and an object carries the code to book with.
    const renewed = await coupon.renew();
    // Checked in this order, so the membership is only asked about if the coupon stands and a
    // patient is chosen. If the user has become a member since, the bill on the page is out of
    // date and nothing is sold.
    if (renewed === false || !patient.chosen || (await isMemberSince())) return undefined;
    const input = completeInput(params, {
      bill,
      plan,
      coupon: renewed?.code,
      patientId: patient.chosen.id,
      chatId,
    });
    return { bill, input, plan };
  }

  // Reports the press with the figures on the page. For an own fee of 30 it gives 30 normally, 30
  // with the exempt flag if the doctor's price waives it, and 0 if only the bill does.
  function tellPress() {
    // The reports want the fee as the doctor's price tells it.
    const { bookingFee: ownFee, isBookingFeeExempted: isExempted } = bookingFeeOf(doctor, isForMember) ?? {};
    scroll.toPatients();
    payClicked({
      doctor,
      patient: buyer,
      family,
      isOnline: true,
      amount: bill.toPay,
      memberDiscount: bill.memberDiscount,
      coupon: applied?.code,
      slot: slotOf(params),
      consultFee: Number(price),
      couponDiscount: bill.couponDiscount,
      // A coupon for the whole price takes the fee away, too.
      bookingFee: isExempted || !bill.isBookingFeeExempted ? (ownFee ?? 0) : 0,
      isBookingFeeExempted: Boolean(isExempted),
    });
  }

  // PAY needs a chosen patient, loaded plans, a finished coupon check and no running booking.
  // Dropping one of these conditions would let a press go out with a price that may still change,
  // or twice.
  return {
    params,
    bill,
    patient,
    kit,
    scroll,
    prompt,
    booking,
    coupon,
    isMember,
    offersPlans,
    picksPlan,
    // Called by the plan chooser when its request has ended; until then PAY is disabled.
    endPlansLoading: () => setPlansLoading(false),
    payTitle: `PAY ${rupees(bill.toPay)} `,
    canPay: Boolean(patient.chosen) && !arePlansLoading && !coupon.isChecking && !booking.isBusy,
    pay: () => void booking.book(`PAY ₹ ${bill.toPay}`, tellPress, settleSale),
    goBack: () => {
      // Whoever left now would not learn what became of the booking.
      if (!booking.isBusy) publish(PubSubTypes.Back);
    },
    // Needs a time slot, as the cart carries the consultation time. The list gets the same cart
    // that the coupon hook uses, so both judge a coupon by the same fee, and it returns the choice
    // through the two callbacks.
    openCoupons() {
      if (!params.selectedTimeSlot) return showAlert(common.uhOh, 'Please select a slot to apply coupon.');
      couponPressed(at);
      navigation.navigate(AppRoutes.ViewCoupons, {
        coupon: applied?.code ?? '',
        movedFrom: 'consult',
        consultCartData: cart,
        onApplyCoupon: coupon.applyFromList,
        couponCodeSelectedFrom: coupon.setSelectedFrom,
      });
    },
  };
}

/**
 * Derived from the hook, so the page's props follow whatever the hook returns.
 */
export type OnlineCheckout = ReturnType<typeof useOnlineCheckout>;
