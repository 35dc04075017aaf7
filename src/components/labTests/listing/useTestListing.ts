import { useEffect, useEffectEvent } from 'react';
import { reportPriced } from './events';
import { isRecommended } from './names';
import type { ListingParams } from './params';
import { useListChoice } from './useListChoice';
import { useListing } from './useListing';
import { useOpening } from './useOpening';
import { useTrail } from './useTrail';

/** What the page lists in a city, how the user narrows it, and the way to it. */
export function useTestListing(params: ListingParams, cityId: number) {
  useOpening(params, cityId);
  const listing = useListing(params, cityId);

  // Recommendations are no category that somebody views.
  const isTold =
    listing.kind === 'listed' && listing.arePriced && !isRecommended(listing.widget.diagnosticWidgetTitle);
  const priced = isTold ? listing : undefined;
  const report = useEffectEvent(() => {
    if (priced) void reportPriced(params, priced.widget.diagnosticWidgetData);
  });
  useEffect(() => report(), [priced?.items]);

  return { listing, trail: useTrail(params, cityId), choice: useListChoice(listing, params) };
}
