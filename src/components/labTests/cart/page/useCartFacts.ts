import type { ItemId } from '@/helpers/labTests/types';
import { useReportFacts } from '../../checkout/collection/useReportFacts';
import type { PlaceAddress } from '../../place/usePlaceCheck';
import { useLastKnown } from './useLastKnown';

const issues = { times: 'fetchReportTat_TestDetails', details: 'CartPage_fetchTestReportGenDetails' };

/** What the laboratory says of the items in the cart: how to prepare, and when the reports come. */
export function useCartFacts(itemIds: readonly number[], cityId: number, address?: PlaceAddress) {
  const { isLoading, ...facts } = useReportFacts({
    itemIds,
    cityId,
    address,
    slotDateTimeInUTC: null,
    issues,
  });
  const known = useLastKnown(facts, isLoading);
  const isFor = (id: ItemId) => (one: { itemId?: ItemId | null } | null) =>
    Number(one?.itemId) === Number(id);
  return {
    reportGenItems: known.reportGenItems,
    relatedItems: known.relatedItems,
    reportGenItemOf: (id: ItemId) => known.reportGenItems.find(isFor(id)),
    reportTatOf: (id: ItemId) => known.itemReportTimes.find(isFor(id)) ?? undefined,
  };
}
