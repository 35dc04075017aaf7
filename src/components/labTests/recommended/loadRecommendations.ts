/*
 * Builds the list of recommended items for a city: cached ones first, otherwise the user's own and
 * the editors' together, priced there and then cached. A failure to get the user's own ends as an
 * empty list, so the editors' picks still go through. A failure to get the prices is not caught
 * here and reaches the caller.
 */
import { inTime, PART_LIMIT } from '@/common/inTime';
import {
  getDiagnosticsByItemIdCityId,
  getDiagnosticsPastOrderRecommendations,
  getDiagnosticWidgetPricing,
} from '@/graphql/calls/labTests';
import type { VeloraClient } from '@/graphql/client/client';
import { CommonBugFender } from '@/platform/logging';
import { inclusionIdsOf } from '../cards/model';
import type { TestItem } from '../cards/types';
import { keepCached, readCachedOfCity } from '../home/cache';
import { mergePrices } from './model';

/**
 * Ids become numbers here as they do in mergePrices, so that '201' and 201 name the same item on
 * both sides.
 */
const idsOf = (items: readonly TestItem[]) => items.map(({ itemId }) => Number(itemId));

/** What the back end recommends to who has ordered before. */
export async function afterPastOrders(
  client: VeloraClient,
  mobileNumber: string,
  issue = 'fetchPastOrderRecommendations_Tests',
): Promise<TestItem[]> {
  // The await has to stay inside the try: a promise returned without it would reject past the
  // catch.
  try {
    const asked = getDiagnosticsPastOrderRecommendations(client, mobileNumber);
    const { data } = await inTime(asked, 'Asking for recommendations', PART_LIMIT);
    const items = data.getDiagnosticItemRecommendationsByPastOrders?.itemsData ?? [];
    // The answer can hold null entries, which the code after this would trip over when it reads
    // itemId.
    return items.filter((item) => item !== null);
  } catch (error) {
    void CommonBugFender(issue, error);
    return [];
  }
}

type Wanted = { cityId: string; mobileNumber: string; editorsPicks: readonly TestItem[] };

/** What goes with the user's past orders, then what the editors propose to everybody. */
export async function loadRecommendations(client: VeloraClient, wanted: Wanted): Promise<TestItem[]> {
  const { cityId, editorsPicks } = wanted;
  const kept = await readCachedOfCity<TestItem[]>('pastRecommendation', cityId);
  if (kept) return kept;

  const own = await afterPastOrders(client, wanted.mobileNumber);
  // The user's own come first because mergePrices keeps the first of two items with the same id.
  // With own 5, 7 and picks 7, 8 the result runs 5, 7, 8.
  const items = [...own, ...editorsPicks];
  if (!items.length) return [];
  const asked = own.length
    ? getDiagnosticsByItemIdCityId(client, Number(cityId), idsOf(items)).then(
        ({ data }) => data.findDiagnosticsByItemIDsAndCityID?.diagnostics,
      )
    : getDiagnosticWidgetPricing(client, cityId, idsOf(items)).then(
        ({ data }) => data.findDiagnosticsWidgetsPricing?.diagnostics,
      );
  const prices = (await asked) ?? [];
  // Leaves before keepCached, so an answer without prices is not remembered and the next load asks
  // again.
  if (!prices.length) return [];
  // Their cards count the tests, not what these measure. Not every answer names them.
  const priced = mergePrices(items, prices).map((item) => ({
    ...item,
    inclusionData: item.inclusions ?? inclusionIdsOf(item),
  }));
  keepCached('pastRecommendation', { cityId: Number(cityId), data: priced });
  return priced;
}
