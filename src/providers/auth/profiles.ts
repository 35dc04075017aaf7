import { StorageKeys } from '@/common/storageKeys';
import { storage } from '@/platform/storage';
import type { Patient } from '../appCommonValues';
import type { ProfilesAnswer } from './authStore';

/** The profiles of either kind of answer. */
export function patientsOf(answer: ProfilesAnswer | null | undefined): Patient[] {
  const list = answer?.data?.getPatientByMobileNumber ?? answer?.data?.getCurrentPatients;
  return (list?.patients ?? []).filter((patient) => patient !== null);
}

/** The profiles as the last fetch left them on the device. */
export async function storedProfiles(): Promise<ProfilesAnswer | null> {
  try {
    const text = await storage.get(StorageKeys.currentPatient);
    return text ? (JSON.parse(text) as ProfilesAnswer) : null;
  } catch {
    return null;
  }
}
