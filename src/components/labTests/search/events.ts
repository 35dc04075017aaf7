/*
 * Turns what happens on the search page into analytics events for searching, filtering and adding
 * to the cart. The callers pass a reader, who is the patient with membership and city, along with
 * the facts of the moment, and the functions here shape these into the fields of the event.
 * Searching and adding report at once, while filtering first waits for the stored user type.
 */
import { FILTER_TYPES } from '@/config/tables/labTestWords';
import type { About } from '@/helpers/analytics/labTests/attributes';
import { DiagnosticItemSearched, DiagnosticSortFilter } from '@/helpers/analytics/labTests/browsing';
import { DiagnosticAddToCartEvent } from '@/helpers/analytics/labTests/cart';
import { filterTypeMapping } from '@/helpers/labTests/filters';
import { diagnosticsDisplayPrice } from '@/helpers/labTests/prices';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import { keptUserType } from '@/helpers/labTests/userType';
import type { SortFilterChoice } from '../listing/sortFilter/choice';
import type { FilterKind } from '../listing/sortFilter/useSortFilter';
import type { FoundTest, ListedTest } from './types';

export type SearchReader = About & { city: string };

/** An empty `keyword` stands for the popular tests, which show before a search. */
export const reportSearched = (
  reader: SearchReader,
  keyword: string,
  results: readonly (FoundTest | ListedTest)[],
  source?: string,
) => DiagnosticItemSearched({ ...reader, keyword, results, source });

type Filtered = {
  keyword: string;
  resultCount: number;
  choice: SortFilterChoice;
  filterKind: FilterKind | undefined;
};

/**
 * Gives the chosen values of the one filter that was used: categories `['Heart', 'Liver']` become
 * "Heart, Liver". A missing type, another kind or no kind at all gives an empty string.
 */
function filterName({ choice, filterKind }: Filtered) {
  if (filterKind === FILTER_TYPES.TYPE) return choice.selectedType ?? '';
  return filterKind === FILTER_TYPES.CATEGORY ? choice.selectedCategory.join(', ') : '';
}

/**
 * The event goes out after `keptUserType` resolves; if that rejects, nothing is sent and the
 * returned promise rejects too.
 */
export async function reportFiltered({ patient, isMember }: SearchReader, filtered: Filtered) {
  DiagnosticSortFilter({
    patient,
    isMember,
    source: 'Search',
    type: 'Filter',
    keyword: filtered.keyword,
    resultCount: filtered.resultCount,
    filterType: filtered.filterKind && filterTypeMapping(filtered.filterKind),
    filterName: filterName(filtered),
    userType: await keptUserType(),
  });
}

/**
 * More than one inclusion makes a package, so an item with one inclusion, or with none known, is
 * reported as a test.
 */
export const reportAdded = (
  reader: SearchReader,
  item: DiagnosticsCartItem,
  source: string,
  keyword: string,
) =>
  DiagnosticAddToCartEvent({
    ...reader,
    itemName: item.name,
    itemId: item.id,
    itemType: (item.inclusions?.length ?? 0) > 1 ? 'Package' : 'Test',
    price: item.price ?? 0,
    priceToShow: diagnosticsDisplayPrice(item, reader.isMember).priceToShow,
    source,
    keyword,
  });
