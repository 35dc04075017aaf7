import { StorageKeys } from '@/common/storageKeys';
import { ownProfile } from '@/helpers/ownProfile';
import { storage } from '@/platform/storage';
import type { Patient } from '../appCommonValues';

/** Who is selected when nobody has been chosen. */
export const defaultPatient = (patients: readonly Patient[]) =>
  patients.find((patient) => patient.isUhidPrimary) ?? ownProfile(patients);

/** Whom of the family the user chose last, on this device, also before signing out. */
export async function lastChosen(patients: readonly Patient[]) {
  const ids = await storage.getMany([StorageKeys.selectUserId, StorageKeys.lastPatientId]).catch(() => []);
  return ids.flatMap((id) => patients.find((patient) => patient.id === id) ?? [])[0];
}

export const keepChosen = ({ id, uhid }: Patient) =>
  Promise.allSettled([
    storage.set(StorageKeys.selectUserId, id),
    storage.set(StorageKeys.selectUserUHId, uhid ?? ''),
  ]);
