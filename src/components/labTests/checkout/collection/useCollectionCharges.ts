import { useEffect, useEffectEvent, useState } from 'react';
import { diagnosticGetPhleboCharges } from '@/graphql/calls/labTests';
import { useClient } from '@/graphql/client/context';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';

const nothing = { charges: 0, distanceCharges: 0 };

export type ChargeDetails = NonNullable<Parameters<typeof diagnosticGetPhleboCharges>[1]>;

/**
 * What the visit costs, for the cart as it is: asked again at each change, with or without a membership, and once a
 * coupon is gone. It is in the cart's sums as long as the page is there. Nothing to ask means nothing to pay.
 */
export function useCollectionCharges(asked: ChargeDetails | undefined) {
  const client = useClient();
  const { coupon, isOrvanaAddedToCart, setHcCharges, setModifyHcCharges, setDistanceCharges } =
    useDiagnosticsCart();
  const hasCoupon = coupon !== undefined;
  const [hadCoupon, setHadCoupon] = useState(hasCoupon);
  const [removals, setRemovals] = useState(0);
  if (hadCoupon !== hasCoupon) {
    setHadCoupon(hasCoupon);
    if (hadCoupon) setRemovals(removals + 1);
  }

  const { state, answer, retry } = useLoad(
    'ReviewOrder_getPhleboCharges',
    async () => {
      const { data } = await diagnosticGetPhleboCharges(client, asked);
      const { charges, distanceCharges } = data.getPhleboCharges ?? nothing;
      return { charges: charges ?? 0, distanceCharges: distanceCharges ?? 0 };
    },
    {
      key: asked ? JSON.stringify([asked, isOrvanaAddedToCart, removals]) : '',
      onFailure: (error) => handleGraphQlError(error),
    },
  );
  const found = asked ? answer : nothing;

  const store = useEffectEvent((charges: number, distance: number) => {
    setHcCharges(charges);
    setModifyHcCharges(charges);
    setDistanceCharges(distance);
  });
  const { charges, distanceCharges } = found ?? {};
  useEffect(() => {
    if (charges !== undefined && distanceCharges !== undefined) store(charges, distanceCharges);
  }, [charges, distanceCharges]);
  // Leaving the page clears the charges, as the next visit may cost something else.
  useEffect(() => () => store(0, 0), []);

  return { state: found ? 'loaded' : state, retry };
}
