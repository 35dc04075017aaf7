/*
 * Loads report times and preparation details for the cart's items and offers lookups by item id.
 * Times and details are awaited separately, so one can be renewed while the other still loads.
 */
import type { ItemId } from '@/helpers/labTests/types';
import { useReportFacts } from '../../checkout/collection/useReportFacts';
import type { PlaceAddress } from '../../place/usePlaceCheck';
import { useLastKnown } from './useLastKnown';

const issues = { times: 'fetchReportTat_TestDetails', details: 'CartPage_fetchTestReportGenDetails' };

type Asked = { itemIds: readonly number[]; cityId: ItemId; address?: PlaceAddress; occasion: string };

/** What the laboratory says of the items in the cart: how to prepare, and when the reports come. */
export function useCartFacts({ cityId, ...asked }: Asked) {
  // A city id that is missing or not a number becomes 0 here, while contentCityId gets it
  // unchanged.
  const facts = useReportFacts({
    ...asked,
    cityId: Number(cityId) || 0,
    contentCityId: cityId,
    slotDateTimeInUTC: null,
    issues,
  });
  const times = useLastKnown(facts.itemReportTimes, facts.areTimesAwaited);
  const { reportGenItems, relatedItems } = facts;
  const details = useLastKnown({ reportGenItems, relatedItems }, facts.areDetailsAwaited);
  // Compares as numbers, so "12" matches 12; an empty entry gives NaN and matches nothing.
  const isFor = (id: ItemId) => (one: { itemId?: ItemId | null } | null) =>
    Number(one?.itemId) === Number(id);
  return {
    ...details,
    reportGenItemOf: (id: ItemId) => details.reportGenItems.find(isFor(id)),
    reportTatOf: (id: ItemId) => times.find(isFor(id)) ?? undefined,
  };
}
