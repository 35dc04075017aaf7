import type { CheckoutParams } from '@/components/shared/booking/types';
import { getConsultChargedEventAttr } from '@/helpers/analytics/builders';
import { postCleverTapChargedEvent } from '@/helpers/analytics/senders';
import { getUserType } from '@/helpers/profiles';
import type { Attributes } from '@/platform/analytics';
import type { BookedFacts } from '../booking/events';

/** A booking without a payment: it is free, or paid for at the hospital. */
export type UnpaidBooking = {
  params: CheckoutParams;
  facts: BookedFacts;
  /** The chat with the symptom assistant that led here. */
  chatId: string;
  pinCode?: string;
  isMember: boolean;
  membershipValue: unknown;
};

/** Tells the engagement service of a sale, as a payment does otherwise. */
export function tellOfSale({ params, facts, ...reader }: UnpaidBooking, attributes: Attributes) {
  const { price, doctor, patientId, appointmentInput } = params;
  const { productAttrs, commonAttrs } = getConsultChargedEventAttr(
    price,
    0,
    doctor,
    facts.patient,
    reader.isMember,
    reader.membershipValue,
  );
  postCleverTapChargedEvent(
    {
      'Customer ID': patientId,
      Pincode: reader.pinCode,
      'Order Status': 'success',
      'User Type': getUserType(facts.family),
      consultDateTime: appointmentInput.appointmentDateTime,
      'Appointment datetime': appointmentInput.appointmentDateTime,
      ...attributes,
      ...commonAttrs,
    },
    [productAttrs],
  );
}
