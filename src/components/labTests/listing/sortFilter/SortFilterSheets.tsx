/*
 * Draws the one sheet that is open, or nothing, and links it to the callbacks and the applied
 * choice it gets. As a closed sheet is not drawn at all, its unconfirmed selection goes with it,
 * and the next opening starts from `choice`.
 */
import { FILTER_TYPES } from '@/config/tables/labTestWords';
import { getOptionListType, getOptionsList } from '@/helpers/labTests/filters';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { TestFilterOverlay } from './TestFilterOverlay';
import { TestSortOverlay } from './TestSortOverlay';
import type { SortFilter } from './useSortFilter';

/** The sheets behind `TestSortFilterBar`. */
export function SortFilterSheets(props: SortFilter['sheets']) {
  const { choice, filterKind, openSheet, onClose } = props;
  const categories = useDiagnosticsCart().categoryList as readonly { itemTitle?: string }[];

  if (openSheet === 'sort')
    return (
      <TestSortOverlay
        heading={FILTER_TYPES.SORT}
        selectedSortOptions={choice.selectedSortOptions}
        onPressClearAll={props.onClearSort}
        onPressCross={onClose}
        onPressDone={props.onSort}
      />
    );
  if (openSheet !== 'filter' || !filterKind) return null;
  // A category without a title gives an empty array, which `flatMap` removes, so it never becomes
  // an option.
  const titles = categories.flatMap(({ itemTitle }) => itemTitle || []);
  const { selectedType, selectedCategory } = choice;
  // The type is a single value and the categories are a list, but the overlay takes lists only: no
  // type becomes [], and one type a list of one.
  return (
    <TestFilterOverlay
      heading={filterKind}
      type={getOptionListType(filterKind)}
      optionsList={getOptionsList(filterKind, titles) ?? []}
      selected={filterKind === FILTER_TYPES.TYPE ? [selectedType ?? []].flat() : selectedCategory}
      onPressClearAll={props.onClearFilter}
      onPressCross={onClose}
      onPressDone={props.onFilter}
    />
  );
}
