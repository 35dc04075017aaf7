import { AppRoutes } from '@/common/routes';
import type { Maybe } from '@/common/maybe';
import type { LabTestDetails } from '@/api/contentTypes';
import { diagnostics } from '@/config/strings/labTests';
import { skuParameterInclusionLogicOnTDP } from '@/helpers/labTests/inclusions';
import { createDiagnosticAddToCartObject, type PricedItem } from '@/helpers/labTests/items';
import { cartPricesFrom, getPricesForItem } from '@/helpers/labTests/prices';
import type { ItemId } from '@/helpers/labTests/types';
import type { TestInfo } from '../types';
import type { TestDetailsParams } from './params';

type PricedRecord = PricedItem & { itemType?: Maybe<string>; testDescription?: Maybe<string> };

/** Undefined for an item that is not on sale today. */
export function testInfoOf(record: PricedRecord, itemId: ItemId): TestInfo | undefined {
  const prices = getPricesForItem(record.diagnosticPricing, record.packageCalculatedMrp);
  if (!prices.itemActive) return undefined;
  const inclusions = record.inclusions?.filter((id) => id != null).map(Number);
  return {
    ...prices,
    ItemID: String(itemId),
    ItemName: record.itemName ?? '',
    Gender: record.gender ?? undefined,
    type: record.itemType ?? undefined,
    testDescription: record.testDescription ?? undefined,
    packageMrp: record.packageCalculatedMrp ?? undefined,
    inclusions: inclusions?.length ? inclusions : undefined,
  };
}

/** What events tell of an item that is not on sale today. */
export const unsold = (itemId?: ItemId): TestInfo => ({
  ...getPricesForItem([]),
  ItemID: String(itemId),
  ItemName: '',
});

/** How many values the item measures, as far as its content tells. */
export function parameterCountOf(content: LabTestDetails) {
  const { getAllParameterCount = 0, nonInclusionParamters } = skuParameterInclusionLogicOnTDP(content);
  return getAllParameterCount + nonInclusionParamters.length;
}

/** The item as it comes into the cart, at the price that the page shows. */
export const cartItemOf = (info: TestInfo, content: LabTestDetails) =>
  createDiagnosticAddToCartObject({
    ...cartPricesFrom(info, info.packageMrp),
    id: Number(info.ItemID),
    name: content.diagnosticItemName || info.ItemName,
    gender: info.Gender,
    inclusions: info.inclusions,
    thumbnail: content.diagnosticItemImageUrl,
    parameterCount: parameterCountOf(content),
  });

type MainAction = { title: string; does: 'openCart' | 'add' | 'addAndOpenCart' };

/** What the button of the page does, given where the item lies already. */
export function mainActionOf(
  { comingFrom, changeCTA }: TestDetailsParams,
  isOrdered: boolean,
  isInCart: boolean,
): MainAction {
  if (isOrdered) return { title: diagnostics.alreadyAdded, does: 'openCart' };
  if (comingFrom === AppRoutes.CartPage && changeCTA)
    return { title: diagnostics.addAndProceed, does: 'addAndOpenCart' };
  if (isInCart) return { title: diagnostics.proceedToCartCTA, does: 'openCart' };
  return { title: 'ADD TO CART', does: 'add' };
}
