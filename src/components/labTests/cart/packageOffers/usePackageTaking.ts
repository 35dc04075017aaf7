import { cartItemOf } from '@/helpers/labTests/items';
import type { DiagnosticsPatientCartItem, ItemId } from '@/helpers/labTests/types';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { isSameId, itemsOf, type PackageOffer } from './offers';

/** Takes recommended packages into the lab-test cart, and undoes that: the tests in them give way meanwhile. */
export function usePackageTaking() {
  const cart = useDiagnosticsCart();
  const { patientCartItems, originalPatientCartItems: originals } = cart;

  /** Who has taken which package. */
  const taken = cart.patientCartPackageRecommendationItems.filter(({ patientId, cartItems }) =>
    itemsOf(patientCartItems, patientId).some(
      (item) => item.isSelected && cartItems.some(({ id }) => isSameId(id, item.id)),
    ),
  );
  /** What a patient has without the package, selected as it was before. What came later stays as it is. */
  function withoutPackage({ patientId, cartItems }: DiagnosticsPatientCartItem) {
    const packages = itemsOf(taken, patientId);
    if (!packages.length) return { patientId, cartItems };
    const before = itemsOf(originals, patientId);
    const others = cartItems.filter((item) => !packages.some(({ id }) => isSameId(id, item.id)));
    return {
      patientId,
      cartItems: others.map((item) => ({
        ...item,
        isSelected: (before.find(({ id }) => isSameId(id, item.id)) ?? item).isSelected,
      })),
    };
  }

  return {
    taken,
    /** The carts as they would be without these packages. */
    cartsBefore: patientCartItems.map(withoutPackage),
    take({ data, takers }: PackageOffer) {
      const item = cartItemOf(data);
      const ids = takers.map(({ patientId }) => patientId);
      cart.setOriginalPatientCartItems([
        ...originals.filter(({ patientId }) => !ids.includes(patientId)),
        ...patientCartItems.filter(({ patientId }) => ids.includes(patientId)),
      ]);
      cart.addCartItemFor(ids, item);
      for (const id of ids) cart.addPatientCartPackageRecommendationItem(id, [item]);
    },
    /** For one patient, or for all who took it. */
    undo(packageId: ItemId, onlyFor?: string) {
      const undone = taken.filter(
        ({ patientId, cartItems }) =>
          (!onlyFor || patientId === onlyFor) && cartItems.some(({ id }) => isSameId(id, packageId)),
      );
      for (const { patientId } of undone) {
        cart.addPatientCartItem(
          patientId,
          withoutPackage({ patientId, cartItems: itemsOf(patientCartItems, patientId) }).cartItems,
        );
        cart.removeDuplicatePatientCartItems(patientId, [packageId]);
        // Whoever adds it by themselves later has nothing to undo.
        cart.removePatientCartPackageRecommendationItem(patientId);
      }
    },
    /** Packages that were taken stay, and can no longer be undone. */
    forget: () => cart.setPatientCartPackageRecommendationItems([]),
  };
}
