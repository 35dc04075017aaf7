import { useEffect } from 'react';
import { StorageKeys } from '@/common/storageKeys';
import { ownProfile } from '@/helpers/ownProfile';
import { storage } from '@/platform/storage';
import type { Patient } from '../appCommonValues';
import type { AuthStore } from './authStore';

/** Who is selected when nobody has been chosen. */
export const defaultPatient = (patients: Patient[]) =>
  patients.find((patient) => patient.isUhidPrimary) ?? ownProfile(patients);

/** The profile that the user picked last in one of the patient pickers. */
async function pickedPatientId() {
  const [isNewProfile, selectUserId] = await storage.getMany([
    StorageKeys.isNewProfile,
    StorageKeys.selectUserId,
  ]);
  return isNewProfile === 'yes' ? selectUserId : null;
}

/** Keeps somebody selected: the profile picked last, else the account holder. */
export function usePatientSelection(auth: AuthStore, patients: Patient[], currentPatientId: string | null) {
  useEffect(() => {
    let current = true;
    if (!currentPatientId) {
      const id = defaultPatient(patients)?.id ?? null;
      if (id !== currentPatientId) auth.change({ currentPatientId: id });
    }
    void pickedPatientId()
      .then((id) => {
        if (current && id && id !== currentPatientId) auth.change({ currentPatientId: id });
      })
      .catch(() => {});
    return () => {
      current = false;
    };
  }, [auth, patients, currentPatientId]);
}
