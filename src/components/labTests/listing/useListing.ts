import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';
import { useCurrentPatient } from '@/providers/patients';
import { isOfCategory, listIn, widgetIn } from '../cards/model';
import type { TestItems, TestWidget } from '../cards/types';
import { findWidget, priceItems } from './loads';
import type { ListingParams } from './params';

/** What the page has to list. */
export type Listing =
  | { kind: 'loading' }
  /** The list could not be loaded. */
  | { kind: 'failed' }
  /** There is nothing of that name, or none of it can be had in the city. */
  | { kind: 'missing' }
  | { kind: 'listed'; widget: TestWidget; items: TestItems; prices: 'loading' | 'known' | 'failed' };

/** The tests and packages that the route names, first without and then with what they cost in a city. */
export function useListing({ data, widgetName, movedFrom }: ListingParams, cityId: number) {
  const client = useClient();
  const mobileNumber = useCurrentPatient()?.mobileNumber ?? '';
  const booked = listIn(data);
  const name = widgetName || widgetIn(data)?.diagnosticWidgetTitle || '';
  const question = !booked && name ? `${name} in ${cityId}` : '';

  const found = useLoad(
    'TestListing_findWidget',
    () => findWidget({ client, mobileNumber, cityId, name, movedFrom, isCategory: isOfCategory(data) }),
    { key: question },
  );
  const widget = found.answer;
  const items = widget?.diagnosticWidgetData ?? [];
  const priced = useLoad('errorInFetchPricing api__Tests', () => priceItems(client, cityId, items), {
    key: widget ? question : '',
  });

  function listing(): Listing {
    if (booked?.length) return { kind: 'listed', widget: {}, items: booked, prices: 'known' };
    if (!question) return { kind: 'missing' };
    if (found.state !== 'loaded') return { kind: found.state };
    if (!widget || (priced.state === 'loaded' && !priced.answer)) return { kind: 'missing' };
    const prices = priced.state === 'loaded' ? 'known' : priced.state;
    return { kind: 'listed', widget, items: priced.answer ?? items, prices };
  }
  return { listing: listing(), retry: widget ? priced.retry : found.retry };
}
