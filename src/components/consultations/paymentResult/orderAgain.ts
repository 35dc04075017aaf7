/*
 * Makes a new booking and a new payment order out of a consultation whose payment failed. It takes
 * the input of the first booking from the order details, checks whether the plan bought along is
 * still needed, books, and then orders with a reference to the failed payment. The result has the
 * form that the payment screen takes, with the new numbers put into the details and the event
 * attributes. Refusals become an error with a text for the user, while other failures pass through
 * unchanged.
 */
import {
  bookConsultation,
  findBookedBefore,
  orderConsultation,
  type Booked,
} from '@/components/shared/booking/book';
import { rememberConsultedAppointment } from '@/components/shared/booking/booked';
import { bookingErrorText, isTimeTaken } from '@/components/shared/booking/errors';
import type { BookingInput } from '@/components/shared/booking/types';
import type { OrderDetails, PaymentParams } from '@/components/shared/payment/types';
import type { VeloraClient } from '@/graphql/client/client';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { isRefused } from '@/helpers/settle';
import {
  confirmFullPrice,
  OrderRefused,
  planStillNeeded,
  type FailedPayment,
} from '@/components/shared/payment/orderAgain';

const BOOKED_SINCE =
  'This consultation has been booked since, perhaps on another phone. It is among your appointments, and you have not been charged again.';

/** The attributes of the first booking's events, with the numbers of the new booking. */
const eventsOf = (details: OrderDetails, { id, displayId }: Booked['appointment']) => ({
  webEngageEventAttributes: { ...(details.webEngageEventAttributes as object), consultId: id },
  cleverTapConsultBookedEventAttributes: {
    ...(details.cleverTapConsultBookedEventAttributes as object),
    'Consult ID': id,
  },
  appsflyerEventAttributes: {
    ...(details.appsflyerEventAttributes as object),
    'consult id': id,
    displayId: String(displayId),
  },
  fireBaseEventAttributes: { ...(details.fireBaseEventAttributes as object), Consult_ID: id },
});

/** Books the consultation again, which takes the place of the unpaid booking, under a new payment order. */
export async function onRetryConsultPayment(
  client: VeloraClient,
  failed: FailedPayment,
): Promise<PaymentParams> {
  const { orderDetails, paymentId, customerId } = failed;
  const input = orderDetails.appointmentInput as BookingInput | undefined;
  // Without the first input there is nothing to book again, so this stops before any request is
  // made.
  if (!input) throw new Error('Current Appointment Details are not available');
  // The plan that was bought with the consultation, not one that the user has picked since.
  const ordered = orderDetails.planSelected as MembershipPlan | null | undefined;
  // Asked only if neither a plan in the order nor a subscription in the input could lower the
  // price. It comes before the booking, so that stopping here leaves the old one untouched.
  if (orderDetails.isOrvanaDoctor && !ordered && !input.subscriptionDetails) await confirmFullPrice(client);
  const plan = await planStillNeeded(client, ordered);
  const booked = await bookConsultation(client, { input, buyer: failed.currentPatient, plan }).catch(
    async (error) => {
      // An error that is no refusal, such as a lost connection, says nothing about the booking,
      // and the caller gets it as it is.
      if (!isRefused(error)) throw error;
      // Somebody may have the time by now, also the patient: no further try would help.
      const isTheirs = isTimeTaken(error) && (await findBookedBefore(client, input));
      throw new OrderRefused(isTheirs ? BOOKED_SINCE : bookingErrorText(error));
    },
  );
  const { id, displayId } = booked.appointment;
  // Not awaited, so the payment does not wait for it.
  if (orderDetails.consultedWithDoctorBefore) void rememberConsultedAppointment(id);
  const consultAmount = Number(orderDetails.consultAmount);
  // If the plan has become unnecessary, only the consultation is charged. With a consultation of
  // 400 and a price of 600 for both, that is 400; in the other cases the price of 600 stays.
  const amount = ordered && !plan ? consultAmount : Number(orderDetails.price);
  // The old details are kept under the new numbers, so the input and the plan are there again if
  // this payment fails too.
  return {
    paymentId: await orderConsultation(client, {
      ...booked,
      patientId: input.patientId,
      consultAmount,
      planPrice: Number(plan?.currentSellingPrice ?? 0),
      toPay: amount,
      previousPaymentId: paymentId,
    }),
    amount,
    businessLine: 'consult',
    customerId,
    orderDetails: { ...orderDetails, ...eventsOf(orderDetails, booked.appointment), orderId: id, displayId },
  };
}
