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
  bookedVisitAttributes,
  plainAttributionAttributes,
  platformAttributes,
  type BookedFacts,
} from '../../booking/events';

type VisitBooking = {
  params: CheckoutParams;
  facts: BookedFacts;
  /** The chat with the symptom assistant that led here. */
  chatId: string;
  pinCode?: string;
  isMember: boolean;
  membershipValue: unknown;
};

/** A visit was booked that is paid for at the hospital. */
export function visitBooked({ params, facts, chatId, ...reader }: VisitBooking) {
  const { appointment, family } = facts;
  postCleverTapEvent('Consultation Booked', {
    ...bookedVisitAttributes(facts),
    'Display ID': String(appointment.displayId),
    ...(chatId && { Source: 'AskVelora' }),
  });
  postAppsFlyerEvent('Consultation booked', plainAttributionAttributes(facts));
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
      LOB: 'Physical consult',
      'Customer ID': patientId,
      Pincode: reader.pinCode,
      'Order Status': 'success',
      'User Type': getUserType(family),
      consultDateTime: appointmentInput.appointmentDateTime,
      'Appointment datetime': appointmentInput.appointmentDateTime,
      ...commonAttrs,
    },
    [productAttrs],
  );
}
