/*
 * Turns what the search service and the patient's history return into the rows and tiles that the
 * search screen shows. `rowsOf` makes keyword and product rows from suggestions, and `priceOf`
 * words the price of a product. `pastOf` and `boughtBefore` reduce earlier searches and orders to
 * a few tiles of one shape. All of these are pure functions, so the hooks decide when to load and
 * the model just shapes the answers.
 */
import type { SearchSuggestion } from '@/common/pharmacyTypes';
import type { GET_PATIENT_PAST_MEDICINE_SEARCHES } from '@/graphql/documents/pharmacy/discovery';
import type { ResultOf } from '@/graphql/graphql';
import { closePercentOff, getDiscountPercentage, rupees, spacedRupees } from '@/helpers/money';
import { getFormattedSearchResultName } from '@/helpers/text';
import { productOfSearch, type Product } from '../productCards/model';

export type MedicineSearchParams = {
  /** How events name the page from which the search began. */
  navSrcForSearchSuccess?: string;
  /** What the user ordered before. */
  alsoBoughtItems?: { sku?: string; name?: string | null; image?: unknown; status?: string | null }[];
  movedFrom?: string;
  isUniversalSearch?: boolean;
  /**
   * Not enough by itself: `useSearchToggle` also wants the search to have begun at the pharmacy's
   * home.
   */
  isSearchScreenToggleOptionsVisible?: boolean;
  nonCardDiscountPercentage?: number;
};

/**
 * Characters. A shorter text is neither looked up nor submitted, as `useSuggestions` and `submit`
 * both test this limit.
 */
export const SHORTEST_SEARCH = 3;

type Row = {
  /** The place among all suggestions, from 1 on. */
  position: number;
  name: string;
  /** The name in three pieces: before, in and after the part that was typed. */
  pieces: string[];
};
export type KeywordRow = Row & { type: 'keyword' };
export type ProductRow = Row & {
  type: 'product';
  product: Product;
  /** The place among the products, without keywords. */
  productPosition: number;
  pack: string;
};
/**
 * `type` tells the two apart, and checking it gives access to `product`, `pack` and
 * `productPosition`.
 */
export type SuggestionRow = KeywordRow | ProductRow;

/** Keywords and products in the order of the search service. */
export function rowsOf(suggestions: readonly SearchSuggestion[]): SuggestionRow[] {
  // Subtracting this count gives a product's own place as long as the keywords come first: after 2
  // keywords, the product at index 2 has position 3 and product position 1.
  const keywords = suggestions.filter(({ type }) => type === 'suggestion').length;
  return suggestions.map((record, index) => {
    const { name = '' } = record;
    const { isNameHighLighted, nameArr } = getFormattedSearchResultName(name);
    // A name without a highlight stays whole as a single piece, so readers of `pieces` can't count
    // on three.
    const pieces = isNameHighLighted ? nameArr : [name];
    const row = { position: index + 1, name: pieces.join(''), pieces };
    if (record.type === 'suggestion') return { ...row, type: 'keyword' };
    // The pack is worded when form and size are both known: 'strip', 10 and no unit give 'strip of
    // 10'. Otherwise it is empty.
    const { pack_form: form, pack_size: size, unit_of_measurement: unit = '' } = record;
    const product = productOfSearch({ ...record, name: row.name });
    return {
      ...row,
      type: 'product',
      product,
      productPosition: row.position - keywords,
      pack: form && size ? `${form} of ${size}${unit}` : '',
    };
  });
}

/** What a row says of the price. */
export function priceOf({ price: mrp, specialPrice = 0 }: Pick<Product, 'price' | 'specialPrice'>) {
  // A special price equal to the MRP is no reduction. With both at 200 the price is shown without
  // the MRP label, list price or discount; with no special price, 200 is labelled as MRP.
  const isReduced = specialPrice > 0 && specialPrice < mrp;
  return {
    label: specialPrice ? '' : 'MRP ',
    price: rupees(specialPrice || mrp),
    listPrice: isReduced ? `MRP ${spacedRupees(mrp)}` : '',
    discount: isReduced ? closePercentOff(getDiscountPercentage(mrp, specialPrice).toFixed(1)) : '',
    isLong: mrp > 999,
  };
}

type PastSearch = NonNullable<
  NonNullable<ResultOf<typeof GET_PATIENT_PAST_MEDICINE_SEARCHES>['getPatientPastMedicineSearches']>[number]
>;

/** A product that the user looked at or ordered before. */
export type Tile = { sku: string; name: string; image: string; isInStock?: boolean };

const MOST_TILES = 5;

/**
 * Entries share one list, and `typeId` changes its meaning with `searchType`: the typed text for a
 * search, the SKU for a product. Products without a name or an image are dropped before the cut to
 * five, so they take up no place.
 */
export function pastOf(searches: readonly (PastSearch | null)[]) {
  const known = searches.filter((search) => search !== null);
  return {
    texts: known.flatMap(({ searchType, typeId }) =>
      searchType === 'MEDICINE_SEARCH' && typeId ? [typeId] : [],
    ),
    viewed: known
      .flatMap(({ searchType, typeId: sku, name, image }): Tile[] =>
        searchType === 'MEDICINE' && sku && name && image ? [{ sku, name, image }] : [],
      )
      .slice(0, MOST_TILES),
  };
}

/**
 * Any other status gives undefined, which keeps unknown stock apart from out of stock.
 */
const stockWords: Record<string, boolean | undefined> = { 'in-stock': true, 'out-of-stock': false };

export const boughtBefore = (items: MedicineSearchParams['alsoBoughtItems'] = []): Tile[] =>
  items.slice(0, MOST_TILES).flatMap(({ sku, name, image, status }) => {
    // The image may come as a list, of which the first is taken; what is not a string then becomes
    // an empty one.
    const picture = Array.isArray(image) ? (image as unknown[])[0] : image;
    return sku
      ? [
          {
            sku,
            name: name ?? '',
            image: typeof picture === 'string' ? picture : '',
            isInStock: stockWords[status ?? ''],
          },
        ]
      : [];
  });
