/*
 * Asks first for recommendations and then for their prices in the city, and joins the two by id. A
 * failed request rejects the promise, so callers must handle it.
 */
import {
  getDiagnosticsByItemIdCityId,
  getDiagnosticsPastOrderRecommendations,
} from '@/graphql/calls/labTests';
import type { VeloraClient } from '@/graphql/client/client';

/** What the back end recommends after the tests that a mobile number has booked, with the prices of a city. */
export async function fetchPastOrderItems(client: VeloraClient, mobileNumber: string, cityId: number) {
  const answer = await getDiagnosticsPastOrderRecommendations(client, mobileNumber);
  const items = answer.data.getDiagnosticItemRecommendationsByPastOrders?.itemsData ?? [];
  const recommended = items.filter((item) => item !== null);
  // Saves the request for prices when there is nothing to price.
  if (!recommended.length) return [];

  // Stays in step with recommended, so the index below finds an item's own number.
  const ids = recommended.map(({ itemId }) => Number(itemId));
  const { data } = await getDiagnosticsByItemIdCityId(client, cityId, ids);
  const priced = data.findDiagnosticsByItemIDsAndCityID?.diagnostics ?? [];
  return recommended.flatMap((item, index) => {
    const found = priced.find((one) => Number(one?.itemId) === ids[index]);
    // An item that the city does not offer is dropped, as flatMap adds nothing for an empty list.
    if (!found) return [];
    const { diagnosticPricing, packageCalculatedMrp, gender, inclusions } = found;
    return {
      ...item,
      itemTitle: item.itemName,
      diagnosticPricing,
      packageCalculatedMrp,
      gender,
      inclusions,
      inclusionData: inclusions,
    };
  });
}
