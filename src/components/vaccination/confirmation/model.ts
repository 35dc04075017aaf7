import { vaccineBooking } from '@/config/strings/vaccination';
import type { getVaccinationBooking } from '@/graphql/calls/vaccination';
import { rupees } from '@/helpers/money';
import { dateOfVisit, doseLabelOf, modeOf, siteLine, vaccineNameOf } from '../labels';
import { hasCode, isHeld, isUnpaid, standingOf } from '../status';

export type Booking = NonNullable<Awaited<ReturnType<typeof getVaccinationBooking>>>;
type Status = Booking['status'];

export const hasFailed = (status: Status) => standingOf(status) === 'failed';
/** Whether the vaccination is still to come. */
export const isAhead = (status: Status) => isHeld(status) && status !== 'COMPLETED';
export const hasInvoice = (status: Status) => ['COMPLETED', 'VERIFIED'].includes(status ?? '');
export const isPaidInApp = ({ payment_type }: Booking) => payment_type === 'IN_APP_PURCHASE';

export function tintOf(status: Status) {
  if (isUnpaid(status) || status === 'PAYMENT_PENDING') return '#FFD580';
  if (['cancelled', 'failed'].includes(standingOf(status))) return '#edc6c2';
  return '#00B38E40';
}

const headlines: Record<string, { title?: string; text: string }> = {
  BOOKED: { title: 'SUCCESS! ', text: 'Your appointment has been successfully booked.' },
  CANCELLED: { title: 'CANCELLED! ', text: 'Your appointment has been cancelled.' },
  PAYMENT_PENDING: { text: 'Your appointment payment is being verified .' },
  ORDER_INITIATED: {
    title: 'NOT PAID YET',
    text: 'This vaccination is not booked yet. The place is kept for you for a few minutes only.',
  },
  PAYMENT_FAILED: { title: 'NOT BOOKED', text: 'The payment has failed, so nothing was booked.' },
  ABORTED: { title: 'NOT BOOKED', text: 'This vaccination was not paid in time, so nothing was booked.' },
};
export const headlineOf = (status: Status) => headlines[status ?? ''];

/** The details of a booking, each under its label. Those without a value are not shown. */
export function detailsOf(booking: Booking) {
  const { display_id, dose_number, payment_type, status, resource_session_details: slot } = booking;
  const details: [label: string, value: string | number | null | undefined][] = [
    [vaccineBooking.booking_number, hasCode(status) ? display_id : '-----'],
    [vaccineBooking.site, siteLine(slot?.resource_detail)],
    [vaccineBooking.station, slot?.station_name || '-'],
    [vaccineBooking.date_of_vaccination, dateOfVisit(slot?.start_date_time)],
    [vaccineBooking.slot_title, slot?.session_name],
    [vaccineBooking.dose_title, doseLabelOf(dose_number)],
    [vaccineBooking.vaccine_type, vaccineNameOf(slot?.vaccine_type)],
    [vaccineBooking.amount, slot?.selling_price && rupees(slot.selling_price)],
    [vaccineBooking.mode, modeOf(payment_type)],
  ];
  return details.filter(([, value]) => value);
}
