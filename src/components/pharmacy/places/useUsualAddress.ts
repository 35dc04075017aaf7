import { inTime } from '@/common/inTime';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { useAddressLists } from '@/components/shared/addresses/useAddressLists';
import { setPatientDefaultAddress } from '@/graphql/calls/account';
import { useClient } from '@/graphql/client/context';
import { CommonBugFender } from '@/platform/logging';

/** Makes an address the default one. The cart may go to another all the same. `report` names a failure. */
export function useUsualAddress(report = 'set_default_Address_on_Cart_Page') {
  const client = useClient();
  const lists = useAddressLists();

  return async function makeUsual({ id }: SavedAddress) {
    try {
      const request = setPatientDefaultAddress(client, id);
      const { data } = await inTime(request, 'Making an address the usual one');
      lists.show(lists.withUsual(data.makeAdressAsDefault?.patientAddress));
    } catch (error) {
      void CommonBugFender(report, error);
    }
  };
}
