import { useEffect, useState } from 'react';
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

/**
 * A change of an order or a second sample ends with the page that began it, whichever way that page goes. The user's
 * own cart comes back then.
 */
export function useEndOfSideBooking() {
  const { sideBooking, endSideBooking } = useDiagnosticsCart();
  const [begun] = useState(sideBooking);
  useEffect(() => () => (begun ? endSideBooking(begun) : undefined), [begun, endSideBooking]);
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
            cart.endSideBooking();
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
