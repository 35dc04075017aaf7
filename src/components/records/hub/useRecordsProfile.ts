import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StorageKeys } from '@/common/storageKeys';
import { updatePatientAppVersion } from '@/graphql/calls/account';
import { useClient } from '@/graphql/client/context';
import { ALL_PROFILES } from '@/helpers/records/phrNotificationCount';
import { storage } from '@/platform/storage';
import { useAppCommonData } from '@/providers/AppCommonData';
import type { Patient } from '@/providers/appCommonValues';
import { useAllCurrentPatients } from '@/providers/patients';
import { useFamilyAnew } from '../useFamilyAnew';
import { useNewCounts } from '../useNewCounts';

/** The device keeps the hospital ID of the chosen profile beside its id. */
const CHOSEN_HOSPITAL_ID = 'selectPHRUserUHId';

/** Whose records the user looks at, in the whole application: one profile's or the family's. */
export function useRecordsProfile(isFromLink: boolean) {
  const client = useClient();
  const { isUHID: linkedIds } = useAppCommonData();
  const { phrCurrentPatient: profile, ...patients } = useAllCurrentPatients();
  const newCounts = useNewCounts();
  // A link leads to the records of the family until the user chooses.
  const [hasChosen, setHasChosen] = useState(false);

  const keep = (chosen?: Patient) =>
    void Promise.allSettled([
      storage.set(StorageKeys.selectPHRUserId, chosen?.id ?? ALL_PROFILES),
      storage.set(CHOSEN_HOSPITAL_ID, chosen?.uhid ?? ALL_PROFILES),
    ]);

  /** Shows the records of a profile; without one, those of the whole family. */
  function show(chosen?: Patient) {
    // The counts on the page are still those of the profile before.
    newCounts.clear();
    if (chosen) newCounts.load(chosen.id);
    patients.setCurrentPHRPatientId(chosen?.id ?? null);
    keep(chosen);
  }

  /** Other pages may have turned to somebody else: here the user's last choice holds, or else theirs. */
  const recall = useEffectEvent(async () => {
    const chosenId = await storage.get(StorageKeys.selectPHRUserId);
    if (chosenId) patients.setCurrentPHRPatientId(chosenId);
    else if (profile) keep(profile);
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) void recall();
  }, [isFocused]);
  useFamilyAnew(isFocused && !profile);

  /** The records of a profile that was joined to the primary one are found there. */
  const followLinked = useEffectEvent(() => {
    const primary = patients.profileAllPatients.find(({ isUhidPrimary }) => isUhidPrimary);
    if (primary && primary.id !== profile?.id) show(primary);
  });
  const isLinked = Boolean(profile?.uhid && linkedIds.includes(profile.uhid));
  useEffect(() => {
    if (isLinked) followLinked();
  }, [isLinked]);

  const id = profile?.id;
  useEffect(() => {
    if (id) void updatePatientAppVersion(client, { id });
  }, [client, id]);

  return {
    profile,
    family: patients.allCurrentPatients,
    /** The patient of the whole application, who stays, whosever records are shown. */
    user: patients.currentPatient ?? patients.allCurrentPatients[0],
    unlinked: patients.profileAllPatients,
    isAll: !profile || (isFromLink && !hasChosen),
    choose(chosen?: Patient) {
      setHasChosen(true);
      show(chosen);
    },
    clearCounts: newCounts.clear,
  };
}

export type RecordsProfile = ReturnType<typeof useRecordsProfile>;
