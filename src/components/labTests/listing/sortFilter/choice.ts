import { SORT_ALPHABET_TYPE, SORT_NUMBER_TYPE, SORT_TYPES } from '@/config/tables/labTestSorting';
import { DIAGNOSTIC_ITEM_TYPE_TEXT } from '@/config/tables/labTestWords';
import type { DIAGNOSTICS_TYPE } from '@/graphql/enums/labTests';

export type ItemType = (typeof DIAGNOSTICS_TYPE)[keyof typeof DIAGNOSTICS_TYPE];

/** A heading of `diagnosticSortingJson` and one of its directions. */
export type SortChoice = { section: string; option: string };

/** What the user has applied to a list of tests. */
export type SortFilterChoice = {
  selectedType?: ItemType;
  /** The titles of the chosen categories. */
  selectedCategory: readonly string[];
  selectedDeal: boolean;
  selectedSortOptions?: SortChoice;
};

export const nothingChosen: SortFilterChoice = { selectedCategory: [], selectedDeal: false };

/** A sort alone narrows nothing. */
export const isFiltered = ({ selectedType, selectedCategory, selectedDeal }: SortFilterChoice) =>
  Boolean(selectedType) || selectedCategory.length > 0 || selectedDeal;

export const typeText = (type: string) =>
  type === 'PACKAGE' ? DIAGNOSTIC_ITEM_TYPE_TEXT.PACKAGE : DIAGNOSTIC_ITEM_TYPE_TEXT.TEST;

/** Reads from an item what a list can be sorted by. */
type SortKeys<Item> = {
  price: (item: Item) => number;
  name: (item: Item) => string | null | undefined;
  /** What is no number counts as 0. */
  popularity: (item: Item) => unknown;
  testCount: (item: Item) => number;
};

const ascending: readonly string[] = [SORT_NUMBER_TYPE.ASCENDING, SORT_ALPHABET_TYPE.ASCENDING].map((text) =>
  text.toLowerCase(),
);

/** Equal items keep their order. */
export function sortItems<Item>(
  items: readonly Item[],
  { section, option }: SortChoice,
  keys: SortKeys<Item>,
): Item[] {
  const sign = ascending.includes(option.toLowerCase()) ? 1 : -1;
  const isBy = (title: string) => section.toLowerCase() === title.toLowerCase();
  const nameOf = (item: Item) => (keys.name(item) ?? '').toLowerCase();
  if (isBy(SORT_TYPES.NAME))
    return items.toSorted((one, other) => sign * nameOf(one).localeCompare(nameOf(other)));

  const numberOf = (item: Item) => {
    if (isBy(SORT_TYPES.POPULARITY)) return Number(keys.popularity(item)) || 0;
    return isBy(SORT_TYPES.PARAMETER_COUNT) ? keys.testCount(item) : keys.price(item);
  };
  return items
    .map((item) => ({ item, number: numberOf(item) }))
    .toSorted((one, other) => sign * (one.number - other.number))
    .map(({ item }) => item);
}
