/*
 * Passes a patient's details to the engagement, analytics and crash reporting services. Failures
 * stay inside: the engagement login catches and logs them, and the other function lets each of its
 * calls settle by itself.
 */
import type { Patient } from '@/app/providers/appCommonValues';
import { CommonBugFender } from '@/helpers/logging';
import { cleverTap, firebaseAnalytics } from '@/platform/analytics';
import { crashReporting } from '@/platform/crashReporting';
import { storage } from '@/platform/storage';

const genders: Record<string, string | undefined> = { MALE: 'M', FEMALE: 'F' };

/** Makes the user known to the engagement service; without a profile it begins an anonymous one. */
export async function onCleverTapUserLogin(profile: Partial<Patient> = {}) {
  const { firstName, lastName, mobileNumber, dateOfBirth, emailAddress, photoUrl } = profile;
  try {
    // `Identity` is the number without its first three characters: `+9112345` becomes `12345`,
    // while `Phone` keeps the whole. Absent last name, birth date, email and photo are left out
    // instead of being sent empty.
    await cleverTap.login({
      Name: `${firstName ?? ''} ${lastName ?? ''}`,
      UHID: profile.uhid ?? '',
      Identity: mobileNumber?.slice(3) ?? '',
      Phone: mobileNumber ?? '',
      MobileNumber: mobileNumber ?? '',
      Firstname: firstName ?? '',
      ...(lastName && { Lastname: lastName }),
      Relation: profile.relation ?? '',
      Gender: genders[profile.gender ?? ''] ?? '',
      ...(dateOfBirth && { DOB: new Date(dateOfBirth) }),
      ...(emailAddress && { Email: emailAddress }),
      ...(photoUrl && { Photo: photoUrl }),
    });
    // Set only after the login has resolved, so a failed login leaves the flag as it was.
    await storage.set('createCleverTapProifle', 'true');
  } catch (error) {
    void CommonBugFender('setCleverTapUserLogin', error);
  }
}

export async function identifyUser({ id, mobileNumber, firstName, lastName }: Patient) {
  // `allSettled` keeps one rejected call from hiding the results of the others or reaching the
  // caller.
  await Promise.allSettled([
    firebaseAnalytics.setUserId(id),
    crashReporting.setUserId(mobileNumber ?? ''),
    crashReporting.setKey('firstName', firstName ?? ''),
    crashReporting.setKey('lastName', lastName ?? ''),
  ]);
}
