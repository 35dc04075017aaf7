/*
 * Reports a filled registration form to three analytics services under one event name, combining
 * the form's values with those of the current patient.
 */
import type { Patient } from '@/providers/appCommonValues';
import { postAppsFlyerEvent, postCleverTapEvent, postFirebaseEvent } from '@/helpers/analytics/senders';
import { storage } from '@/platform/storage';
import { fieldsOf, type ProfileForm } from '../form/model';

const EVENT = 'Registration form filled';

type Filled = { form: ProfileForm; currentPatient?: Patient; navSrc: string; isExistingUser: boolean };

/**
 * Storage is read before anything is posted, so a failed read rejects the promise and no service
 * gets the event.
 */
export async function formFilled({ form, currentPatient, navSrc, isExistingUser }: Filled) {
  const { firstName, lastName, dateOfBirth, gender, emailAddress } = fieldsOf(form);
  // The birth date of the current patient takes precedence over the form's, while name, gender and
  // email come from the form.
  const attributes = {
    'Customer ID': currentPatient?.id ?? '',
    'Full Name': `${firstName} ${lastName}`,
    DOB: currentPatient?.dateOfBirth ?? new Date(dateOfBirth),
    Gender: gender,
    'Email ID': emailAddress,
    'Mobile Number': currentPatient?.mobileNumber,
    'Nav src': navSrc,
    'Page Name': 'Signup Screen',
    'Customer type': isExistingUser ? 'Lumyx' : 'New',
    'Orvana Member': (await storage.get('isOrvanaMember')) ?? '',
  };
  postCleverTapEvent(EVENT, { ...attributes });
  postFirebaseEvent(EVENT, { ...attributes, currency: 'INR', value: 1 });
  postAppsFlyerEvent(EVENT, {
    af_customer_user_id: currentPatient?.id ?? '',
    'Mobile Number': currentPatient?.mobileNumber,
  });
}
