import { useEffect, useEffectEvent } from 'react';
import { useAppCommonData } from '@/providers/AppCommonData';
import type { Patient } from '@/providers/appCommonValues';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import { StorageKeys } from '@/common/storageKeys';
import { useNewestWins } from '@/helpers/newestWins';
import { storage } from '@/platform/storage';
import { store } from '@/store/store';
import { CHOSEN_HOSPITAL_ID, useSwitchPatient } from './useSwitchPatient';

/** Keeps the selected patient and the choice that the device remembers in step. */
export function useKeepChoice(onProfileChange?: (patient: Patient) => void) {
  const { isUHID: linkedIds } = useAppCommonData();
  const { addresses: labTestAddresses } = useDiagnosticsCart();
  const { currentPatient, profileAllPatients, setCurrentPatientId } = useAllCurrentPatients();
  const { resetPatientScopedState, keepChoice, switchTo } = useSwitchPatient();
  const { run, stop } = useNewestWins();

  function lacksPlaces() {
    const { addresses } = store.getState().pharmacyHomepage;
    return addresses !== null && (addresses.length === 0 || labTestAddresses.length === 0);
  }

  const restore = useEffectEvent((id: string | null) => {
    if (id) {
      setCurrentPatientId(id);
      if (currentPatient?.id !== id || lacksPlaces()) resetPatientScopedState();
    } else if (currentPatient) keepChoice(currentPatient);
  });
  const isSomebodySelected = Boolean(currentPatient);
  useEffect(
    () => run(() => storage.get(StorageKeys.selectUserId), { onAnswer: (id) => restore(id) }),
    [run, isSomebodySelected],
  );

  /** A profile that was just joined to the primary one is no patient of its own any more. */
  const followLinked = useEffectEvent((chosenId: string | null) => {
    const primary = profileAllPatients.find((patient) => patient.isUhidPrimary);
    if (!primary || !chosenId || !linkedIds.includes(chosenId)) return;
    onProfileChange?.(primary);
    switchTo(primary);
  });
  useEffect(() => {
    if (linkedIds.length === 0) return;
    void storage
      .get(CHOSEN_HOSPITAL_ID)
      .then((id) => followLinked(id))
      .catch(() => {});
  }, [linkedIds]);

  /** What the device remembers comes too late once the user has chosen. */
  return stop;
}
