/*
 * Reports three moments to CleverTap: the wish to add a member, a member added, and a booking
 * made. The first two send only what `vaccinationPatient` makes of the patient, while the last
 * gathers its properties from the wish, the site and the slot.
 */
import { vaccineBooking } from '@/config/strings/vaccination';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { calendarRead, showDate } from '@/helpers/dates';
import type { Patient } from '@/providers/appCommonValues';
import type { Slot } from '../choosers/records';
import { vaccinationPatient } from '../events';
import { doseNumberOf, vaccineTypeOf } from '../labels';
import type { ChosenSite, Wish } from './model';

export const addMemberClicked = (patient?: Patient) =>
  postCleverTapEvent(CleverTapEventName.ADD_MEMBER_CLICKED, vaccinationPatient(patient));

export const memberAdded = (patient?: Patient) =>
  postCleverTapEvent(CleverTapEventName.VACCINE_REGISTRATION_COMPLETED, vaccinationPatient(patient));

type Booked = { wish: Wish; site: ChosenSite; slot: Slot; displayId?: number | null };

export function vaccinationBooked({ wish, site, slot, displayId }: Booked) {
  const { patient, vaccine } = wish;
  // The day is read once and sent in two forms, as a date and as text such as "05 Jan,2030".
  const date = calendarRead(site.date);
  // A booking without a display number is sent as 0. The vaccine type is left out when no vaccine
  // was chosen, and is an empty text when the chosen one has no known type.
  postCleverTapEvent(CleverTapEventName.VACCINATION_BOOKING_CONFIRMATION, {
    'Customer ID': patient?.id ?? '',
    'Customer First Name': patient?.firstName?.trim(),
    'Customer Last Name': patient?.lastName?.trim(),
    'Customer UHID': patient?.uhid,
    'Booking Id': displayId || 0,
    'Mobile Number': patient?.mobileNumber,
    'Vaccination Hospital': site.name,
    'Vaccination City': wish.city,
    Source: 'MOBILE',
    Dose: doseNumberOf(wish.dose),
    'Date Time': date.toDate(),
    Date: showDate(date, 'DD MMM,YYYY'),
    'Vaccine Url': vaccineBooking.vaccination_instruction_url,
    Slot: String(slot.session_name),
    'Time Slot': String(slot.session_name),
    ...(vaccine && { 'Vaccine type': vaccineTypeOf(vaccine) ?? '' }),
  });
}
