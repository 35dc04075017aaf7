/*
 * Builds the functions that decide who of the family gets which tests, held as a list with one
 * entry of patient id and items per patient. Small helpers derive a new list from an old one, and
 * the operations apply them to what `latest` gives. Booked tests go through `keep`;
 * recommendations go through `change`, after allowedFor has filtered them for each patient. Two
 * operations also edit cartItems, so that the cart and the patients' lists agree.
 */
import type { SetStateAction } from 'react';
import { allowedFor, itemsWith } from '@/helpers/labTests/itemRules';
import { getPatientDetailsById } from '@/helpers/labTests/patients';
import type {
  DiagnosticsCartItem,
  DiagnosticsCartValues,
  DiagnosticsPatientCartItem,
  ItemId,
  Keep,
} from './diagnosticsCartValues';

type Carts = DiagnosticsPatientCartItem[];
export type Profile = { id?: string; gender?: string | null; dateOfBirth?: string | null };

const hasId = (id: ItemId) => (item: DiagnosticsCartItem) => Number(item.id) === Number(id);

/** A patient who is in the list keeps their place; a new one comes first. */
export function withItems(carts: Carts, patientId: string, cartItems: DiagnosticsCartItem[]) {
  // The given items replace the patient's old ones and are not merged with them. From A, B, new
  // items for B give A, B, while items for C give C, A, B.
  const index = carts.findIndex((cart) => cart.patientId === patientId);
  const cart = { patientId, cartItems };
  return index < 0 ? [cart, ...carts] : carts.with(index, cart);
}

/** Without one item of a patient, or without the patient. */
function without(carts: Carts, patientId: string, itemId?: ItemId) {
  // Only a missing itemId removes the patient's entry; 0 counts as an id. Taking out the last item
  // leaves an entry with an empty list.
  if (itemId === undefined) return carts.filter((cart) => cart.patientId !== patientId);
  return carts.map((cart) =>
    cart.patientId === patientId
      ? { ...cart, cartItems: cart.cartItems.filter((item) => !hasId(itemId)(item)) }
      : cart,
  );
}

/**
 * Patients who lack the item keep the same cart object and do not gain the item.
 */
function withNewVersion(carts: Carts, item: DiagnosticsCartItem) {
  return carts.map((cart) => {
    const index = cart.cartItems.findIndex(({ id }) => id === item.id);
    return index < 0 ? cart : { ...cart, cartItems: cart.cartItems.with(index, item) };
  });
}

/** What screens do to the lists that say who of the family gets which tests. */
export function patientCartOperations(
  latest: () => DiagnosticsCartValues,
  change: (part: Partial<DiagnosticsCartValues>) => void,
  keep: Keep,
  family: () => readonly Profile[],
) {
  const profileOf = (patientId: string) => getPatientDetailsById(family(), patientId);
  const resolved = (value: SetStateAction<Carts>, carts: Carts) =>
    typeof value === 'function' ? value(carts) : value;

  const setPatientCartItems = (value: SetStateAction<Carts>) =>
    keep('patientCartItems', resolved(value, latest().patientCartItems));
  // The whole list is filtered again on every change, against the profiles that `family` gives at
  // that moment, whichever patient was changed.
  const setRecommended = (value: SetStateAction<Carts>) =>
    change({
      patientCartPackageRecommendationItems: resolved(
        value,
        latest().patientCartPackageRecommendationItems,
      ).map(({ patientId, cartItems }) => ({
        patientId,
        cartItems: allowedFor(profileOf(patientId), cartItems),
      })),
    });

  return {
    setPatientCartItems,
    /** With `isAlone` the items of all other patients are taken out. */
    addPatientCartItem: (patientId: string, items: DiagnosticsCartItem[], isAlone = false) => {
      if (isAlone) setPatientCartItems([{ patientId, cartItems: items }]);
      else if (patientId) setPatientCartItems((carts) => withItems(carts, patientId, items));
    },
    updatePatientCartItem: (item: DiagnosticsCartItem) =>
      setPatientCartItems((carts) => withNewVersion(carts, item)),
    removePatientCartItem: (patientId: string, itemId?: ItemId) =>
      setPatientCartItems((carts) => without(carts, patientId, itemId)),
    removePatientItem: (patientId: string) => setPatientCartItems((carts) => without(carts, patientId)),
    // Each cart is passed as a list of its own with its own patient id, so the item leaves every
    // patient.
    removeMultiPatientCartItems: (itemId: ItemId) =>
      setPatientCartItems((carts) => carts.flatMap((cart) => without([cart], cart.patientId, itemId))),
    /** Puts an item into the cart for some of its patients. The others may still have it. */
    addCartItemFor: (patientIds: readonly string[], item: DiagnosticsCartItem) => {
      const { cartItems } = latest();
      if (!cartItems.some(hasId(item.id))) keep('cartItems', [item, ...cartItems]);
      // Patients who are not named get the item, too, but unticked and at the end, in place of any
      // copy they had. For A and B with only A named, B holds it with isSelected false. Nobody is
      // added to the list.
      setPatientCartItems((carts) =>
        carts.map(({ patientId, cartItems: own }) => ({
          patientId,
          cartItems: patientIds.includes(patientId)
            ? itemsWith(own, item)
            : [...own.filter((one) => !hasId(item.id)(one)), { ...item, isSelected: false }],
        })),
      );
    },
    /** Takes items from a patient, and out of the cart what nobody is left to have. */
    removeDuplicatePatientCartItems: (patientId: string, itemIds: readonly ItemId[] = []) => {
      for (const id of itemIds) {
        // This must come before the check below, which reads the list anew and would otherwise
        // still find this patient's own copy.
        setPatientCartItems((carts) => without(carts, patientId, id));
        // An unticked copy does not count. If A loses test 12 while B has it ticked, it stays in
        // the cart; if B has it unticked, it leaves.
        const isBooked = latest().patientCartItems.some(({ cartItems }) =>
          cartItems.some((item) => item.isSelected && hasId(id)(item)),
        );
        if (!isBooked)
          keep(
            'cartItems',
            latest().cartItems.filter((item) => !hasId(id)(item)),
          );
      }
    },

    setPatientCartPackageRecommendationItems: setRecommended,
    addPatientCartPackageRecommendationItem: (patientId: string, items: DiagnosticsCartItem[]) =>
      setRecommended((carts) => withItems(carts, patientId, items)),
    // Without an itemId all recommendations for the patient go.
    removePatientCartPackageRecommendationItem: (patientId: string, itemId?: ItemId) =>
      setRecommended((carts) => without(carts, patientId, itemId)),
  };
}

export type PatientCartOperations = ReturnType<typeof patientCartOperations>;
