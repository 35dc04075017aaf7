/*
 * Builds the functions with which screens edit the diagnostics cart: items, prescriptions, recent
 * searches, addresses and the two ways to empty it. Each reads the state through `latest`,
 * computes a new list without mutating the old one, and passes it by name to `keep`, or passes
 * other fields to `change`. Nothing is remembered between calls, so `latest` must already show one
 * change when the next operation runs, or that change would be lost.
 */
import { AppConfig } from '@/config/AppConfig';
import {
  bookingValues,
  cartValues,
  type CartAddress,
  type DiagnosticsCartItem,
  type DiagnosticsCartValues,
  type EPrescription,
  type ItemId,
  type Keep,
  type PhysicalPrescription,
  type RecentSearch,
} from './diagnosticsCartValues';

const RECENT_SEARCHES = 2;

/** Ids reach the cart as texts and as numbers: 12 and "12" are the same item. */
const same = (one: ItemId | undefined, other: ItemId | undefined) =>
  typeof one === 'string' && typeof other === 'string' ? one === other : Number(one) === Number(other);

/**
 * Unlike `same`, this compares two texts as numbers, too: "012" and "12" match here but not there.
 * Texts that are no numbers become NaN and match nothing, not even themselves.
 */
const sameNumber = (one: ItemId | undefined, other: ItemId) => Number(one) === Number(other);

/**
 * Gives undefined when nothing matches, which callers take as a sign to keep nothing. Only the
 * first match is changed, in a copy of the list.
 */
function overlayFirst<Item>(list: Item[], isIt: (item: Item) => boolean, fields: Partial<Item>) {
  const index = list.findIndex(isIt);
  return index < 0 ? undefined : list.with(index, { ...list[index], ...fields });
}

/** What screens do to the cart, each step on the lists as the step before left them. */
export function cartOperations(
  latest: () => DiagnosticsCartValues,
  change: (part: Partial<DiagnosticsCartValues>) => void,
  keep: Keep,
) {
  function keepNothing() {
    keep('physicalPrescriptions', []);
    keep('ePrescriptions', []);
    keep('cartItems', []);
    keep('patientCartItems', []);
  }

  return {
    addCartItem: (item: DiagnosticsCartItem) => {
      const { cartItems } = latest();
      // An item that is already there stays as it is, in its place; updateCartItem is the way to
      // change it.
      if (!cartItems.some(({ id }) => same(id, item.id))) keep('cartItems', [item, ...cartItems]);
    },
    /** New versions of items that are in the cart move to its end. With `replace` nothing else stays. */
    addMultipleCartItems: (items: DiagnosticsCartItem[], replace = false) => {
      // Of several new items with one id the first counts. With 1, 2, 3 in the cart, adding 2 and
      // 4 gives 1, 3, 2, 4.
      const added = items.filter(({ id }, index) => items.findIndex((other) => other.id === id) === index);
      const stay = replace
        ? []
        : latest().cartItems.filter(({ id }) => !added.some((item) => same(item.id, id)));
      keep('cartItems', [...stay, ...added]);
    },
    removeCartItem: (id: ItemId) =>
      keep(
        'cartItems',
        latest().cartItems.filter((item) => !sameNumber(item.id, id)),
      ),
    updateCartItem: (fields: Partial<DiagnosticsCartItem> & Pick<DiagnosticsCartItem, 'id'>) => {
      const items = overlayFirst(latest().cartItems, ({ id }) => same(id, fields.id), fields);
      if (items) keep('cartItems', items);
    },

    addEPrescription: (record: EPrescription) => {
      const { ePrescriptions } = latest();
      if (!ePrescriptions.some(({ id }) => same(id, record.id)))
        keep('ePrescriptions', [...ePrescriptions, record]);
    },
    // A record that is already there gives way to its new version, which goes to the end with the
    // others.
    addMultipleEPrescriptions: (records: EPrescription[]) =>
      keep('ePrescriptions', [
        ...latest().ePrescriptions.filter(({ id }) => !records.some((record) => same(record.id, id))),
        ...records,
      ]),
    removeEPrescription: (id: ItemId) =>
      keep(
        'ePrescriptions',
        latest().ePrescriptions.filter((record) => record.id !== id),
      ),
    addPhysicalPrescription: (record: PhysicalPrescription) =>
      keep('physicalPrescriptions', [record, ...latest().physicalPrescriptions]),
    // The title serves as the key here, so a record cannot be renamed this way; an unknown title
    // changes nothing.
    updatePhysicalPrescription: (fields: PhysicalPrescription) => {
      const records = overlayFirst(
        latest().physicalPrescriptions,
        ({ title }) => title === fields.title,
        fields,
      );
      if (records) keep('physicalPrescriptions', records);
    },
    removePhysicalPrescription: (title: string) =>
      keep(
        'physicalPrescriptions',
        latest().physicalPrescriptions.filter((record) => record.title !== title),
      ),

    addRecentSearchItem: (search: RecentSearch) => {
      const { recentSearchItems } = latest();
      const isKnown = recentSearchItems.some((known) =>
        same(known.diagnostic_item_id, search.diagnostic_item_id),
      );
      // With B, A kept, a search for C leaves C, B. A repeated search for A changes nothing, not
      // even the order.
      if (!isKnown) keep('recentSearchItems', [search, ...recentSearchItems].slice(0, RECENT_SEARCHES));
    },
    removeRecentSearchItem: (id: ItemId) =>
      keep(
        'recentSearchItems',
        latest().recentSearchItems.filter((search) => !sameNumber(search.diagnostic_item_id, id)),
      ),

    setDeliveryAddressId: (deliveryAddressId: string) =>
      change({ deliveryAddressId, deliveryType: 'HOME_DELIVERY' }),
    addAddress: (address: CartAddress) => change({ addresses: [address, ...latest().addresses] }),

    /** Makes room for another booking of the user's own. What is known of the place stays. */
    emptyCart: () => {
      // During a side booking the user's own place is in cartAside, so its fields win over the
      // present ones. Without one, spreading undefined adds nothing.
      const { deliveryAddressId, deliveryAddressCityId, deliveryAddressStateId, pinCode } = {
        ...latest(),
        ...latest().cartAside,
      };
      // The order matters: cartValues resets the cart first, then the place is laid over it.
      change({
        ...cartValues,
        ...{ deliveryAddressId, deliveryAddressCityId, deliveryAddressStateId, pinCode },
        sideBooking: undefined,
        cartAside: undefined,
      });
      keepNothing();
    },
    /** Empties the cart and every choice of the booking. Addresses, searches and the membership stay. */
    clearDiagnosticCartInfo: () => {
      // Only users without the subscription get the plan preselected, and only if the setting is
      // exactly true; a missing one counts as no.
      const isPlanPreselected =
        !latest().isDiagnosticOrvanaSubscription && AppConfig.Configuration.ORVANA_PLAN_PRESELECTED === true;
      change({ ...bookingValues, deliveryType: 'HOME_DELIVERY', isOrvanaAddedToCart: isPlanPreselected });
      keepNothing();
      keep('showMultiPatientMsg', false);
    },
  };
}

export type CartOperations = ReturnType<typeof cartOperations>;
