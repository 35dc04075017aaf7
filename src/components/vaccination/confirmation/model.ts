/*
 * Turns a booking from the back end into what the confirmation screen needs: yes-or-no answers
 * about its status, a tint, a headline and the labelled rows of its details. These are pure
 * functions of the status or the booking. The cancellation and the documents ask the same
 * functions, so a changed rule here reaches them too.
 */
import { vaccineBooking } from '@/config/strings/vaccination';
import type { getVaccinationBooking } from '@/graphql/calls/vaccination';
import { plainRupees } from '@/helpers/money';
import { dateOfVisit, modeOf, siteLine } from '../labels';
import { hasCode, standingOf } from '../status';

export type Booking = NonNullable<Awaited<ReturnType<typeof getVaccinationBooking>>>;
type Status = Booking['status'];

export const hasFailed = (status: Status) => standingOf(status) === 'failed';
/** Whether there is nothing left to cancel. */
export const isOver = (status: Status) => status === 'COMPLETED' || standingOf(status) === 'cancelled';
/**
 * A missing status becomes '', which is not in the list, so it has no invoice.
 */
export const hasInvoice = (status: Status) => ['COMPLETED', 'VERIFIED'].includes(status ?? '');
export const isPaidInApp = ({ payment_type }: Booking) => payment_type === 'IN_APP_PURCHASE';

export function tintOf(status: Status) {
  // The last two digits of '#00B38E40' are its opacity: 0x40 is 64 of 255, about a quarter.
  if (status === 'PAYMENT_PENDING') return '#FFD580';
  return standingOf(status) === 'cancelled' ? '#edc6c2' : '#00B38E40';
}

const headlines: Record<string, { title?: string; text: string }> = {
  BOOKED: { title: 'SUCCESS! ', text: 'Your appointment has been successfully booked.' },
  CANCELLED: { title: 'CANCELLED! ', text: 'Your appointment has been cancelled.' },
  PAYMENT_PENDING: { text: 'Your appointment payment is being verified .' },
};
/**
 * Undefined for a status without an entry, such as VERIFIED.
 */
export const headlineOf = (status: Status) => headlines[status ?? ''];

const doses: Record<string, string> = { FIRST: 'FIRST', BOOSTER_DOSE: 'PRECAUTION DOSE' };

/** The details of a booking, each under its label. An empty text keeps its row; what is absent has none. */
export function detailsOf(booking: Booking) {
  const { display_id, dose_number, payment_type, status, resource_session_details: slot } = booking;
  const details: [label: string, value: string | number | null | undefined][] = [
    [vaccineBooking.booking_number, hasCode(status) ? display_id : '-----'],
    [vaccineBooking.site, siteLine(slot?.resource_detail)],
    [vaccineBooking.station, slot?.station_name || '-'],
    [vaccineBooking.date_of_vaccination, dateOfVisit(slot?.start_date_time) || undefined],
    [vaccineBooking.slot_title, slot?.session_name ?? ''],
    [vaccineBooking.dose_title, doses[dose_number ?? ''] ?? 'SECOND'],
    [vaccineBooking.vaccine_type, slot?.vaccine_type || undefined],
    [vaccineBooking.amount, slot?.selling_price && plainRupees(slot.selling_price)],
    [vaccineBooking.mode, modeOf(payment_type)],
  ];
  // Null, undefined and 0 lose their row. A selling price of 0 comes through the && as 0 and so
  // shows no amount.
  return details.filter(([, value]) => value || value === '');
}
