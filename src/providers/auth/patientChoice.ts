import { StorageKeys } from '@/common/storageKeys';
import { ownProfile } from '@/helpers/ownProfile';
import { storage } from '@/platform/storage';
import type { Patient } from '../appCommonValues';

/** Who is selected when nobody has been chosen. */
export const defaultPatient = (patients: readonly Patient[]) =>
  patients.find((patient) => patient.isUhidPrimary) ?? ownProfile(patients);

/** Whom of the family the user chose last. */
export async function lastChosen(patients: readonly Patient[]) {
  const chosen = await storage.get(StorageKeys.selectUserId).catch(() => null);
  return patients.find(({ id }) => id === chosen);
}

export const keepChosen = ({ id, uhid }: Patient) =>
  Promise.allSettled([
    storage.set(StorageKeys.selectUserId, id),
    storage.set(StorageKeys.selectUserUHId, uhid ?? ''),
    storage.set(StorageKeys.isNewProfile, 'yes'),
  ]);
