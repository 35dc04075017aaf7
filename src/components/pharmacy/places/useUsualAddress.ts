import { inTime } from '@/common/inTime';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { useAddressLists } from '@/components/shared/addresses/useAddressLists';
import { useClient } from '@/graphql/client/context';
import { SET_DEFAULT_ADDRESS } from '@/graphql/documents/account/addresses';
import { CommonBugFender } from '@/platform/logging';

/** Makes an address the default one. The cart may go to another all the same. */
export function useUsualAddress() {
  const client = useClient();
  const lists = useAddressLists();

  return async function makeUsual({ id: patientAddressId }: SavedAddress) {
    try {
      const request = client.mutate({ mutation: SET_DEFAULT_ADDRESS, variables: { patientAddressId } });
      const { data } = await inTime(request, 'Making an address the usual one');
      const usual = data.makeAdressAsDefault?.patientAddress;
      const isDefault = (one: SavedAddress) => one.id === usual?.id && usual.defaultAddress;
      lists.show(lists.known().map((one) => ({ ...one, defaultAddress: isDefault(one) })));
    } catch (error) {
      void CommonBugFender('set_default_Address_on_Cart_Page', error);
    }
  };
}
