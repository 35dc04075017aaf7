/*
 * Works out whether an earlier order can be booked again and with what, without touching the cart
 * or the screen. `prepareReorder` first has the order checked, then finds the place, then asks for
 * prices there, and stops as soon as no test is left. The caller gets one of three outcomes and
 * acts on its `kind`. A failed check throws, whereas failures over the address or the prices are
 * logged and lead to a poorer outcome.
 */
import { inTime } from '@/common/inTime';
import type { ShownOrder } from '@/components/shared/orders/labTests/card/model';
import { shownItems, type ListedOrder } from '@/components/shared/orders/labTests/order';
import { failures } from '@/config/strings/failures';
import { ACTIVE_ITEMS_STATUS } from '@/config/tables/labTestWords';
import { validateReorderFlow } from '@/graphql/calls/labTestOrders';
import { getDiagnosticsByItemIdCityId } from '@/graphql/calls/labTests';
import type { VeloraClient } from '@/graphql/client/client';
import { cartItemOf } from '@/helpers/labTests/items';
import { isOnSale } from '@/helpers/labTests/prices';
import { askAboutAddress } from '@/helpers/labTests/serviceability';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import { CommonBugFender } from '@/platform/logging';

export const NOT_AVAILABLE =
  'Item(s) in your previous order are not available. Please search for alternate tests” and redirect user to search.';

type Line = NonNullable<NonNullable<ListedOrder['diagnosticOrderLineItems']>[number]>;
type Place = { cityId: string; stateId: string; city: string; state: string };

/** What becomes of an order that is to be booked again. */
export type Reorder =
  | { kind: 'refused'; message: string }
  /** The patient has to look for other tests. */
  | { kind: 'unavailable'; message: string }
  | {
      /**
       * There is at least one cart item in this outcome. The address may still be unusable; the
       * booking then goes on without one.
       */
      kind: 'ready';
      cartItems: DiagnosticsCartItem[];
      place: Place;
      isAddressUsable: boolean;
      /** Tells that only some of the tests are left. */
      message?: string;
    };

/** Where the samples were taken. The order itself names the city in case nobody else can. */
async function placeOf(client: VeloraClient, order: ShownOrder): Promise<Place> {
  const asked = askAboutAddress(client, order.patientAddressObj ?? {});
  // The logging handler yields undefined, so a failure here leaves `served` empty and the
  // fallbacks below take over.
  const served = await inTime(asked, 'Asking whether the address is served').then(
    ({ serviceability }) => serviceability,
    (error: unknown) => void CommonBugFender('YourOrdersTest_checkServiceability', error),
  );
  // `||` skips 0 as well as null: a `cityID` of 0 and an order with city 9 give '9', and with
  // neither the result is '0'.
  return {
    cityId: String(served?.cityID || order.cityId || 0),
    stateId: String(served?.stateID ?? 0),
    city: served?.city ?? '',
    state: served?.state ?? '',
  };
}

/** The tests of an order at the prices of today; without those that the city does not offer. */
async function priced(client: VeloraClient, lines: readonly Line[], cityId: number) {
  const ids = lines.map(({ itemId }) => Number(itemId));
  const asked = getDiagnosticsByItemIdCityId(client, cityId, ids);
  const { data } = await inTime(asked, 'Asking for prices');
  const records = data.findDiagnosticsByItemIDsAndCityID?.diagnostics ?? [];
  // Going through the lines rather than the records keeps the order of the tests; a line without a
  // record, or with one that is not on sale, drops out.
  return lines.flatMap(({ itemId, itemName, itemObj, diagnostics }) => {
    // Both sides are made numbers, so that '101' and 101 match.
    const record = records.find((one) => Number(one?.itemId) === Number(itemId));
    if (!record || !isOnSale(record)) return [];
    return cartItemOf(
      { ...record, packageCalculatedMrp: record.packageCalculatedMrp || itemObj?.packageCalculatedMrp },
      {
        name: itemName,
        inclusions: itemObj?.inclusions ?? record.inclusions,
        thumbnail: record.imageUrl,
        collectionMethod: diagnostics?.collectionType ?? undefined,
        // An order knows which tests are in it, not what they measure.
        parameterCount: 0,
      },
    );
  });
}

export async function prepareReorder(client: VeloraClient, order: ShownOrder): Promise<Reorder> {
  const { id, patientId, patientAddressId } = order;
  const asked = validateReorderFlow(client, patientId ?? '', patientAddressId ?? '', id ?? '');
  const { data } = await inTime(asked, 'Checking the order');
  const check = data.validateReorderFlow;
  // An empty answer must not pass for one without objections.
  if (!check) throw new Error('Nobody tells whether the order can be booked again');
  const { patientInactiveDisplayMessage, itemsInactiveDisplayMessage } = check;
  // Either sign is enough to refuse. Only an explicit false counts, so a missing `isPatientActive`
  // lets the order through.
  if (patientInactiveDisplayMessage || check.isPatientActive === false)
    return { kind: 'refused', message: patientInactiveDisplayMessage || failures.genericError };

  const inactive = new Set(check.inactiveItemIds ?? []);
  // A missing status counts as active. Where all are inactive, the lines are dropped even if
  // `inactiveItemIds` is empty.
  const isAnyActive = check.activeItemsStatus !== ACTIVE_ITEMS_STATUS.ALL_ITEMS_INACTIVE;
  const lines = isAnyActive
    ? shownItems(order.diagnosticOrderLineItems).filter(({ itemId }) => !inactive.has(Number(itemId)))
    : [];
  if (!lines.length) return { kind: 'unavailable', message: itemsInactiveDisplayMessage || NOT_AVAILABLE };

  // The place has to be known first, because prices are asked for by city.
  const place = await placeOf(client, order);
  const cartItems = await priced(client, lines, Number(place.cityId)).catch((error: unknown) => {
    void CommonBugFender('YourOrdersTest_fetchPricesForReorderedItems', error);
    return [];
  });
  if (!cartItems.length) return { kind: 'unavailable', message: NOT_AVAILABLE };
  // The address is usable if the check has no message about it, or if both flags are true in spite
  // of a message. `message` is set only where the check named inactive items.
  return {
    kind: 'ready',
    cartItems,
    place,
    isAddressUsable:
      (!check.addressInactiveDisplayMessage && !check.addressUnserviceableDisplayMessage) ||
      Boolean(check.isAddressActive && check.isAddressServiceable),
    message: (inactive.size > 0 && itemsInactiveDisplayMessage) || undefined,
  };
}
