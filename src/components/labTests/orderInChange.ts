import type { Maybe } from '@/common/maybe';
import { genderNotice, orderedNotice } from '@/helpers/labTests/itemNotices';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import type { Address } from '@/helpers/address';
import { checkPatientAge, checkSku } from '@/helpers/labTests/checks';
import { isRtpcrInCart } from '@/helpers/labTests/items';
import type { DiagnosticsCartItem, ItemId } from '@/helpers/labTests/types';
import type { DiagnosticsCart } from '@/providers/DiagnosticsCart';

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

/** What has been ordered already, as the rules of the cart read it. */
const orderedItems = (order: OrderInChange) =>
  (order.diagnosticOrderLineItems ?? []).flatMap((line): DiagnosticsCartItem[] =>
    line?.itemId
      ? [
          {
            id: line.itemId,
            name: line.itemName ?? line.diagnostics?.itemName ?? '',
            inclusions: (line.itemObj?.inclusions ?? [line.itemId]).map(Number),
          },
        ]
      : [],
  );

/** Why an item cannot join an order. */
export function obstacleTo(
  item: Pick<DiagnosticsCartItem, 'id' | 'gender' | 'inclusions'>,
  order: OrderInChange | undefined,
) {
  if (!order) return undefined;
  if (!checkSku(order.patientObj?.gender, item.gender)) return genderNotice(item);
  if (checkPatientAge(order.patientObj) && !isRtpcrInCart([item]))
    return diagnosticsCartPage.minorAgeTestText;
  return orderedNotice({ ...item, inclusions: item.inclusions ?? [Number(item.id)] }, orderedItems(order));
}
