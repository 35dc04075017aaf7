import { useEffect, useEffectEvent } from 'react';
import { useAppCommonData } from '@/providers/AppCommonData';
import type { Patient } from '@/providers/appCommonValues';
import { useAllCurrentPatients } from '@/providers/patients';
import { StorageKeys } from '@/common/storageKeys';
import { storage } from '@/platform/storage';
import { useSwitchPatient } from '../useSwitchPatient';

/** A profile that was just joined to the primary one is no patient of its own any more: the primary one is selected. */
export function useFollowLinked(onProfileChange?: (patient: Patient) => void) {
  const { isUHID: linkedIds } = useAppCommonData();
  const { profileAllPatients } = useAllCurrentPatients();
  const switchPatient = useSwitchPatient();

  const followLinked = useEffectEvent((chosenId: string | null) => {
    const primary = profileAllPatients.find((patient) => patient.isUhidPrimary);
    if (!primary || !chosenId || !linkedIds.includes(chosenId)) return;
    onProfileChange?.(primary);
    switchPatient(primary);
  });
  useEffect(() => {
    if (linkedIds.length === 0) return;
    void storage
      .get(StorageKeys.selectUserUHId)
      .then((id) => followLinked(id))
      .catch(() => {});
  }, [linkedIds]);
}
