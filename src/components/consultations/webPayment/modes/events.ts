/*
 * Prepares the analytics attributes of a booking and reports which way to pay was chosen. The
 * attributes are worked out before the payment and travel with the page's params, while the choice
 * is sent at once. Each service gets its own set of names for much the same facts.
 */
import { postAppsFlyerEvent, postCleverTapEvent, postFirebaseEvent } from '@/helpers/analytics/senders';
import type { Profile } from '@/helpers/analytics/people';
import { getUserType } from '@/helpers/profiles';
import {
  paidAttributes,
  plainAttributionAttributes,
  platformAttributes,
  type BookedFacts,
} from '../../booking/events';
import type { BookedAttributes } from '../types';

/** The attributes about the booking for the events after its payment, named as each service wants them. */
export function bookedAttributes(facts: BookedFacts, hasCoupon: boolean): BookedAttributes {
  const paid = paidAttributes(facts);
  // Takes out the keys that are renamed or dropped for WebEngage, so that shared has no second
  // spelling of them. CleverTap still gets paid with all its keys.
  const {
    'Consult mode': _mode,
    'Orvana savings': discount,
    User_type: userType,
    'Patient number': _patientNumber,
    'Doctor number': _doctorNumber,
    ...shared
  } = paid;
  return {
    webEngageEventAttributes: {
      ...shared,
      'Consult Mode': facts.isOnline ? 'Online' : 'Physical',
      'Orvana discount': discount,
      User_Type: userType,
    },
    cleverTapConsultBookedEventAttributes: paid,
    appsflyerEventAttributes: { ...plainAttributionAttributes(facts), 'coupon applied': hasCoupon },
    fireBaseEventAttributes: { ...platformAttributes(facts), Age: paid['Patient age'] },
  };
}

export function modeSelected(
  paymentMode: string,
  appointmentId: string,
  patient: Profile | undefined,
  family: Parameters<typeof getUserType>[0],
) {
  // A function, so each call builds a new object and the two senders share none. Without a patient
  // the mobile number is undefined.
  const attributes = () => ({
    Payment_Mode: paymentMode,
    LOB: 'Consultation',
    Appointment_Id: appointmentId,
    Mobile_Number: patient?.mobileNumber,
  });
  postFirebaseEvent('PaymentModeSelected', attributes());
  postAppsFlyerEvent('PaymentModeSelected', attributes());
  postCleverTapEvent('Consult booking payment mode selected', {
    'Payment Mode': paymentMode,
    User_Type: getUserType(family),
  });
}
