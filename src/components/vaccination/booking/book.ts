/*
 * Sends an agreed order to the back end and recognises a booking that is already held for it.
 * `bookingIn` is the one test for "the same booking": `earlierBooking` uses it to look for what is
 * there, and `book` passes it to `settle` along with the request itself.
 */
import { bookVaccination } from '@/graphql/calls/vaccination';
import type { VeloraClient } from '@/graphql/client/client';
import { askWhatIsHeld, noResult, settle } from '@/helpers/settle';
import type { Slot } from '../choosers/records';
import { heldBookings, type HeldBooking } from '../bookings';
import { doseNumberOf } from '../labels';
import { isHeld } from '../status';
import type { ChosenSite, Wish } from './model';
import type { VaccineBookingParams } from './params';

/** What the user has agreed to. */
export type Order = { wish: Wish; site: ChosenSite; slot: Slot; params: VaccineBookingParams };
type Booking = { id: string; displayId?: number | null; isDone: boolean };

export const isPaidHere = ({ payment_type }: Slot) => payment_type === 'IN_APP_PURCHASE';
/**
 * Compares moments, not texts: 10:00Z and 15:30+05:30 on one day are equal. A missing text gives
 * NaN, which equals nothing, so two sessions without a start never match.
 */
const time = (text?: string | null) => new Date(text ?? NaN).getTime();

function bookingIn(held: HeldBooking[], { wish, site, slot }: Order): Booking | undefined {
  const found = held.find(
    (one) =>
      isHeld(one.status) &&
      one.resource_id === site.id &&
      one.dose_number === doseNumberOf(wish.dose) &&
      one.payment_type === slot.payment_type &&
      one.patient_info?.uhid === wish.patient?.uhid &&
      time(one.resource_session_details?.start_date_time) === time(slot.start_date_time),
  );
  // For a slot paid in the app, `ORDER_INITIATED` gives `isDone` false and `PAYMENT_PENDING` gives
  // true. For other slots it is true whatever the status.
  return found && { id: found.id, displayId: found.display_id, isDone: isDone(found.status, slot) };
}

/** Whether nothing is left to pay. A payment that a bank still decides on counts as made, or the user would pay twice. */
const isDone = (status: string | null | undefined, slot: Slot) =>
  !isPaidHere(slot) || status !== 'ORDER_INITIATED';

/** What an earlier attempt at the same booking has left at the back end. */
export const earlierBooking = async (client: VeloraClient, order: Order) =>
  bookingIn(await askWhatIsHeld(() => heldBookings(client)), order);

export const book = (client: VeloraClient, order: Order) =>
  settle<HeldBooking[], Booking>({
    async send() {
      const { wish, slot, params } = order;
      const answer = await bookVaccination(client, {
        patient_id: wish.patient?.id ?? '',
        resource_session_id: slot.id,
        dose_number: doseNumberOf(wish.dose),
        booking_source: 'MOBILE',
        subscription_inclusion_id: params.subscriptionInclusionId,
        user_subscription_id: params.subscriptionId,
      });
      // Success without a booking in the answer is no result either, as there would be no id to go
      // on with.
      if (!answer?.success || !answer.response) throw noResult(answer?.success, answer?.message ?? '');
      const { id, display_id: displayId } = answer.response;
      // A booking just made in the app still has to be paid, while one paid on site is complete.
      return { id, displayId, isDone: !isPaidHere(slot) };
    },
    ask: () => heldBookings(client),
    resultIn: (held) => bookingIn(held, order),
  });
