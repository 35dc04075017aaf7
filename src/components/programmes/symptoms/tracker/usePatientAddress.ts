import { useEffect, useEffectEvent, useState } from 'react';
import { within } from '@/common/within';
import { askForAddresses, type SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { useAddressLists } from '@/components/shared/addresses/useAddressLists';
import { useClient } from '@/graphql/client/context';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import type { Patient } from '@/providers/appCommonValues';
import { collectionAddress } from './model';

const LIMIT = 15_000;

/** Where samples of the patient are collected; undefined until it is known, and where it is not. */
export function usePatientAddress(patient?: Patient) {
  const client = useClient();
  const lists = useAddressLists();
  const loads = useNewestWins();
  const [found, setFound] = useState<{ patientId: string; address?: SavedAddress }>();

  const load = useEffectEvent((patientId: string) =>
    loads.run(() => within(LIMIT, askForAddresses(client, patientId), 'Reading the addresses'), {
      onAnswer(addresses) {
        if (addresses.length) lists.show(addresses);
        setFound({ patientId, address: collectionAddress(addresses) });
      },
      onFailure(error) {
        postCTConsultAPIError(patient, 'symptom_tracker', 'getPatientAddressList', error);
        void CommonBugFender('AddressBook__getAddressList', error);
      },
    }),
  );
  const patientId = patient?.id;
  useEffect(() => {
    if (patientId) load(patientId);
  }, [patientId]);

  return found?.patientId === patientId ? found?.address : undefined;
}
