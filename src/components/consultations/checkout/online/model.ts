/*
 * Turns the state of the checkout into the shapes that others expect: the cart for the coupon
 * check, the input for the booking, the facts for the reports and the params for the payment page.
 * The functions keep no state. The cart is needed while the user still chooses and the input once
 * they pay; facts and payment params are built from the finished order.
 */
import type { Bill } from '@/components/shared/booking/amounts';
import { thingsPaid } from '@/components/shared/booking/book';
import { slotOf, type BookingInput, type CheckoutParams } from '@/components/shared/booking/types';
import type { PaymentParams } from '@/components/shared/payment/types';
import { fetchAskVeloraExternalServiceInput } from '@/helpers/consultations/askVelora';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import type { Patient } from '@/providers/appCommonValues';
import {
  attributionAttributes,
  bookedAttributes,
  paidAttributes,
  platformAttributes,
  type BookedFacts,
} from '../../booking/events';
import type { Ordered } from '../../booking/useBooking';
import type { ConsultCartData } from '../coupons/validate';

export function couponCart(
  params: CheckoutParams,
  fee: number,
  packageIds: string[],
  pinCode?: string,
): ConsultCartData {
  // The hospital and speciality ids may be undefined, since a doctor record can lack either.
  const { doctor } = params;
  const consultation = {
    hospitalId: doctor.doctorHospital?.[0]?.facility?.id,
    doctorId: doctor.id,
    specialityId: doctor.specialty?.id,
    consultationTime: Date.parse(slotOf(params)),
    consultationType: 1 as const,
    cost: fee,
    rescheduling: false,
  };
  // The cart holds a single consultation, so its cost and the bill amount are the same fee, before
  // any coupon.
  return { billAmount: fee, pinCode, consultations: [consultation], packageIds };
}

/**
 * What the user settled on this page. completeInput spreads the earlier input first, so these
 * values replace the blank patient and any coupon it carried.
 */
type Choices = {
  /**
   * Its consultAmount goes out as the discounted amount, while a membership bought along is listed
   * separately with its own price.
   */
  bill: Bill;
  /**
   * Read only if the bill says that a plan is bought; a plan that is merely present is not sent.
   */
  plan: MembershipPlan | null;
  /**
   * Without a coupon the input carries an explicit null instead of leaving the key out.
   */
  coupon?: string;
  patientId: string;
  /** The chat with the symptom assistant that led here. */
  chatId: string;
};

/** The booking input of the screen before, with what was chosen on this one. */
export const completeInput = (params: CheckoutParams, { bill, plan, ...chosen }: Choices): BookingInput => ({
  ...params.appointmentInput,
  patientId: chosen.patientId,
  couponCode: chosen.coupon ?? null,
  actualAmount: Number(params.price),
  discountedAmount: bill.consultAmount,
  planPurchaseDetails: bill.buysPlan
    ? { TYPE: 'CARE_PLAN', PlanAmount: Number(plan?.currentSellingPrice) }
    : null,
  ...(chosen.chatId && { externalServiceInput: fetchAskVeloraExternalServiceInput(chosen.chatId) }),
});

/**
 * Collects what the reports need from the order as it was booked. The bill names a memberDiscount
 * even for users who do not get it, so it is reported as 0 unless the bill is at the member price.
 */
export const bookedFacts = (
  { doctor, isDoctorsOfTheHourStatus }: CheckoutParams,
  { bill, input, appointment }: Ordered,
  patient: Patient | undefined,
  family: readonly Patient[],
): BookedFacts => ({
  doctor,
  patient,
  family,
  appointment,
  isOnline: true,
  amount: bill.toPay,
  memberDiscount: bill.isForMember ? bill.memberDiscount : 0,
  coupon: input.couponCode ?? undefined,
  isDoctorOfTheHour: isDoctorsOfTheHourStatus,
});

/** What the payment screen, its result page and a retry need to know. */
export function paymentParams(
  params: CheckoutParams,
  ordered: Ordered,
  facts: BookedFacts,
  customerId: string,
): PaymentParams {
  const { doctor } = params;
  // Bill, input and plan come from the order and not from the page, so the payment matches what
  // was booked even if the page has changed since. The plan is passed on only if it is part of the
  // bill, and a cashback of 0 still counts as enabled.
  const { bill, input, plan, appointment } = ordered;
  return {
    paymentId: ordered.paymentId,
    amount: bill.toPay,
    businessLine: 'consult',
    paysFor: thingsPaid(input, bill),
    customerId,
    delayExpected: params.delayExpected ?? false,
    delayTime: params.delayTime ?? 0,
    cashbackAmount: bill.cashback,
    cashbackEnabled: bill.cashback !== undefined,
    doctorId: doctor.id,
    orderDetails: {
      consultedWithDoctorBefore: params.consultedWithDoctorBefore,
      doctorName: doctor.displayName,
      doctorID: doctor.id,
      doctor,
      orderId: appointment.id,
      displayId: appointment.displayId,
      price: bill.toPay,
      consultAmount: bill.consultAmount,
      appointmentInput: input,
      appointmentDateTime: input.appointmentDateTime,
      appointmentType: input.appointmentType,
      coupon: input.couponCode,
      webEngageEventAttributes: bookedAttributes(facts),
      cleverTapConsultBookedEventAttributes: paidAttributes(facts),
      appsflyerEventAttributes: attributionAttributes(facts),
      fireBaseEventAttributes: platformAttributes(facts),
      planSelected: bill.buysPlan ? plan : null,
      isOrvanaDoctor: bill.hasMemberPrice,
      isDoctorsOfTheHourStatus: params.isDoctorsOfTheHourStatus,
      selectedTab: params.selectedTab,
    },
  };
}
