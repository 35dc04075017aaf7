/*
 * Sends a free booking to three analytics services and then reports it as a sale, all from the
 * same booking facts.
 */
import { postAppsFlyerEvent, postCleverTapEvent, postFirebaseEvent } from '@/helpers/analytics/senders';
import { getUserType } from '@/helpers/profiles';
import { attributionAttributes, bookedAttributes, platformAttributes } from '../../booking/events';
import { tellOfSale, type UnpaidBooking } from '../bookedUnpaid';

/** Reports a free consultation as booked; any other is reported once it is paid. */
export function freeConsultationBooked(booking: UnpaidBooking) {
  const { params, facts, chatId } = booking;
  // The Source key is added only if a chat led here; otherwise the spread adds nothing.
  postCleverTapEvent('Consultation Booked', {
    ...bookedAttributes(facts),
    'Display ID': String(facts.appointment.displayId),
    User_Type: getUserType(facts.family),
    ...(chatId && { Source: 'AskVelora' }),
  });
  postAppsFlyerEvent('Consultation booked', attributionAttributes(facts));
  postFirebaseEvent('CONSULTATION_BOOKED', platformAttributes(facts));
  // The coupon covered everything, so the whole price is the discount: a price of 600 gives a
  // Discount_amount and Grand_Total of 600, and 0 for the net amounts.
  tellOfSale(booking, {
    LOB: 'Virtual consult',
    'Coupon Applied': String(facts.coupon ?? null),
    Discount_amount: params.price,
    Amount: 0,
    Grand_Total: params.price,
    Net_amount: 0,
    'Net after discount': 0,
  });
}
