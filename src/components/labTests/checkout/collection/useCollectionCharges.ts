import { useEffect, useEffectEvent, useState } from 'react';
import { within } from '@/common/within';
import { diagnosticGetPhleboCharges } from '@/graphql/calls/labTests';
import { useClient } from '@/graphql/client/context';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAnswer, valueOf } from '../../details/data/useAnswer';

const LIMIT = 15_000;
const nothing = { charges: 0, distanceCharges: 0 };

export type ChargeDetails = NonNullable<Parameters<typeof diagnosticGetPhleboCharges>[1]>;

/**
 * What the visit costs, for the cart as it is: asked again at each change, and in the cart's sums as long as the
 * page is there. Nothing to ask means nothing to pay.
 */
export function useCollectionCharges(asked: ChargeDetails | undefined) {
  const client = useClient();
  const { setHcCharges, setModifyHcCharges, setDistanceCharges } = useDiagnosticsCart();
  const [attempt, setAttempt] = useState(0);

  const answer = useAnswer(asked ? `${JSON.stringify(asked)} ${attempt}` : '', async () => {
    const question = diagnosticGetPhleboCharges(client, asked);
    const { data } = await within(LIMIT, question, 'Asking what the visit costs');
    const { charges, distanceCharges } = data.getPhleboCharges ?? nothing;
    return { charges: charges ?? 0, distanceCharges: distanceCharges ?? 0 };
  });
  const found = asked ? valueOf(answer) : nothing;

  const store = useEffectEvent((charges: number, distance: number) => {
    setHcCharges(charges);
    setModifyHcCharges(charges);
    setDistanceCharges(distance);
  });
  const { charges, distanceCharges } = found ?? {};
  useEffect(() => {
    if (charges !== undefined && distanceCharges !== undefined) store(charges, distanceCharges);
  }, [charges, distanceCharges]);
  // Elsewhere the cart tells what the tests cost: the next visit may cost something else.
  useEffect(() => () => store(0, 0), []);

  return {
    state: found ? ('ready' as const) : answer.kind === 'failed' ? ('failed' as const) : ('loading' as const),
    retry: () => setAttempt((count) => count + 1),
  };
}
