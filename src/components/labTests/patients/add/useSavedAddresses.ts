/*
 * Loads the saved addresses of the current patient, hands them to the address lists and, if no
 * place is set, derives one from the default address. The caller gets the addresses of the cart,
 * not the answer of the request itself.
 */
import { askForAddresses } from '@/components/shared/addresses/savedAddresses';
import { useAddressLists } from '@/components/shared/addresses/useAddressLists';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useClient } from '@/graphql/client/context';
import { formatAddressToLocation } from '@/helpers/address';
import { getDefaultAddress } from '@/helpers/labTests/addresses';
import { useLoad } from '@/helpers/useLoad';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';

/** Reads the addresses when the cart has none, and takes the usual one for a place that is not known yet. */
export function useSavedAddresses() {
  const client = useClient();
  const patientId = useCurrentPatient()?.id;
  const { addresses } = useDiagnosticsCart();
  const { diagnosticLocation, setDiagnosticLocation, setLocationDetails } = useAppCommonData();
  const { setLoading } = useUIElements();
  const lists = useAddressLists();

  const ask = (id: string) => {
    // The spinner is taken away in finally, so a failed request does not leave it standing.
    setLoading(true);
    return askForAddresses(client, id).finally(() => setLoading(false));
  };
  // The key is empty while the patient is unknown or once the cart has addresses. Otherwise it is
  // the patient's id, so another patient gives another key.
  const { state } = useLoad('AddPatients_fetchAddress', () => ask(patientId ?? ''), {
    key: addresses.length ? '' : (patientId ?? ''),
    onAnswer(list) {
      lists.show(list);
      const usual = getDefaultAddress(list);
      // A place that is already set wins over the default address.
      if (!usual || diagnosticLocation) return;
      const location = formatAddressToLocation(usual);
      setDiagnosticLocation(location);
      setLocationDetails(location);
    },
  });

  // Lets the caller tell a list that could not be read from one that is really empty.
  return { addresses, isUnknown: state === 'failed' };
}
