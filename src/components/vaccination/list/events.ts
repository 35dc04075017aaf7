/*
 * Sends the two CleverTap events of the booked vaccinations, each with what vaccinationPatient
 * makes of the given patient.
 */
import type { Maybe } from '@/common/maybe';
import type { Profile } from '@/helpers/analytics/people';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { vaccinationPatient } from '../events';

export const vaccinationBookingClicked = (patient: Maybe<Profile>) =>
  postCleverTapEvent(CleverTapEventName.VACCINATION_BOOKING_CLICKED, vaccinationPatient(patient));

/**
 * The key ends in a space that is passed on as it stands; trimming it would change the argument.
 */
export const bookSlotClicked = (patient: Maybe<Profile>) =>
  postCleverTapEvent(CleverTapEventName.BOOK_A_SLOT_CLICKED, vaccinationPatient(patient, 'Patient Age '));
