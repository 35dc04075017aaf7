import { bookAppointmentWithSubscription, bookRegularAppointment } from '@/components/shared/payment/calls';
import { openPayment } from '@/components/shared/payment/openPayment';
import { AppConfig } from '@/config/AppConfig';
import type { VeloraClient } from '@/graphql/client/client';
import { GET_APPOINTMENT_HISTORY } from '@/graphql/documents/consultations/appointments';
import type { BOOK_APPOINTMENT } from '@/graphql/documents/consultations/booking';
import type { ResultOf } from '@/graphql/graphql';
import { storeCode } from '@/graphql/thisDevice';
import type { Profile } from '@/helpers/analytics/people';
import { instantRead } from '@/helpers/dates';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { goods } from '@/helpers/payments/bankPayments';
import { askWhatIsHeld, holdOnce } from '@/helpers/settle';
import type { Bill } from './amounts';
import { orderRefused } from './errors';
import type { BookingInput } from './types';

type Appointment = NonNullable<
  NonNullable<ResultOf<typeof BOOK_APPOINTMENT>['bookAppointment']>['appointment']
>;

/** An appointment that waits for its payment, and the membership bought along. */
export type Booked = { appointment: Appointment; subscriptionId?: string };

type Booking = {
  input: BookingInput;
  /** In whose name the membership is. */
  buyer: Profile | undefined;
  /** The membership plan to buy along. */
  plan?: MembershipPlan | null;
};

/** What is not sold again while a bank decides on its payment. */
export const thingsPaid = ({ patientId, doctorId }: BookingInput, { isOnline, buysPlan }: Bill) => [
  ...(isOnline ? [goods.consultation(patientId, doctorId)] : []),
  ...(buysPlan ? [goods.membership] : []),
];

/** Keeps the doctor's time for the patient. */
export function bookConsultation(client: VeloraClient, { input, buyer, plan }: Booking): Promise<Booked> {
  return holdOnce(async () => {
    if (!plan) {
      const data = await bookRegularAppointment(client, { bookAppointment: input });
      return bookedIn(data?.bookAppointment?.appointment);
    }
    const data = await bookAppointmentWithSubscription(client, {
      bookAppointment: input,
      userSubscription: {
        mobile_number: buyer?.mobileNumber ?? '',
        FirstName: buyer?.firstName,
        LastName: buyer?.lastName,
        plan_id: AppConfig.Configuration.ORVANA_PLAN_ID,
        sub_plan_id: plan.subPlanId,
        storeCode,
        payment_reference: {
          amount_paid: Number(plan.currentSellingPrice),
          payment_status: 'PENDING',
          purchase_via_HC: false,
          HC_used: 0,
        },
        transaction_date_time: new Date().toISOString(),
      },
    });
    const subscriptionId = data?.CreateUserSubscription?.response?._id;
    // Without the membership its price would be refused later, when the user pays.
    if (!subscriptionId) throw orderRefused();
    return { ...bookedIn(data.bookAppointment?.appointment), subscriptionId };
  });
}

function bookedIn(appointment: Appointment | null | undefined): Booked {
  if (!appointment) throw orderRefused();
  return { appointment };
}

/**
 * What the patient has booked already at the time that was refused. The answer to that booking was lost, or the
 * application was closed before it came.
 */
export async function findBookedBefore(client: VeloraClient, input: BookingInput) {
  const { patientId, doctorId, appointmentDateTime } = input;
  const variables = { appointmentHistoryInput: { patientId, doctorId } };
  const ask = () => client.query({ query: GET_APPOINTMENT_HISTORY, variables });
  const { data } = await askWhatIsHeld(ask);
  return data.getAppointmentHistory?.appointmentsHistory?.find(
    (one) =>
      one?.status !== 'CANCELLED' &&
      instantRead(one?.appointmentDateTime) === instantRead(appointmentDateTime),
  );
}

type Order = Booked & {
  /** For whom the consultation is. */
  patientId: string;
  consultAmount: number;
  planPrice: number;
  toPay: number;
  /** The payment that failed before. */
  previousPaymentId?: string;
};

/** Puts the consultation, and the membership with it, under one payment order, and gives its number. */
export function orderConsultation(client: VeloraClient, order: Order): Promise<string> {
  const { appointment, subscriptionId, patientId: patient_id, previousPaymentId } = order;
  const consult = [{ order_id: appointment.id, amount: order.consultAmount, patient_id }];
  const subscription = subscriptionId && [{ order_id: subscriptionId, amount: order.planPrice, patient_id }];
  const payment = {
    orders: { consult, ...(subscription && { subscription }) },
    total_amount: order.toPay,
    ...(previousPaymentId && { previous_payment_order_id: previousPaymentId }),
  };
  return openPayment(client, payment, orderRefused);
}
