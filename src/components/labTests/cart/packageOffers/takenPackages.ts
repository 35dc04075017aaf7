import { cartItemOf } from '@/helpers/labTests/items';
import type { DiagnosticsCartItem, DiagnosticsPatientCartItem, ItemId } from '@/helpers/labTests/types';
import { isSameId, itemsOf, type PackageOffer } from './offers';

type Carts = DiagnosticsPatientCartItem[];
export type CartWithPackages = {
  cartItems: DiagnosticsCartItem[];
  patientCartItems: Carts;
  /** The package that each patient has taken. */
  patientCartPackageRecommendationItems: Carts;
  /** The carts of the patients before any package was taken. */
  originalPatientCartItems: Carts;
};

const isIn =
  (items: readonly DiagnosticsCartItem[]) =>
  ({ id }: DiagnosticsCartItem) =>
    items.some((item) => isSameId(item.id, id));
const itemsOfAll = (carts: Carts) => carts.flatMap(({ cartItems }) => cartItems);
const without = (carts: Carts, ids: readonly string[]) =>
  carts.filter(({ patientId }) => !ids.includes(patientId));

/** The packages that were taken and are still there. */
export const packagesIn = (cart: CartWithPackages) =>
  cart.patientCartPackageRecommendationItems.filter(({ patientId, cartItems }) =>
    cartItems.some(isIn(itemsOf(cart.patientCartItems, patientId))),
  );

/** The carts as they were before any package. */
export function cartsBefore(cart: CartWithPackages) {
  const takers = new Set(packagesIn(cart).map(({ patientId }) => patientId));
  return cart.patientCartItems.map((own) =>
    takers.has(own.patientId)
      ? (cart.originalPatientCartItems.find(({ patientId }) => patientId === own.patientId) ?? own)
      : own,
  );
}

/** The list of all items follows what the patients have; what nobody had stays in it. */
function follow(cart: CartWithPackages, patientCartItems: Carts, added: readonly DiagnosticsCartItem[]) {
  const [before, now] = [itemsOfAll(cart.patientCartItems), itemsOfAll(patientCartItems)];
  const kept = cart.cartItems.filter((item) => isIn(now)(item) || !isIn(before)(item));
  const fresh = added.filter((item, at) => !isIn(kept)(item) && !isIn(added.slice(0, at))(item));
  return [...kept, ...fresh];
}

/** Puts a package in the place of the tests that it includes, for each patient to whom it is recommended. */
export function withPackage(cart: CartWithPackages, { data, takers }: PackageOffer): CartWithPackages {
  const item = cartItemOf(data);
  const ids = takers.map(({ patientId }) => patientId);
  const isTaker = ({ patientId }: DiagnosticsPatientCartItem) => ids.includes(patientId);
  const patientCartItems = cart.patientCartItems.map((own) => {
    const included = takers.find(({ patientId }) => patientId === own.patientId)?.includedItemIds;
    if (!included) return own;
    const others = own.cartItems.filter(({ id }) => !included.some((one) => isSameId(one, id)));
    return { ...own, cartItems: [...others, item] };
  });
  const taken = cart.patientCartItems.filter(isTaker);
  return {
    patientCartItems,
    cartItems: follow(cart, patientCartItems, [item]),
    patientCartPackageRecommendationItems: [
      ...without(cart.patientCartPackageRecommendationItems, ids),
      ...taken.map(({ patientId }) => ({ patientId, cartItems: [item] })),
    ],
    originalPatientCartItems: [...without(cart.originalPatientCartItems, ids), ...taken],
  };
}

/** Gives back what a package took the place of: to one patient, or to all who took it. */
export function withoutPackage(
  cart: CartWithPackages,
  packageId: ItemId,
  onlyFor?: string,
): CartWithPackages {
  const ids = packagesIn(cart)
    .filter(({ cartItems }) => cartItems.some(({ id }) => isSameId(id, packageId)))
    .map(({ patientId }) => patientId)
    .filter((id) => !onlyFor || id === onlyFor);
  const returned = cart.originalPatientCartItems
    .filter(({ patientId }) => ids.includes(patientId))
    .map(({ patientId, cartItems }) => {
      // What came into the cart after the package stays in it.
      const later = itemsOf(cart.patientCartItems, patientId).filter(
        (item) => !isSameId(item.id, packageId) && !isIn(cartItems)(item),
      );
      return { patientId, cartItems: [...cartItems, ...later] };
    });
  const patientCartItems = cart.patientCartItems.map(
    (own) => returned.find(({ patientId }) => patientId === own.patientId) ?? own,
  );
  return {
    patientCartItems,
    cartItems: follow(cart, patientCartItems, itemsOfAll(returned)),
    patientCartPackageRecommendationItems: without(cart.patientCartPackageRecommendationItems, ids),
    originalPatientCartItems: without(cart.originalPatientCartItems, ids),
  };
}
