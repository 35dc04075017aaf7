/*
 * Reports the end of a payment, and the later step into the consult room, to the analytics
 * services. statusLearned is the entry point once the back end has answered: it sends the payment
 * status, then the events for a paid or an unpaid consultation, then the payment kit's details if
 * there are any. roomEntered stands apart and is called when the user leaves a paid consultation.
 * Nothing is kept between calls, so sending an event just once is up to the callers.
 */
import { firePaymentStatusEvent } from '@/helpers/analytics/paymentEvents';
import { fireOrvanaPurchaseEvent, firePurchaseEvent } from '@/helpers/analytics/orderEvents';
import { nameOf, roundedAge, type Profile } from '@/helpers/analytics/people';
import { yesNo } from '@/helpers/analytics/pharmacyCart';
import {
  attempt,
  postAppsFlyerEvent,
  postCleverTapEvent,
  postFirebaseEvent,
} from '@/helpers/analytics/senders';
import { getUserType } from '@/helpers/profiles';
import type { PaymentStatusParams } from '../types';
import { outcomeOf, type Answer } from './model';

/**
 * The family's type is taken from getUserType's own parameter, so the two cannot drift apart.
 */
type Reader = {
  family: Parameters<typeof getUserType>[0];
  /** The chat with the symptom assistant that led here. */
  chatId: string;
};

function consultationPaid({ orderDetails }: PaymentStatusParams, answer: Answer, reader: Reader) {
  // The attributes were prepared when the booking was made and came along in the route's
  // parameters. An empty object stands in where they are missing.
  postAppsFlyerEvent('Consultation booked', orderDetails.appsflyerEventAttributes ?? {});
  postFirebaseEvent('CONSULTATION_BOOKED', orderDetails.fireBaseEventAttributes ?? {});
  firePurchaseEvent(orderDetails);
  // The plan counts as purchased only if one was chosen and the answer shows savings.
  // usePaymentStatus has already set the savings to zero where the member price did not apply.
  if (answer.savings > 0 && orderDetails.planSelected)
    fireOrvanaPurchaseEvent(orderDetails.planSelected, orderDetails.orderId);
  // The prepared attributes are spread first, so the values named after them win if a key occurs
  // twice. Source is added only when a chat led here.
  postCleverTapEvent('Consultation Booked', {
    ...orderDetails.cleverTapConsultBookedEventAttributes,
    'Display ID': answer.displayId,
    User_type: getUserType(reader.family),
    'Dr of hour appointment': yesNo(orderDetails.isDoctorsOfTheHourStatus),
    ...(reader.chatId && { Source: 'AskVelora' }),
  });
}

function consultationUnpaid({ orderDetails, paymentTypeID }: PaymentStatusParams) {
  // A function, so that each service gets an object of its own and cannot change what the other
  // receives.
  const attributes = () => ({
    Price: orderDetails.price,
    CouponCode: orderDetails.coupon,
    PaymentType: paymentTypeID,
    LOB: 'Consultation',
    Appointment_Id: orderDetails.orderId,
  });
  postAppsFlyerEvent('OrderFailed', attributes());
  postFirebaseEvent('OrderFailed', attributes());
}

function orderStatus(
  { defaultClevertapEventParams: payment, ...params }: PaymentStatusParams,
  status: string,
) {
  // Only payments through the payment kit bring these details.
  if (!payment) return;
  // Two views of the same payment go out together: BackendPaymentStatus is what the back end
  // answered, while Status rests on what the payment kit said. They can differ, and any kit status
  // other than 'success' is sent as pending.
  postCleverTapEvent('Payment Order Status', {
    'Phone Number': payment.mobileNumber,
    vertical: payment.vertical,
    'Vertical Internal Order Id': payment.displayId,
    'Payment Order Id': payment.paymentId,
    'Payment Method Type': params.payload?.payload?.action,
    BackendPaymentStatus: status,
    JuspayResponseCode: params.payload?.errorCode,
    Response: params.payload?.payload?.status,
    Status: params.paymentStatus === 'success' ? 'PAYMENT_SUCCESS' : 'PAYMENT_PENDING',
  });
}

/** The back end has told how the payment ended. */
export function statusLearned(params: PaymentStatusParams, answer: Answer, reader: Reader) {
  firePaymentStatusEvent(answer.status, params.orderDetails.orderId);
  // The outcome is worked out by the same function that the screen uses, so the events and the
  // display agree on what counts as paid.
  if (outcomeOf(answer.status) === 'success')
    attempt(() => consultationPaid(params, answer, reader), 'ConsultBookedEvent');
  else consultationUnpaid(params);
  orderStatus(params, answer.status);
}

export function roomEntered({ orderDetails }: PaymentStatusParams, patient: Profile | undefined) {
  const { doctor, doctorID, appointmentDateTime, appointmentType } = orderDetails;
  // Only the first hospital in the list is reported. If the list is missing or empty, the
  // hospital's name and city are undefined and the event still goes out.
  const hospital = doctor.doctorHospital?.[0]?.facility;
  postCleverTapEvent('Consult go to consult room clicked', {
    'Patient name': nameOf(patient),
    'Patient UHID': patient?.uhid,
    'Doctor name': doctor.fullName,
    'Speciality name': doctor.specialty?.name,
    'Doctor ID': doctorID,
    'Speciality ID': doctor.specialty?.id,
    'Patient gender': patient?.gender,
    'Patient age': roundedAge(patient),
    'Hospital name': hospital?.name,
    'Hospital city': hospital?.city,
    Source: 'Payment confirmation screen',
    'Appointment datetime': new Date(appointmentDateTime),
    'Display ID': orderDetails.displayId,
    'Consult mode': appointmentType ?? '',
  });
}
