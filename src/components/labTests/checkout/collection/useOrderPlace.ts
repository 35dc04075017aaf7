import { diagnosticServiceability } from '@/graphql/calls/labTests';
import { useClient } from '@/graphql/client/context';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';
import type { PlaceAddress } from '../../place/usePlaceCheck';

/** Whether samples are still collected where a placed order has its visit. Without an address nobody asks. */
export function useOrderPlace(address: PlaceAddress | undefined) {
  const client = useClient();
  const { latitude, longitude } = address ?? {};
  return useLoad(
    'ReviewOrder_getAddressServiceability',
    async () => {
      const { data } = await diagnosticServiceability(client, latitude ?? 0, longitude ?? 0, 'MOBILE');
      const { status, serviceability } = data.getDiagnosticServiceability ?? {};
      return Boolean(status && serviceability);
    },
    { key: address ? `${latitude} ${longitude}` : '', onFailure: (error) => handleGraphQlError(error) },
  );
}
