/*
 * Gathers what the device knows of the signed-in user and returns it with checks that compare a
 * link's values against it. Profiles and number are read side by side; the current patient comes
 * after them, because the last choice is looked up among the profiles.
 */
import { defaultPatient, lastChosen } from '@/providers/auth/patientChoice';
import { patientsOf, storedProfiles } from '@/providers/auth/profiles';
import { StorageKeys } from '@/common/storageKeys';
import { storage } from '@/platform/storage';

type Text = string | null | undefined;

/**
 * Drops all but digits and then any prefix: "+00 12345-67890" becomes "1234567890".
 */
const lastTen = (mobileNumber: string) => mobileNumber.replace(/\D/g, '').slice(-10);

/** The signed-in user's number and family. People whom a link names are checked against them. */
export async function ownData() {
  const [profiles, phoneNumber] = await Promise.all([
    storedProfiles().then(patientsOf),
    storage.get(StorageKeys.phoneNumber),
  ]);
  return {
    family: profiles,
    phoneNumber: phoneNumber ?? '',
    currentPatient: (await lastChosen(profiles)) ?? defaultPatient(profiles),
    // In all three checks a missing or empty value passes, since the link then names nobody else.
    ownsNumber: (mobileNumber: Text) => !mobileNumber || lastTen(mobileNumber) === phoneNumber,
    ownsProfile: (id: Text) => !id || profiles.some((one) => one.id === id),
    ownsUhid: (uhid: Text) => !uhid || profiles.some((one) => one.uhid === uhid),
  };
}
