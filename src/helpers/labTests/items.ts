import type { Maybe } from '@/common/maybe';
import { AppConfig } from '@/config/AppConfig';
import {
  calculateObservationCount,
  getParameterCountForAddCart,
  type Observations,
  type PricedInclusion,
} from './inclusions';
import { cartPricesOf } from './prices';
import type { CartPrices, DiagnosticsCartItem, ItemId, PricingEntries } from './types';

const patientGenders: Record<string, string | undefined> = { M: 'MALE', F: 'FEMALE' };
const codes: Record<string, string | undefined> = { Male: 'M', Female: 'F', M: 'M', F: 'F' };

/** For whom an item is, from the back end's code. */
export const DiagnosticItemGenderMapping = (code: Maybe<string>) => patientGenders[code ?? ''] ?? 'ALL';

/** The code for a word of the content service. What was found in a search has its code already. */
export const DiagnosticPopularSearchGenderMapping = (word: Maybe<string>) => codes[word ?? ''] ?? 'B';

type NewItem = CartPrices & {
  id: ItemId;
  name?: Maybe<string>;
  /** The back end's code. */
  gender?: Maybe<string>;
  inclusions?: Maybe<readonly Maybe<ItemId>[]>;
  collectionMethod?: string;
  isSelected?: boolean;
  thumbnail?: Maybe<string>;
  parameterCount?: number;
};

/** A test contains itself. */
const inclusionsOf = (inclusions: Maybe<readonly Maybe<ItemId>[]>, id: ItemId) =>
  (inclusions?.length ? inclusions : [id]).filter((one) => one != null).map(Number);

/** An item as the cart keeps it. One that the back end has priced comes through `cartItemOf`. */
export function createDiagnosticAddToCartObject(item: NewItem): DiagnosticsCartItem {
  const inclusions = inclusionsOf(item.inclusions, item.id);
  return {
    ...item,
    id: String(item.id),
    name: item.name ?? '',
    gender: DiagnosticItemGenderMapping(item.gender),
    mou: 1,
    thumbnail: item.thumbnail ?? '',
    collectionMethod: item.collectionMethod || 'HC',
    inclusions,
    isSelected: item.isSelected || AppConfig.Configuration.DEFAULT_ITEM_SELECTION_FLAG,
    parameterCount: item.parameterCount || inclusions.length,
  };
}

/** An item with its prices, as the back end answers. */
export type PricedItem = {
  itemId?: Maybe<ItemId>;
  itemName?: Maybe<string>;
  gender?: Maybe<string>;
  inclusions?: Maybe<readonly Maybe<ItemId>[]>;
  packageCalculatedMrp?: Maybe<number>;
  diagnosticPricing?: PricingEntries;
  allObservations?: Observations;
  diagnosticInclusions?: Maybe<readonly Maybe<PricedInclusion>[]>;
};

/** How many values an item measures. */
const parameterCountOf = (item: Maybe<PricedItem>) =>
  calculateObservationCount(item?.allObservations) || getParameterCountForAddCart(item);

type Known = Pick<NewItem, 'name' | 'inclusions' | 'thumbnail' | 'collectionMethod' | 'parameterCount'>;

/** An item of the back end as it comes into the cart, with what a screen knows better. */
export const cartItemOf = (priced: PricedItem, known?: Known) =>
  createDiagnosticAddToCartObject({
    ...cartPricesOf(priced.diagnosticPricing, priced.packageCalculatedMrp),
    id: priced.itemId ?? '',
    name: priced.itemName,
    gender: priced.gender,
    inclusions: priced.inclusions,
    parameterCount: parameterCountOf(priced),
    ...known,
  });

/** The item with the prices of another city. One that has none there stays as it was. */
export function createDiagnosticCartSettingObject(
  priced: Maybe<PricedItem>,
  item: DiagnosticsCartItem,
): DiagnosticsCartItem {
  if (!priced?.diagnosticPricing?.length) return item;
  const id = priced.itemId ?? item.id;
  const inclusions = inclusionsOf(priced.inclusions, id);
  return {
    id: String(id),
    name: priced.itemName ?? item.name,
    gender: item.gender,
    ...cartPricesOf(priced.diagnosticPricing, priced.packageCalculatedMrp),
    mou: 1,
    thumbnail: item.thumbnail,
    inclusions,
    collectionMethod: 'HC',
    isSelected: item.isSelected,
    parameterCount: parameterCountOf(priced) || inclusions.length,
  };
}

/** The one test that children may have. */
export const isRtpcrInCart = (items: readonly { id?: Maybe<ItemId> }[]) =>
  items.some(({ id }) => AppConfig.Configuration.DIAGNOSTICS_COVID_ITEM_IDS.includes(Number(id)));
