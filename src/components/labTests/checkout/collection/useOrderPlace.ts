import { useClient } from '@/graphql/client/context';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { askAboutAddress } from '@/helpers/labTests/serviceability';
import { useLoad } from '@/helpers/useLoad';
import type { PlaceAddress } from '../../place/usePlaceCheck';

/** Whether samples are still collected where a placed order has its visit. Without an address nobody asks. */
export function useOrderPlace(address: PlaceAddress | undefined) {
  const client = useClient();
  const { latitude, longitude } = address ?? {};
  return useLoad(
    'ReviewOrder_getAddressServiceability',
    async () => {
      const { status, serviceability } = await askAboutAddress(client, address ?? {});
      return Boolean(status && serviceability);
    },
    { key: address ? `${latitude} ${longitude}` : '', onFailure: (error) => handleGraphQlError(error) },
  );
}
