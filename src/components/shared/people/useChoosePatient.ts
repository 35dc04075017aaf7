import { StorageKeys } from '@/common/storageKeys';
import { storage } from '@/platform/storage';
import type { Patient } from '@/providers/appCommonValues';
import { useAllCurrentPatients } from '@/providers/patients';

/** Makes a profile the patient of the whole application, also after the next start. */
export function useChoosePatient() {
  const { setCurrentPatientId } = useAllCurrentPatients();
  return ({ id, uhid }: Patient) => {
    const record = {
      [StorageKeys.selectUserId]: id,
      selectUserUHId: uhid ?? '',
      [StorageKeys.isNewProfile]: 'yes',
    };
    for (const [key, value] of Object.entries(record)) void storage.set(key, value).catch(() => {});
    setCurrentPatientId(id);
  };
}
