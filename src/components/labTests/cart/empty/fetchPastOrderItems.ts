import {
  getDiagnosticsByItemIdCityId,
  getDiagnosticsPastOrderRecommendations,
} from '@/graphql/calls/labTests';
import type { VeloraClient } from '@/graphql/client/client';
import { mergePrices } from '../../recommended/model';

/** What the back end recommends after the tests that a mobile number has booked, with the prices of a city. */
export async function fetchPastOrderItems(client: VeloraClient, mobileNumber: string, cityId: number) {
  const answer = await getDiagnosticsPastOrderRecommendations(client, mobileNumber);
  const recommended = answer.data.getDiagnosticItemRecommendationsByPastOrders?.itemsData ?? [];
  const items = recommended.filter((item) => item !== null);
  if (!items.length) return [];

  const ids = items.map(({ itemId }) => Number(itemId));
  const { data } = await getDiagnosticsByItemIdCityId(client, cityId, ids);
  return mergePrices(items, data.findDiagnosticsByItemIDsAndCityID?.diagnostics ?? []);
}
