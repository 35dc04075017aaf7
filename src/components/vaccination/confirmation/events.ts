/*
 * Sends the CleverTap event for a booking that has just been cancelled. The patient, the slot and
 * its site are read with optional chaining, so that a booking which lacks one of them leaves those
 * properties undefined. Nothing is returned.
 */
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { calendarRead, showDate } from '@/helpers/dates';
import type { Booking } from './model';

export function vaccinationCancelled({ patient_info, display_id, dose_number, ...booking }: Booking) {
  const slot = booking.resource_session_details;
  const site = slot?.resource_detail;
  const streets = [site?.name, site?.street_line1, site?.street_line2, site?.street_line3];
  // One reading of the start feeds both 'Date Time', as a Date object, and 'Date', as text in the
  // pattern 'DD MMM,YYYY'.
  const start = calendarRead(slot?.start_date_time);
  postCleverTapEvent(CleverTapEventName.VACCINATION_CANCELLATION, {
    Source: 'MOBILE',
    'Customer ID': patient_info?.id,
    'Cancelled By': 'User',
    'Booking Id': display_id,
    'Vaccination Hospital': site?.name,
    'Vaccination City': site?.city,
    'Vaccination Site': `${streets.join('')} , ${site?.city ?? ''} , ${site?.state ?? ''}`,
    'Customer First Name': patient_info?.firstName?.trim(),
    'Customer Last Name': patient_info?.lastName?.trim(),
    'Customer UHID': patient_info?.uhid,
    'Mobile Number': patient_info?.mobileNumber,
    'Date Time': start.toDate(),
    Date: showDate(start, 'DD MMM,YYYY'),
    Slot: slot?.session_name,
    'Time Slot': slot?.session_name,
    Dose: dose_number,
  });
}
