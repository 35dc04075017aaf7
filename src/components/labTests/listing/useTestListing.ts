import { useEffect, useEffectEvent } from 'react';
import { reportPriced } from './events';
import type { ListingParams } from './params';
import { useListChoice } from './useListChoice';
import { useListing } from './useListing';
import { useOpening } from './useOpening';
import { useTrail } from './useTrail';

/** What the page lists in a city, how the user narrows it, and the way to it. */
export function useTestListing(params: ListingParams, cityId: number) {
  useOpening(params, cityId);
  const listing = useListing(params, cityId);

  const priced = listing.kind === 'listed' && listing.arePriced ? listing : undefined;
  const report = useEffectEvent(() => {
    if (priced) void reportPriced(params, priced.widget.diagnosticWidgetData);
  });
  useEffect(() => report(), [priced?.items]);

  return { listing, trail: useTrail(params, cityId), choice: useListChoice(listing, params) };
}
