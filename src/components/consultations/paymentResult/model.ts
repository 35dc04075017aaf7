import type { BookingInput } from '@/components/shared/booking/types';
import type { PaymentOutcome } from '@/components/shared/payment/types';
import type { GET_APPOINTMENT_DATA } from '@/graphql/documents/consultations/appointments';
import type { GET_APPOINTMENT_INFO } from '@/graphql/documents/payments/orders';
import type { ResultOf } from '@/graphql/graphql';
import type { ConsultEventAttributes } from '@/helpers/analytics/orderEvents';
import type { PaymentInformation } from '@/helpers/analytics/paymentEvents';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { paymentStateOf } from '@/helpers/payments/paymentStates';
import type { ProcessResult } from '@/platform/payments';

/** The parameters that the payment screen gives to the page. */
export type ConsultResultParams = {
  paymentId: string;
  paymentStatus: PaymentOutcome;
  amount: number;
  /** The details that the checkout of consultations has put together. */
  orderDetails: ConsultEventAttributes & {
    displayId?: string | number | null;
    appointmentType?: string | null;
    appointmentDateTime?: string | null;
    appointmentInput?: BookingInput;
    /** The membership that was bought along. */
    planSelected?: MembershipPlan | null;
  };
  defaultClevertapEventParams?: PaymentInformation;
  payload?: ProcessResult;
  cashbackAmount?: number;
  cashbackEnabled?: boolean;
  delayExpected?: boolean;
  /** In minutes. */
  delayTime?: number;
  doctorId?: string;
};

type Present<Value> = NonNullable<Value>;

export type Appointment = Present<
  Present<Present<ResultOf<typeof GET_APPOINTMENT_DATA>['getAppointmentData']>['appointmentsHistory']>[number]
>;

export type PaidOrder = ReturnType<typeof paidOrderIn>;

/** The consultation in a payment order, with the membership that was bought with it. */
export function paidOrderIn({ getOrderInternal: order }: ResultOf<typeof GET_APPOINTMENT_INFO>) {
  const appointment = order?.AppointmentDetails?.find(Boolean);
  return {
    isPaid: paymentStateOf(order?.payment_status) === 'paid',
    method: order?.payment_method_type,
    instrument: order?.payment_method,
    displayId: appointment?.displayId,
    costs: appointment?.amountBreakup,
    membership: order?.SubscriptionOrderDetails ?? undefined,
  };
}
