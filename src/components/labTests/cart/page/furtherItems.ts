import type { Maybe } from '@/common/maybe';
import { getDiagnosticsByItemIdCityId } from '@/graphql/calls/labTests';
import type { VeloraClient } from '@/graphql/client/client';
import { getCount, getMandatoryParameterResults } from '@/helpers/labTests/inclusions';
import { diagnosticsDisplayPrice } from '@/helpers/labTests/prices';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import { spacedRupees } from '@/helpers/money';
import { countOf } from '@/helpers/text';
import { idOf, titleOf } from '../../cards/model';
import type { TestInclusion, TestItem } from '../../cards/types';
import { mergePrices } from '../../recommended/model';

/** With as many recommendations nothing else is offered. */
const ENOUGH = 3;

type FurtherItems = { recommended: readonly TestItem[]; related: readonly TestItem[] };

export const areEnough = ({ recommended }: FurtherItems) => recommended.length >= ENOUGH;

/** Items with what they cost at a place; what is not sold there is left out. */
export async function withPrices(
  client: VeloraClient,
  items: readonly TestItem[],
  place: { cityId: number; pincode: number },
) {
  if (!items.length) return [];
  const ids = items.map((item) => Number(idOf(item)));
  const { data } = await getDiagnosticsByItemIdCityId(client, place.cityId, ids, place.pincode);
  return mergePrices(items, data.findDiagnosticsByItemIDsAndCityID?.diagnostics ?? []);
}

/** Leaves out items that are in the cart already, by themselves or in a package. */
export function notInCart(items: readonly TestItem[], selected: readonly DiagnosticsCartItem[]) {
  const held = new Set(
    selected.flatMap(({ id, inclusions }) => [Number(id), ...(inclusions ?? []).map(Number)]),
  );
  return items.filter((item) => !held.has(Number(idOf(item))));
}

/** What goes with the cart. A package makes single tests that are like it pointless. */
export function itemsToOffer(further: FurtherItems, hasPackage: boolean): TestItem[] {
  if (areEnough(further)) return [...further.recommended];
  const all = hasPackage ? further.related : [...further.recommended, ...further.related];
  return [...new Map(all.toReversed().map((item) => [Number(idOf(item)), item])).values()].toReversed();
}

type Observations = TestInclusion['allObservations'];
const mandatoryIn = (observations: Observations) =>
  getMandatoryParameterResults(typeof observations === 'string' ? [] : observations);

/** How many values an item always measures. A test that does not list them counts as one. */
function parameterCount({ inclusionData, diagnosticInclusions, allObservations }: TestItem) {
  const tests = (inclusionData ?? diagnosticInclusions ?? []).flatMap((one) =>
    typeof one === 'object' && one ? one : [],
  );
  if (!tests.length) return allObservations?.length ? mandatoryIn(allObservations).length : 1;
  const listsOf = (one: TestInclusion): Maybe<Observations> => one.incObservationData ?? one.allObservations;
  return (
    getCount(tests.map((one) => mandatoryIn(listsOf(one)))) +
    tests.filter((one) => listsOf(one)?.length === 0).length
  );
}

/** What the sheet says that asks for whom an item is. */
export function headingFor(item: TestItem, cartItem: DiagnosticsCartItem, isMember: boolean) {
  const count = parameterCount(item);
  return {
    title: titleOf(item),
    rightTitle: spacedRupees(diagnosticsDisplayPrice(cartItem, isMember).priceToShow),
    subTitle: count > 0 ? `${countOf(count, 'parameter')} included` : '',
    gender: cartItem.gender,
  };
}
