/*
 * Saves an address as the patient's default, then brings the address lists and the lab-test
 * location in line with the answer. Nothing changes locally before the back end has replied, and
 * requests run through one `useNewestWins`, shared by all calls of the returned function.
 */
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { useAddressLists } from '@/components/shared/addresses/useAddressLists';
import { setPatientDefaultAddress } from '@/graphql/calls/account';
import { useClient } from '@/graphql/client/context';
import { formatAddressToLocation } from '@/helpers/address';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';

/**
 * Makes an address the patient's usual one. Moves the mark alone: an answer that comes late must not send the
 * collector to an older choice.
 */
export function useUsualAddress(issue = 'setDefaultAddress_TestsCart', onFailure?: () => void) {
  const client = useClient();
  const lists = useAddressLists();
  const { setDiagnosticLocation } = useAppCommonData();
  const defaults = useNewestWins();

  return ({ id }: SavedAddress) =>
    defaults.run(() => setPatientDefaultAddress(client, id), {
      onAnswer({ data }) {
        const usual = data.makeAdressAsDefault?.patientAddress;
        // An empty result is not shown, as it would replace the lists with nothing.
        const marked = lists.withUsual(usual);
        if (marked.length) lists.show(marked);
        // The location moves only if the answered address is found in the marked list.
        const place = marked.find((one) => one.id === usual?.id);
        if (place) setDiagnosticLocation(formatAddressToLocation(place));
      },
      onFailure(error) {
        void CommonBugFender(issue, error);
        onFailure?.();
      },
    });
}
