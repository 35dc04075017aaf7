import { itemsFor } from '@/helpers/labTests/itemRules';
import { cartItemOf } from '@/helpers/labTests/items';
import { getPatientDetailsById } from '@/helpers/labTests/patients';
import type { ItemId } from '@/helpers/labTests/types';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import { isSameId, itemsOf, type PackageOffer } from './offers';

/** Takes recommended packages into the lab-test cart, and undoes that: the tests in them give way meanwhile. */
export function usePackageTaking() {
  const cart = useDiagnosticsCart();
  const { patientCartItems, patientCartPackageRecommendationItems: recommended } = cart;
  const { allCurrentPatients: family } = useAllCurrentPatients();

  /** Who has taken which package. */
  const taken = recommended.filter(({ patientId, cartItems }) =>
    itemsOf(patientCartItems, patientId).some(
      (item) => item.isSelected && cartItems.some(({ id }) => isSameId(id, item.id)),
    ),
  );
  /** What had given way to items comes back without them. */
  const itemsWithout = (patientId: string, ids: readonly ItemId[]) =>
    itemsFor(
      getPatientDetailsById(family, patientId),
      itemsOf(patientCartItems, patientId).filter((item) => !ids.some((id) => isSameId(id, item.id))),
    );

  return {
    taken,
    /** The carts as they would be without these packages. */
    cartsBefore: patientCartItems.map(({ patientId }) => ({
      patientId,
      cartItems: itemsWithout(
        patientId,
        itemsOf(taken, patientId).map(({ id }) => id),
      ),
    })),
    take({ data, takers }: PackageOffer) {
      const item = cartItemOf(data);
      const ids = takers.map(({ patientId }) => patientId);
      cart.addCartItemFor(ids, item);
      for (const id of ids) cart.addPatientCartPackageRecommendationItem(id, [item]);
    },
    /** For one patient, or for all who took it. */
    undo(packageId: ItemId, onlyFor?: string) {
      for (const { patientId, cartItems } of taken)
        if ((!onlyFor || patientId === onlyFor) && cartItems.some(({ id }) => isSameId(id, packageId)))
          cart.removeDuplicatePatientCartItems(patientId, [packageId]);
    },
    /** What a patient gets in place of items that have to leave. */
    inPlaceOf(patientId: string, ids: readonly ItemId[]) {
      const before = itemsOf(patientCartItems, patientId);
      return itemsWithout(patientId, ids).filter(
        (item) =>
          item.isSelected && !before.some(({ id, isSelected }) => isSelected && isSameId(id, item.id)),
      );
    },
    /** Packages that were taken stay, and can no longer be undone. */
    forget: () => cart.setPatientCartPackageRecommendationItems([]),
  };
}
