import type { Maybe } from '@/common/maybe';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import type { Address } from '@/helpers/address';
import { checkSimilarTests, checkSku } from '@/helpers/labTests/checks';
import { genderNotice } from '@/helpers/labTests/itemNotices';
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

/** The tests of the order, also those in its packages. */
const testsIn = (order: OrderInChange) =>
  new Set(
    (order.diagnosticOrderLineItems ?? []).flatMap((line) => line?.itemObj?.inclusions ?? []).map(Number),
  );

/** Why the search does not add an item to an order. */
export function obstacleTo(
  item: Pick<DiagnosticsCartItem, 'id' | 'gender' | 'inclusions'>,
  order: OrderInChange | undefined,
) {
  if (!order) return undefined;
  if (!checkSku(order.patientObj?.gender, item.gender)) return genderNotice(item);
  const lines = order.diagnosticOrderLineItems?.filter((line) => line != null);
  const { notAddedItemId, addedTest } = checkSimilarTests(lines, true);
  if (Number(item.id) === notAddedItemId)
    return `This test cannot be added since ${addedTest?.itemName ?? 'it'} is already added in same order`;
  return testsIn(order).has(Number(item.id)) ? diagnosticsCartPage.conflictingMsg : undefined;
}
