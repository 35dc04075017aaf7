import type { CheckoutParams } from '@/components/shared/booking/types';
import { getConsultChargedEventAttr } from '@/helpers/analytics/builders';
import {
  postAppsFlyerEvent,
  postCleverTapChargedEvent,
  postCleverTapEvent,
  postFirebaseEvent,
} from '@/helpers/analytics/senders';
import { getUserType } from '@/helpers/profiles';
import {
  attributionAttributes,
  bookedAttributes,
  platformAttributes,
  type BookedFacts,
} from '../../booking/events';

type FreeBooking = {
  params: CheckoutParams;
  facts: BookedFacts;
  /** The chat with the symptom assistant that led here. */
  chatId: string;
  pinCode?: string;
  isMember: boolean;
  membershipValue: unknown;
};

/** A consultation was booked that costs nothing. The others are told of once they are paid. */
export function freeConsultationBooked({ params, facts, chatId, ...reader }: FreeBooking) {
  const { appointment, family } = facts;
  postCleverTapEvent('Consultation Booked', {
    ...bookedAttributes(facts),
    'Display ID': String(appointment.displayId),
    User_Type: getUserType(family),
    ...(chatId && { Source: 'AskVelora' }),
  });
  postAppsFlyerEvent('Consultation booked', attributionAttributes(facts));
  postFirebaseEvent('CONSULTATION_BOOKED', platformAttributes(facts));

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
      LOB: 'Virtual consult',
      'Coupon Applied': String(facts.coupon ?? null),
      'Customer ID': patientId,
      Discount_amount: price,
      Amount: 0,
      Grand_Total: price,
      Pincode: reader.pinCode,
      Net_amount: 0,
      'Net after discount': 0,
      'Order Status': 'success',
      'User Type': getUserType(family),
      consultDateTime: appointmentInput.appointmentDateTime,
      'Appointment datetime': appointmentInput.appointmentDateTime,
      ...commonAttrs,
    },
    [productAttrs],
  );
}
