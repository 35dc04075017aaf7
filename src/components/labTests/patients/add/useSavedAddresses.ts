import { useEffect, useEffectEvent, useState } from 'react';
import { within } from '@/common/within';
import { askForAddresses } from '@/components/shared/addresses/savedAddresses';
import { useAddressLists } from '@/components/shared/addresses/useAddressLists';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useClient } from '@/graphql/client/context';
import { formatAddressToLocation } from '@/helpers/address';
import { getDefaultAddress } from '@/helpers/labTests/addresses';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';

const LIMIT = 15_000;

/** Reads the addresses when the cart has none, and takes the usual one for a place that is not known yet. */
export function useSavedAddresses() {
  const client = useClient();
  const patientId = useCurrentPatient()?.id;
  const { addresses } = useDiagnosticsCart();
  const { diagnosticLocation, setDiagnosticLocation, setLocationDetails } = useAppCommonData();
  const { setLoading } = useUIElements();
  const lists = useAddressLists();
  const [isUnknown, setIsUnknown] = useState(false);

  const loads = useNewestWins();

  const load = useEffectEvent((id: string) => {
    if (addresses.length) return;
    setLoading(true);
    const ask = () =>
      within(LIMIT, askForAddresses(client, id), 'Reading the addresses').finally(() => setLoading(false));
    loads.run(ask, {
      onAnswer(list) {
        setIsUnknown(false);
        lists.show(list);
        const usual = getDefaultAddress(list);
        if (!usual || diagnosticLocation) return;
        const location = formatAddressToLocation(usual);
        setDiagnosticLocation(location);
        setLocationDetails(location);
      },
      onFailure(error) {
        void CommonBugFender('AddPatients_fetchAddress', error);
        setIsUnknown(true);
      },
    });
  });
  useEffect(() => {
    if (patientId) load(patientId);
  }, [patientId]);

  return { addresses, isUnknown };
}
