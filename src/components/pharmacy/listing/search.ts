/*
 * Translates between the form of the search service and that of the listing: pages become
 * products, sortings and groups, and choices are carried both ways. Ids are texts within the
 * listing, so a numeric one is remembered in its group and put back on sending.
 */
import type { SearchFilter, SearchPage, SearchSelection } from '@/common/pharmacyTypes';
import { productOfSearch } from '../productCards/model';
import { isRange, withoutInternal, type FilterGroup, type Selection } from './filter/model';
import type { ListingAnswer } from './useListing';

export type SearchAnswer = ListingAnswer & { heading: string };

/**
 * The id 7 becomes '7' with 7 as sentId; an id that is a text already has no sentId and goes back
 * as it is.
 */
const groupOf = ({ id = '', name = '', values = [] }: SearchFilter): FilterGroup => ({
  id,
  title: name,
  isMulti: true,
  values: values.map(({ id: valueId = '', name: value = '' }) => ({
    id: String(valueId),
    sentId: typeof valueId === 'number' ? valueId : undefined,
    name: value,
  })),
});

/** The filters as groups. The category comes last, without those that no patient looks for; empty lists are left out. */
function groupsOf(filters: readonly SearchFilter[]) {
  const category = filters.find(({ id, values }) => id === 'category' && values?.length);
  // Emptiness is checked after the internal categories are gone, so a list that held only those
  // disappears too. Filters of another type stay without values.
  return [
    ...filters.filter(({ id }) => id !== 'category'),
    ...(category ? [{ ...category, values: withoutInternal(category.values!) }] : []),
  ]
    .filter(({ type, values }) => type !== 'list' || values?.length)
    .map(groupOf);
}

/**
 * Sortings or filters that are not an array count as none, since mapping them would throw.
 */
export const answerOf = (page: SearchPage = {}): SearchAnswer => ({
  products: (page.products ?? []).map(productOfSearch),
  total: page.matchingProducts ?? 0,
  sortings: (Array.isArray(page.sortBy) ? page.sortBy : []).map(({ id = '', name = '' }) => ({ id, name })),
  groups: groupsOf(Array.isArray(page.filters) ? page.filters : []),
  heading: page.search_heading ?? '',
});

/** The filters in the form that the search service takes. */
export const filtersOf = (selection: Selection, groups: readonly FilterGroup[]): SearchSelection[] =>
  Object.entries(selection).map(([id, values]) => {
    if (isRange(id)) return { id, selMin: Number(values[0] ?? 0), selMax: Number(values[1] ?? 0) };
    const offered = groups.find((group) => group.id === id)?.values;
    // A value that the groups do not offer is sent as the text it is held as.
    const sentId = (value: string) => offered?.find((one) => one.id === value)?.sentId ?? value;
    return { id, selValues: values.map(sentId) };
  });

/**
 * An end that is not given counts as 0, and numbers become texts, so 0 and 90 are held as '0' and
 * '90'.
 */
export const selectionOf = (filters: readonly SearchSelection[] = []): Selection =>
  Object.fromEntries(
    filters.map(({ id, selValues, selMin, selMax }) => [
      id,
      (isRange(id) ? [selMin ?? 0, selMax ?? 0] : (selValues ?? [])).map(String),
    ]),
  );
