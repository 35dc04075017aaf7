import {
  getDiagnosticsByItemIdCityId,
  getDiagnosticsPastOrderRecommendations,
} from '@/graphql/calls/labTests';
import type { VeloraClient } from '@/graphql/client/client';
import type { TestItem } from '../../cards/types';
import { mergePrices } from '../../recommended/model';

/** What the back end recommends after the tests that a mobile number has booked. */
export async function fetchPastOrderItems(client: VeloraClient, mobileNumber: string): Promise<TestItem[]> {
  const { data } = await getDiagnosticsPastOrderRecommendations(client, mobileNumber);
  const items = data.getDiagnosticItemRecommendationsByPastOrders?.itemsData ?? [];
  return items.filter((item) => item !== null);
}

/** The items that can be had in a city, with their prices there. */
export async function withCityPrices(client: VeloraClient, items: readonly TestItem[], cityId: number) {
  const ids = items.map(({ itemId }) => Number(itemId));
  const { data } = await getDiagnosticsByItemIdCityId(client, cityId, ids);
  return mergePrices(items, data.findDiagnosticsByItemIDsAndCityID?.diagnostics ?? []);
}
