/*
 * Turns the names on a doctor's prescription into cart items. The names go to the content service
 * first, which gives the matching tests; their ids then go to the GraphQL catalogue, which gives
 * prices, gender and observations. Both requests use the default city of the configuration. The
 * result follows the order of the tests found, and is empty when there are none.
 */
import { getDiagnosticDoctorPrescriptionResults, getDrupalSessionToken } from '@/api/content';
import type { PrescribedLabTest } from '@/api/contentTypes';
import type { DiagnosticsCartItem } from '@/providers/diagnosticsCartValues';
import { AppConfig } from '@/config/AppConfig';
import { getDiagnosticsByItemIdCityId } from '@/graphql/calls/labTests';
import type { VeloraClient } from '@/graphql/client/client';
import type { GET_DIAGNOSTICS_BY_ITEMIDS_AND_CITYID } from '@/graphql/documents/labTests/catalogue';
import type { ResultOf } from '@/graphql/graphql';
import { calculateObservationCount, getParameterCountForAddCart } from '@/helpers/labTests/inclusions';
import { cartPricesOf } from '@/helpers/labTests/prices';
import { CommonBugFender } from '@/platform/logging';

export type PrescribedTest = { itemname?: string | null };

type Answer = ResultOf<typeof GET_DIAGNOSTICS_BY_ITEMIDS_AND_CITYID>;
type PricedItem = NonNullable<
  NonNullable<NonNullable<Answer['findDiagnosticsByItemIDsAndCityID']>['diagnostics']>[number]
>;

/**
 * Any other code, or none, becomes ALL where the item is built.
 */
const genders: Record<string, string | undefined> = { M: 'MALE', F: 'FEMALE' };

function cartItemOf(found: PrescribedLabTest, item: PricedItem | undefined): DiagnosticsCartItem {
  // A test without a list of inclusions includes just itself, so the list then holds its own id.
  const inclusions = found.inclusions ?? [Number(found.diagnostic_item_id)];
  // Observations are counted where the catalogue lists some; otherwise the count comes from the
  // item as a whole. Should that give 0, the number of inclusions stands in below.
  const parameters = item?.allObservations?.length
    ? calculateObservationCount(item.allObservations)
    : getParameterCountForAddCart(item);
  return {
    id: String(found.diagnostic_item_id),
    name: found.diagnostic_item_name,
    gender: genders[item?.gender ?? ''] ?? 'ALL',
    ...cartPricesOf(item?.diagnosticPricing, item?.packageCalculatedMrp),
    mou: 1,
    thumbnail: '',
    collectionMethod: 'HC',
    inclusions,
    parameterCount: parameters || inclusions.length,
    isSelected: AppConfig.Configuration.DEFAULT_ITEM_SELECTION_FLAG,
  };
}

/** Finds what a doctor has prescribed among the tests on offer, with their prices. */
export async function addTestsToCart(tests: readonly PrescribedTest[], client: VeloraClient) {
  try {
    // An empty array flattens to nothing, so tests without a name drop out. CBC, null and TSH are
    // searched for as "CBC|TSH".
    const names = tests.flatMap(({ itemname }) => itemname || []);
    const token = (await getDrupalSessionToken()).data;
    const city = AppConfig.Configuration.DIAGNOSTIC_DEFAULT_CITYID;
    const answer = (await getDiagnosticDoctorPrescriptionResults(names.join('|'), city, token)).data;
    const found = answer.success ? (answer.data ?? []).filter(Boolean) : [];
    // Without a match there is nothing to price, so the second request is spared.
    if (!found.length) return [];
    const ids = found.map((one) => Number(one.diagnostic_item_id));
    const { data } = await getDiagnosticsByItemIdCityId(client, city, ids);
    const priced = data.findDiagnosticsByItemIDsAndCityID?.diagnostics ?? [];
    // `ids` runs parallel to `found`, so the same position gives the id to look for. A test the
    // catalogue does not return stays in the list, built without its catalogue details.
    return found.map((one, at) =>
      cartItemOf(one, priced.find((item) => Number(item?.itemId) === ids[at]) ?? undefined),
    );
  } catch (error) {
    void CommonBugFender('helperFunctions_addTestsToCart', error);
    // Passed on after logging, so that the caller can tell a failure from a prescription without
    // matches.
    throw error;
  }
}
