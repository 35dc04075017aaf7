import { useState } from 'react';
import { diagnosticServiceability } from '@/graphql/calls/labTests';
import { useClient } from '@/graphql/client/context';
import { useAnswer } from '../../details/data/useAnswer';
import type { PlaceAddress } from '../../place/usePlaceCheck';
import { told } from './told';

/** Whether samples are still collected where a placed order has its visit. Without an address nobody asks. */
export function useOrderPlace(address: PlaceAddress | undefined) {
  const client = useClient();
  const [attempt, setAttempt] = useState(0);
  const { latitude, longitude } = address ?? {};
  const answer = useAnswer(address ? `${latitude} ${longitude} ${attempt}` : '', () =>
    told('ReviewOrder_getAddressServiceability', async () => {
      const { data } = await diagnosticServiceability(client, latitude ?? 0, longitude ?? 0, 'MOBILE');
      const { status, serviceability } = data.getDiagnosticServiceability ?? {};
      return (status && serviceability) || undefined;
    }),
  );
  return { state: answer.kind, retry: () => setAttempt((count) => count + 1) };
}
