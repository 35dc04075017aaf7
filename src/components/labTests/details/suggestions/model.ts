/*
 * Shapes related items from the back end into the form that cards and cart read, and takes the
 * page's own item out of a list.
 */
import type { Maybe } from '@/common/maybe';
import type { ItemId } from '@/helpers/labTests/types';
import { idOf, isPriced } from '../../cards/model';
import type { TestInclusion, TestItem } from '../../cards/types';

/**
 * Here the tests inside an item may carry an itemId, which relatedItems copies to incItemId.
 */
type Related = Omit<TestItem, 'inclusionData' | 'diagnosticInclusions'> & {
  diagnosticInclusions?: Maybe<readonly Maybe<TestInclusion & { itemId?: Maybe<ItemId> }>[]>;
};

/**
 * Ids may be text or numbers, so both sides are converted: "101" and 101 are the same item.
 */
export const withoutItem = (items: readonly TestItem[], itemId: ItemId) =>
  items.filter((item) => Number(idOf(item)) !== Number(itemId));

/** What is for sale, with its tests where the cards and the cart look for them. */
export const relatedItems = (found: Maybe<readonly Maybe<Related>[]>, itemId: ItemId): TestItem[] =>
  withoutItem(
    (found ?? [])
      .filter((item) => item != null && isPriced(item))
      .map((item) => ({
        ...item,
        itemTitle: item?.itemName,
        inclusionData: item?.diagnosticInclusions?.map((test) => ({
          ...test,
          incItemId: test?.itemId,
          incTitle: test?.name,
        })),
      })),
    itemId,
  );
