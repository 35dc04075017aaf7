import type { SetStateAction } from 'react';
import { AppConfig } from '@/config/AppConfig';
import { checkPatientAge } from '@/helpers/labTests/checks';
import type {
  DiagnosticsCartItem,
  DiagnosticsCartValues,
  DiagnosticsPatientCartItem,
  ItemId,
  Keep,
} from './diagnosticsCartValues';

type Carts = DiagnosticsPatientCartItem[];
type Profile = { id?: string; dateOfBirth?: string | null };

const hasId = (id: ItemId) => (item: DiagnosticsCartItem) => Number(item.id) === Number(id);

/** Children may have one test only. */
function onlyAllowed(carts: Carts | undefined, family: readonly Profile[]): Carts {
  const allowed = AppConfig.Configuration.DIAGNOSTICS_COVID_ITEM_IDS;
  return (carts ?? []).map((cart) =>
    checkPatientAge(family.find(({ id }) => id === cart.patientId))
      ? { ...cart, cartItems: cart.cartItems.filter(({ id }) => allowed.includes(Number(id))) }
      : cart,
  );
}

export const withoutEmptyCarts = (carts: Carts) => carts.filter(({ cartItems }) => cartItems?.length !== 0);

/** A patient who is in the list keeps their place; a new one comes first. */
export function withItems(carts: Carts, patientId: string, cartItems: DiagnosticsCartItem[]) {
  const index = carts.findIndex((cart) => cart.patientId === patientId);
  const cart = { patientId, cartItems };
  return index < 0 ? [cart, ...carts] : carts.with(index, cart);
}

/** Without one item of a patient, or without the patient. */
function without(carts: Carts, patientId: string, itemId?: ItemId) {
  if (itemId === undefined) return carts.filter((cart) => cart.patientId !== patientId);
  return carts.map((cart) =>
    cart.patientId === patientId
      ? { ...cart, cartItems: cart.cartItems.filter((item) => !hasId(itemId)(item)) }
      : cart,
  );
}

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
  const setter =
    (
      name: 'patientCartItems' | 'patientCartPackageRecommendationItems' | 'originalPatientCartItems',
      put: (carts: Carts) => void,
    ) =>
    (value: SetStateAction<Carts>) =>
      put(onlyAllowed(typeof value === 'function' ? value(latest()[name]) : value, family()));

  const setPatientCartItems = setter('patientCartItems', (carts) =>
    keep('patientCartItems', withoutEmptyCarts(carts)),
  );
  const setRecommended = setter('patientCartPackageRecommendationItems', (carts) =>
    change({ patientCartPackageRecommendationItems: carts }),
  );
  const setOriginal = setter('originalPatientCartItems', (carts) =>
    change({ originalPatientCartItems: carts }),
  );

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
    removeMultiPatientCartItems: (itemId: ItemId) =>
      setPatientCartItems((carts) =>
        carts.map((cart) => ({ ...cart, cartItems: cart.cartItems.filter((item) => !hasId(itemId)(item)) })),
      ),
    /** Takes out what a patient has twice, and out of the cart what nobody is left to have. */
    removeDuplicatePatientCartItems: (patientId: string, itemIds?: readonly ItemId[]) => {
      for (const id of itemIds ?? []) {
        const carts = latest().patientCartItems.map((cart) => {
          const index = cart.patientId === patientId ? cart.cartItems.findIndex(hasId(id)) : -1;
          return index < 0 ? cart : { ...cart, cartItems: cart.cartItems.toSpliced(index, 1) };
        });
        keep('patientCartItems', withoutEmptyCarts(carts));
        const isWanted = carts.some(({ cartItems }) =>
          cartItems.some((item) => item.isSelected && hasId(id)(item)),
        );
        if (!isWanted)
          keep(
            'cartItems',
            latest().cartItems.filter((item) => !hasId(id)(item)),
          );
      }
    },

    setPatientCartPackageRecommendationItems: setRecommended,
    addPatientCartPackageRecommendationItem: (patientId: string, items: DiagnosticsCartItem[]) =>
      setRecommended((carts) => withItems(carts, patientId, items)),
    removePatientCartPackageRecommendationItem: (patientId: string, itemId?: ItemId) =>
      setRecommended((carts) => without(carts, patientId, itemId)),

    setOriginalPatientCartItems: setOriginal,
    addOriginalPatientCartItem: (patientId: string, items: DiagnosticsCartItem[]) =>
      setOriginal((carts) => withItems(carts, patientId, items)),
    removeOriginalPatientCartItem: (patientId: string, itemId?: ItemId) =>
      setOriginal((carts) => without(carts, patientId, itemId)),
    updateOriginalPatientCartItem: (item: DiagnosticsCartItem) =>
      setOriginal((carts) => withNewVersion(carts, item)),
  };
}

export type PatientCartOperations = ReturnType<typeof patientCartOperations>;
