/*
 * Reports a booked visit to CleverTap, AppsFlyer and Firebase, each with attributes in its own
 * form, and then passes the whole booking on to `tellOfSale`.
 */
import { postAppsFlyerEvent, postCleverTapEvent, postFirebaseEvent } from '@/helpers/analytics/senders';
import { bookedVisitAttributes, plainAttributionAttributes, platformAttributes } from '../../booking/events';
import { tellOfSale, type UnpaidBooking } from '../bookedUnpaid';

/** A visit was booked that is paid for at the hospital. */
export function visitBooked(booking: UnpaidBooking) {
  const { facts, chatId } = booking;
  // `Source` is sent only with a chat id: spreading an empty string adds no key.
  postCleverTapEvent('Consultation Booked', {
    ...bookedVisitAttributes(facts),
    'Display ID': String(facts.appointment.displayId),
    ...(chatId && { Source: 'AskVelora' }),
  });
  postAppsFlyerEvent('Consultation booked', plainAttributionAttributes(facts));
  postFirebaseEvent('CONSULTATION_BOOKED', platformAttributes(facts));
  tellOfSale(booking, { LOB: 'Physical consult' });
}
