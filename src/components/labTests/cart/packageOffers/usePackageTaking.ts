import type { ItemId } from '@/helpers/labTests/types';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { isSameId, itemsOf, type PackageOffer } from './offers';
import { cartsBefore, packagesIn, withoutPackage, withPackage, type CartWithPackages } from './takenPackages';

/** Takes recommended packages into the lab-test cart, and undoes that. */
export function usePackageTaking() {
  const cart = useDiagnosticsCart();

  function change(lists: CartWithPackages) {
    cart.setOriginalPatientCartItems(lists.originalPatientCartItems);
    cart.setPatientCartPackageRecommendationItems(lists.patientCartPackageRecommendationItems);
    cart.setPatientCartItems(lists.patientCartItems);
    cart.setCartItems(lists.cartItems);
  }

  return {
    /** Who has taken which package. */
    taken: packagesIn(cart),
    cartsBefore: cartsBefore(cart),
    take: (offer: PackageOffer) => change(withPackage(cart, offer)),
    undo: (packageId: ItemId, patientId?: string) => change(withoutPackage(cart, packageId, patientId)),
    /** Gives back what packages took the place of that the back end has refused, and tells what that is. */
    giveBack(refused: readonly { patientId: string; removedIds: readonly ItemId[] }[]) {
      const lists = refused.reduce(
        (all, { patientId, removedIds }) =>
          removedIds.reduce<CartWithPackages>((some, id) => withoutPackage(some, id, patientId), all),
        cart as CartWithPackages,
      );
      change(lists);
      return lists.patientCartItems.flatMap(({ patientId, cartItems }) => {
        const before = itemsOf(cart.patientCartItems, patientId);
        return cartItems.filter((item) => item.isSelected && !before.some(({ id }) => isSameId(id, item.id)));
      });
    },
    /** Packages that were taken stay, and can no longer be undone. */
    forget() {
      cart.setOriginalPatientCartItems([]);
      cart.setPatientCartPackageRecommendationItems([]);
    },
  };
}
