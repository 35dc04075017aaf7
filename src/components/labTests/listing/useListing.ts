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
  /** Nothing of that name is known, or no price of it in the city. */
  | { kind: 'missing' }
  | { kind: 'listed'; widget: TestWidget; items: TestItems; arePriced: boolean };

/** The tests and packages that the route names, first without and then with what they cost in a city. */
export function useListing({ data, widgetName, movedFrom }: ListingParams, cityId: number): Listing {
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

  if (booked?.length) return { kind: 'listed', widget: {}, items: booked, arePriced: true };
  if (question && found.state === 'loading') return { kind: 'loading' };
  if (!widget || (priced.state !== 'loading' && !priced.answer)) return { kind: 'missing' };
  return { kind: 'listed', widget, items: priced.answer ?? items, arePriced: Boolean(priced.answer) };
}
