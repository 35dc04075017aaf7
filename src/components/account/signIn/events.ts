/*
 * Builds the analytics events of the sign-in and posts them to CleverTap, AppsFlyer and Firebase,
 * with names and keys that differ by service. The early events are posted synchronously; the two
 * closing ones are asynchronous because their shared attributes include the device id. Callers
 * have to handle a rejection of those two.
 */
import { getCleverTapOrvanaMemberValues } from '@/helpers/analytics/membership';
import { nameOf } from '@/helpers/analytics/people';
import { getAge } from '@/helpers/dates';
import type { Patient } from '@/providers/appCommonValues';
import { postAppsFlyerEvent, postCleverTapEvent, postFirebaseEvent } from '@/helpers/analytics/senders';
import { getUserType } from '@/helpers/profiles';
import { uniqueId } from '@/platform/device';
import type { SignInSource } from './model';

export type SignedIn = {
  profile: Patient;
  /** All profiles of the mobile number. */
  profiles: Patient[];
  /**
   * Sent as `Type` in the `UserLoggedIn` events, so renaming its values changes what is reported.
   */
  source: SignInSource;
  agentReferralCode: string;
  /** What the membership slice says under "Orvana Membership Added". */
  membershipAdded: unknown;
};

export function codeAccepted(phoneNumber: string) {
  postCleverTapEvent('OTP Verification Success', {
    'Mobile Number': `+91${phoneNumber}`,
    'Nav src': 'App login screen',
    'Page Name': 'OTP Verification Screen',
  });
}

export function profileChosen({ primaryPatientId }: Patient) {
  postAppsFlyerEvent('OTP Verification Success', { 'customer id': primaryPatientId });
}

export function userLoggedIn({ profile, source }: SignedIn) {
  const attributes = { Type: source, userId: profile.id };
  // Each service gets its own copy, so a sender that alters its object cannot affect the next one.
  postFirebaseEvent('UserLoggedIn', { ...attributes });
  postAppsFlyerEvent('UserLoggedIn', { ...attributes });
}

/**
 * The device id is awaited while the attributes are built, so if that fails none of the three
 * events is posted.
 */
export async function loginDone(user: SignedIn) {
  const { profile } = user;
  const attributes = {
    'Patient name': nameOf(profile),
    'Patient UHID': profile.uhid,
    Relation: profile.relation,
    'Patient age': getAge(profile.dateOfBirth),
    'Patient gender': profile.gender,
    ...(await sharedAttributes(user)),
    'Nav src': 'Login screen',
    currency: 'INR',
    value: 1,
  };
  postCleverTapEvent('Login Done', { ...attributes });
  postAppsFlyerEvent('Login Done', { ...attributes });
  postFirebaseEvent('Login Done', { ...attributes });
}

export async function registrationDone(user: SignedIn) {
  const { profile, agentReferralCode } = user;
  // Each service spells the key differently. A code `AB1` gives `{ 'Referral_Code': 'AB1' }` for
  // Firebase; an empty code adds no key at all.
  const referred = (name: string) => (agentReferralCode ? { [name]: agentReferralCode } : {});
  // Posted before anything is awaited, so it goes out even when the device id for the CleverTap
  // event cannot be had; the Firebase event then does not.
  postAppsFlyerEvent('Registration Done', {
    af_customer_user_id: profile.id,
    'Mobile Number': profile.mobileNumber,
    ...referred('referral code'),
  });
  postCleverTapEvent('Registration Done', {
    ...(await sharedAttributes(user)),
    'Nav src': 'OTP screen',
    ...referred('Referral Code'),
  });
  postFirebaseEvent('sign_up', {
    Mobile_Number: profile.mobileNumber,
    Customer_ID: profile.id,
    currency: 'INR',
    value: 1,
    ...referred('Referral_Code'),
  });
}

const sharedAttributes = async ({ profile, profiles, membershipAdded }: SignedIn) => ({
  'Mobile Number': profile.mobileNumber,
  'Customer ID': profile.id,
  User_Type: getUserType(profiles),
  'Orvana Member': getCleverTapOrvanaMemberValues(membershipAdded),
  'Device Id': await uniqueId(),
});
