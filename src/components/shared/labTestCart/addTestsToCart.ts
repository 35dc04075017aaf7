/*
 * Turns prescribed names into cart items in two lookups: the content service matches names to
 * tests, then the back end gives the prices for their ids. Tests without a price or not on sale
 * drop out.
 */
import { getDiagnosticDoctorPrescriptionResults, getDrupalSessionToken } from '@/api/content';
import type { PrescribedLabTest } from '@/api/contentTypes';
import { AppConfig } from '@/config/AppConfig';
import { getDiagnosticsByItemIdCityId } from '@/graphql/calls/labTests';
import type { VeloraClient } from '@/graphql/client/client';
import { cartItemOf, type PricedItem } from '@/helpers/labTests/items';
import { isOnSale } from '@/helpers/labTests/prices';
import { CommonBugFender } from '@/platform/logging';

export type PrescribedTest = { itemname?: string | null };

/** None for a test that is not on sale. */
const cartItemsOf = (found: PrescribedLabTest, item: PricedItem | undefined) =>
  item && isOnSale(item)
    ? [cartItemOf(item, { name: found.diagnostic_item_name, inclusions: found.inclusions })]
    : [];

/** Finds what a doctor has prescribed among the tests on offer, with their prices. */
export async function addTestsToCart(tests: readonly PrescribedTest[], client: VeloraClient) {
  try {
    // Leaves out tests without a name, which could not be searched for.
    const names = tests.flatMap(({ itemname }) => itemname || []);
    const token = (await getDrupalSessionToken()).data;
    // One city for both lookups, so that the prices belong to the tests found.
    const city = AppConfig.Configuration.DIAGNOSTIC_DEFAULT_CITYID;
    const answer = (await getDiagnosticDoctorPrescriptionResults(names.join('|'), city, token)).data;
    const found = answer.success ? (answer.data ?? []).filter(Boolean) : [];
    if (!found.length) return [];
    // Stays in step with `found`: the price of the test at position 1 is sought by `ids[1]`.
    // Filtering only one of the two would mix up prices.
    const ids = found.map((one) => Number(one.diagnostic_item_id));
    const { data } = await getDiagnosticsByItemIdCityId(client, city, ids);
    const priced = data.findDiagnosticsByItemIDsAndCityID?.diagnostics ?? [];
    // Prices are matched by id and not by position, since some may be missing.
    return found.flatMap((one, at) =>
      cartItemsOf(one, priced.find((item) => Number(item?.itemId) === ids[at]) ?? undefined),
    );
  } catch (error) {
    void CommonBugFender('helperFunctions_addTestsToCart', error);
    // Thrown again so that the caller can tell a failure from an empty result, which means that
    // nothing was found or is on sale.
    throw error;
  }
}
