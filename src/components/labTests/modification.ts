import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { diagnostics } from '@/config/strings/labTests';
import type { Address } from '@/helpers/address';
import type { DiagnosticsCartItem, ItemId, Maybe } from '@/helpers/labTests/types';
import { useDiagnosticsCart, type DiagnosticsCart } from '@/providers/DiagnosticsCart';

export type OrderedItem = {
  itemId?: Maybe<ItemId>;
  itemName?: Maybe<string>;
  /** The tests in it. */
  itemObj?: Maybe<{
    inclusions?: Maybe<readonly ItemId[]>;
    /** How to prepare for it, and when its report comes. */
    testPreparationData?: Maybe<string>;
    reportGenerationTime?: Maybe<string>;
  }>;
  diagnostics?: Maybe<{ itemName?: Maybe<string> }>;
  price?: Maybe<number>;
  /** The plan under which it was ordered, with the prices by plan. */
  groupPlan?: Maybe<string>;
  pricingObj?: Maybe<readonly Maybe<{ groupPlan?: Maybe<string>; price?: Maybe<number> }>[]>;
};

/** The placed order to which the user is adding tests. */
export type OrderInChange = {
  id?: string;
  patientId: string;
  patientAddressId?: Maybe<string>;
  patientAddressObj?: Maybe<Address>;
  /** "COD" or "ONLINE_PAYMENT". */
  paymentType?: Maybe<string>;
  slotDateTimeInUTC?: Maybe<string>;
  cityId?: Maybe<ItemId>;
  patientObj?: Maybe<{ gender?: Maybe<string> }>;
  diagnosticOrderLineItems?: Maybe<readonly Maybe<OrderedItem>[]>;
  /** Rupees. */
  collectionCharges?: Maybe<number>;
  totalPrice?: Maybe<number>;
};

/** Undefined while no order is being changed. */
export const orderInChange = ({ modifiedOrder }: Pick<DiagnosticsCart, 'modifiedOrder'>) =>
  Object.keys(modifiedOrder).length ? (modifiedOrder as OrderInChange) : undefined;

/** Lets the cart, without what the order already has, join the order. */
export function startModification(cart: DiagnosticsCart, orderedItemIds: readonly ItemId[] = []) {
  const order = orderInChange(cart);
  if (!order) return;
  const ordered = new Set(orderedItemIds.map(Number));
  const items = cart.cartItems.filter(({ id }) => !ordered.has(Number(id)));
  const own = [{ patientId: order.patientId, cartItems: items }];
  if (items.length < cart.cartItems.length) cart.setCartItems(items);
  if (cart.patientCartItems.some(({ patientId }) => patientId !== order.patientId))
    cart.setPatientCartItems(own);
  cart.setModifiedPatientCart(own);
}

/** The order stays as it was placed. */
export function endModification(cart: DiagnosticsCart) {
  cart.setPatientCartPackageRecommendationItems([]);
  cart.setModifiedOrder({});
  cart.setModifyHcCharges(0);
  cart.setModifiedOrderItemIds([]);
  cart.setHcCharges(0);
  cart.setDistanceCharges(0);
  cart.setModifiedPatientCart([]);
  cart.setDeliveryAddressId('');
}

/** Asks before the change of an order is given up; `onDiscarded` leads on from there. */
export function useDiscardQuestion(onDiscarded: () => void) {
  const cart = useDiagnosticsCart();
  const { showVelAlert, hideVelAlert } = useUIElements();
  return () =>
    showVelAlert({
      title: common.hiWithSmiley,
      description: diagnostics.modifyDiscardText,
      unDismissable: true,
      CTAs: [
        {
          text: 'DISCARD',
          type: 'orange-button',
          onPress() {
            hideVelAlert();
            endModification(cart);
            onDiscarded();
          },
        },
        { text: 'CANCEL', type: 'orange-button', onPress: hideVelAlert },
      ],
    });
}

/** Puts items into the lab-test cart and takes them out, also where the cart is to join an order. */
export function useCartChanges() {
  const cart = useDiagnosticsCart();
  // Without an order in change the list is empty, and stays so.
  const changeOrder = (itemId: ItemId, added: readonly DiagnosticsCartItem[] = []) =>
    cart.setModifiedPatientCart((carts) =>
      carts.map(({ patientId, cartItems }) => ({
        patientId,
        cartItems: [...cartItems.filter(({ id }) => Number(id) !== Number(itemId)), ...added],
      })),
    );
  return {
    add(item: DiagnosticsCartItem) {
      cart.addCartItem(item);
      changeOrder(item.id, [item]);
    },
    remove(itemId: ItemId) {
      cart.removeCartItem(itemId);
      cart.removeMultiPatientCartItems(itemId);
      changeOrder(itemId);
    },
  };
}
