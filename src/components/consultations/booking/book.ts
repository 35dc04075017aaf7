import {
  bookAppointmentWithSubscription,
  bookRegularAppointment,
  createInternalOrder,
} from '@/components/payments/calls';
import { AppConfig } from '@/config/AppConfig';
import type { VeloraClient } from '@/graphql/client/client';
import type { BOOK_APPOINTMENT } from '@/graphql/documents/consultations/booking';
import { CREATE_ORDER, GET_PAYMENT_STATUS } from '@/graphql/documents/payments/orders';
import type { ResultOf } from '@/graphql/graphql';
import { storeCode } from '@/graphql/thisDevice';
import type { Profile } from '@/helpers/analytics/people';
import { settle, SaveError } from '@/helpers/settle';
import type { MembershipPlan } from '@/store/orvanaMembership/slice';
import { ORDER_REFUSED } from './errors';
import type { BookingInput } from './types';

const fetchPolicy = 'no-cache';

type Appointment = NonNullable<
  NonNullable<ResultOf<typeof BOOK_APPOINTMENT>['bookAppointment']>['appointment']
>;

/** An appointment that waits for its payment, and the membership bought along. */
export type Booked = { appointment: Appointment; subscriptionId?: string };

export type Booking = {
  input: BookingInput;
  /** In whose name the membership is. */
  buyer: Profile | undefined;
  /** The membership plan to buy along. */
  plan?: MembershipPlan | null;
};

const refused = () => new SaveError('refused', `Not ordered: ${ORDER_REFUSED}`);

/**
 * A time is only kept for the user until it is paid for, and booking it again takes the place of what was kept:
 * after a lost answer there is nothing to look for.
 */
const holdOnce = <Result>(send: () => Promise<Result>) =>
  settle({ send, ask: async () => undefined, resultIn: (): Result | undefined => undefined });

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
    // Without it the price for members would be refused later, when the user pays.
    if (!subscriptionId) throw refused();
    return { ...bookedIn(data.bookAppointment?.appointment), subscriptionId };
  });
}

function bookedIn(appointment: Appointment | null | undefined): Booked {
  if (!appointment) throw refused();
  return { appointment };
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
  return holdOnce(async () => {
    const created = await createInternalOrder(client, {
      order: {
        orders: { consult, ...(subscription && { subscription }) },
        total_amount: order.toPay,
        ...(previousPaymentId && { previous_payment_order_id: previousPaymentId }),
      },
    });
    if (!created?.success || !created.payment_order_id) throw refused();
    return created.payment_order_id;
  });
}

/** Whether a consultation is booked for good. What is left to pay at the hospital counts as paid. */
export async function isCompleted(client: VeloraClient, paymentId: string) {
  const variables = { order_id: paymentId };
  const { data } = await client.query({ query: GET_PAYMENT_STATUS, variables, fetchPolicy });
  return ['TXN_SUCCESS', 'COD_COMPLETE'].includes(data.getOrderInternal?.payment_status ?? '');
}

/** Books for good what is free of charge, or paid at the hospital. */
export function completeConsultation(client: VeloraClient, paymentId: string, cashToCollect = 0) {
  return settle({
    send: async () => {
      const { data } = await client.mutate({
        mutation: CREATE_ORDER,
        variables: {
          order_input: {
            payment_order_id: paymentId,
            health_credits_used: 0,
            cash_to_collect: cashToCollect,
            prepaid_amount: 0,
            store_code: storeCode,
            is_mobile_sdk: true,
            return_url: AppConfig.Configuration.baseUrl,
          },
        },
        fetchPolicy,
      });
      if (data.createOrderV2?.payment_status !== 'TXN_SUCCESS') throw refused();
      return true;
    },
    ask: () => isCompleted(client, paymentId),
    resultIn: (isThere) => isThere || undefined,
  });
}
