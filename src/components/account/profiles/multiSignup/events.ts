/*
 * Reports a confirmed profile to three analytics services, awaiting none of them. The text fields
 * are cleaned once at the top, and each payload then carries its facts under the key names of its
 * own service. An empty referral code adds no key to a payload.
 */
import type { Patient } from '@/providers/appCommonValues';
import { postAppsFlyerEvent, postCleverTapEvent, postFirebaseEvent } from '@/helpers/analytics/senders';

/**
 * Null, undefined and blank text all become '', and ' Tara ' becomes 'Tara'.
 */
const trimmed = (text?: string | null) => text?.trim() ?? '';
const dateOf = (day?: string | null) => (day ? new Date(day) : '');

export function profileConfirmed(profile: Patient, referralCode: string) {
  const { id: customerId, mobileNumber } = profile;
  const firstName = trimmed(profile.firstName);
  const lastName = trimmed(profile.lastName);
  // Made for spreading: 'AB1' under 'Referral Code' gives { 'Referral Code': 'AB1' }, and '' gives
  // {}, which adds nothing.
  const referred = (name: string) => (referralCode ? { [name]: referralCode } : {});

  const signedIn = { Type: 'Registration', userId: profile.id };
  postFirebaseEvent('UserLoggedIn', { ...signedIn });
  postAppsFlyerEvent('UserLoggedIn', { ...signedIn });
  postCleverTapEvent('Registration Done', {
    'Customer ID': customerId,
    'Full Name': `${firstName} ${lastName}`,
    DOB: dateOf(profile.dateOfBirth),
    Gender: profile.gender,
    'Email ID': trimmed(profile.emailAddress),
    'Mobile Number': mobileNumber,
    'Nav src': 'App login screen',
    'Page Name': 'Multi Signup Screen',
    'Customer type': 'Lumyx',
    ...referred('Referral Code'),
  });
  postAppsFlyerEvent('Registration Done', {
    'customer id': customerId,
    'Mobile Number': mobileNumber,
    ...referred('referral code'),
  });
  postFirebaseEvent('sign_up', {
    Customer_ID: customerId,
    Customer_First_Name: firstName,
    Customer_Last_Name: lastName,
    Date_of_Birth: dateOf(profile.dateOfBirth),
    Gender: profile.gender,
    Email: trimmed(profile.emailAddress),
    ...referred('Referral_Code'),
  });
}
