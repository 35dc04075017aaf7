import { useState } from 'react';
import { useClient } from '@/graphql/client/context';
import { useCurrentPatient } from '@/providers/patients';
import { isOfCategory, listIn, widgetIn } from '../cards/model';
import type { TestItems, TestWidget } from '../cards/types';
import { useAnswer, valueOf } from '../details/data/useAnswer';
import { findWidget, priceItems } from './loads';
import type { ListingParams } from './params';

/** What the page has to list. */
export type Listing =
  | { kind: 'loading' }
  /** Nobody could tell. */
  | { kind: 'failed' }
  /** There is nothing of that name, or none of it can be had in the city. */
  | { kind: 'missing' }
  | { kind: 'listed'; widget: TestWidget; items: TestItems; prices: 'loading' | 'known' | 'failed' };

/** The tests and packages that the route names, first without and then with what they cost in a city. */
export function useListing({ data, widgetName, movedFrom }: ListingParams, cityId: number) {
  const client = useClient();
  const mobileNumber = useCurrentPatient()?.mobileNumber ?? '';
  const [attempt, setAttempt] = useState(0);
  const booked = listIn(data);
  const name = widgetName || widgetIn(data)?.diagnosticWidgetTitle || '';
  const question = !booked && name ? `${name} in ${cityId}, ${attempt}` : '';

  const found = useAnswer(question, () =>
    findWidget({ client, mobileNumber, cityId, name, movedFrom, isCategory: isOfCategory(data) }),
  );
  const widget = valueOf(found);
  const items = widget?.diagnosticWidgetData ?? [];
  const priced = useAnswer(widget ? question : '', () => priceItems(client, cityId, items));

  function listing(): Listing {
    if (booked?.length) return { kind: 'listed', widget: {}, items: booked, prices: 'known' };
    if (!question || priced.kind === 'missing') return { kind: 'missing' };
    if (found.kind !== 'found') return found;
    const prices = priced.kind === 'found' ? 'known' : priced.kind;
    return { kind: 'listed', widget: found.value, items: valueOf(priced) ?? items, prices };
  }
  return { listing: listing(), retry: () => setAttempt((count) => count + 1) };
}
