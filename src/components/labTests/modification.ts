import { useEffect, useState } from 'react';
import type { Maybe } from '@/common/maybe';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { genderNotice } from '@/components/shared/labTestCart/itemRules';
import { common } from '@/config/strings/common';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { diagnostics } from '@/config/strings/labTests';
import type { Address } from '@/helpers/address';
import { checkPatientAge, checkSimilarTests, checkSku } from '@/helpers/labTests/checks';
import { isRtpcrInCart } from '@/helpers/labTests/items';
import type { DiagnosticsCartItem, ItemId } from '@/helpers/labTests/types';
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
  patientObj?: Maybe<{ gender?: Maybe<string>; dateOfBirth?: Maybe<string> }>;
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

/** What the order holds, with the tests of its packages. */
export const testsIn = (order: OrderInChange | undefined) =>
  new Set(
    (order?.diagnosticOrderLineItems ?? [])
      .flatMap((line) => [line?.itemId, ...(line?.itemObj?.inclusions ?? [])])
      .map(Number),
  );

/** The test that is not booked together with one of the order. */
export function similarTest(order: OrderInChange | undefined) {
  const lines = order?.diagnosticOrderLineItems?.filter((line) => line != null);
  const { notAddedItemId, addedTest } = checkSimilarTests(lines, true);
  return { notAddedItemId, addedName: addedTest?.itemName ?? '' };
}

/** Why an item cannot join an order. */
export function obstacleTo(
  item: Pick<DiagnosticsCartItem, 'id' | 'gender' | 'inclusions'>,
  order: OrderInChange | undefined,
) {
  if (!order) return undefined;
  if (!checkSku(order.patientObj?.gender, item.gender)) return genderNotice(item);
  if (checkPatientAge(order.patientObj) && !isRtpcrInCart([item]))
    return diagnosticsCartPage.minorAgeTestText;
  const { notAddedItemId, addedName } = similarTest(order);
  if (Number(item.id) === notAddedItemId)
    return `This test cannot be added since ${addedName} is already added in same order`;
  return testsIn(order).has(Number(item.id)) ? diagnosticsCartPage.conflictingMsg : undefined;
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
            cart.endSideBooking(cart.sideBooking);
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
  const { showVelAlert } = useUIElements();
  // Without an order in change the list is empty, and stays so.
  const changeOrder = (itemId: ItemId, added: readonly DiagnosticsCartItem[] = []) =>
    cart.setModifiedPatientCart((carts) =>
      carts.map(({ patientId, cartItems }) => ({
        patientId,
        cartItems: [...cartItems.filter(({ id }) => Number(id) !== Number(itemId)), ...added],
      })),
    );
  return {
    /** Tells whether the item has come into the cart; where it has not, the user knows why. */
    add(item: DiagnosticsCartItem) {
      const obstacle = obstacleTo(item, orderInChange(cart));
      if (obstacle) {
        showVelAlert({ title: common.uhOh, description: obstacle });
        return false;
      }
      if (cart.resampleOrder) cart.endSideBooking();
      cart.addCartItem(item);
      changeOrder(item.id, [item]);
      return true;
    },
    remove(itemId: ItemId) {
      cart.removeCartItem(itemId);
      cart.removeMultiPatientCartItems(itemId);
      changeOrder(itemId);
    },
  };
}
