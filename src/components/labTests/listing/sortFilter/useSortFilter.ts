import { useState } from 'react';
import { Keyboard } from 'react-native';
import { FILTER_TYPES } from '@/config/tables/labTestWords';
import { isFiltered, nothingChosen, type ItemType, type SortChoice, type SortFilterChoice } from './choice';

export type FilterKind = (typeof FILTER_TYPES)['TYPE' | 'CATEGORY' | 'DEALS'];

type Options = {
  /** Deals have an order of their own: they and a sort exclude each other. */
  dealsAreSorted?: boolean;
};

/** What the user applies to a list of tests. Every confirmation and every clearing gives a new `choice`. */
export function useSortFilter({ dealsAreSorted = false }: Options = {}) {
  const [choice, setChoice] = useState(nothingChosen);
  const [filterKind, setFilterKind] = useState<FilterKind>();
  const [openSheet, setOpenSheet] = useState<'filter' | 'sort'>();
  const [lastAction, setLastAction] = useState<'Filter' | 'Sort'>('Filter');

  const closeSheet = () => setOpenSheet(undefined);
  function apply(part: Partial<SortFilterChoice>) {
    setChoice((old) => ({ ...old, ...part }));
    closeSheet();
  }
  const applyFilter = (values: readonly string[]) =>
    apply(
      filterKind === FILTER_TYPES.TYPE
        ? { selectedType: values[0] as ItemType | undefined }
        : { selectedCategory: [...values] },
    );
  const clear = () => setChoice({ ...nothingChosen });

  return {
    choice,
    /** The chip that was pressed last. */
    filterKind,
    /** Which sheet was confirmed last. */
    lastAction,
    clear,
    /** The properties of `TestSortFilterBar`. */
    bar: {
      ...choice,
      hasAnySort: Boolean(choice.selectedSortOptions),
      showClearAll: isFiltered(choice),
      onPressGlobalClearAll: clear,
      onPressFilterOption(kind: FilterKind) {
        Keyboard.dismiss();
        setFilterKind(kind);
        if (kind !== FILTER_TYPES.DEALS) setOpenSheet('filter');
        else
          setChoice((old) => ({
            ...old,
            selectedDeal: !old.selectedDeal,
            selectedSortOptions: dealsAreSorted ? undefined : old.selectedSortOptions,
          }));
      },
      onPressSort() {
        Keyboard.dismiss();
        setOpenSheet('sort');
      },
    },
    /** The properties of `SortFilterSheets`. */
    sheets: {
      choice,
      filterKind,
      openSheet,
      onClose: closeSheet,
      onClearFilter: () => applyFilter([]),
      onFilter(values: readonly string[]) {
        setLastAction('Filter');
        applyFilter(values);
      },
      onClearSort: () => apply({ selectedSortOptions: undefined }),
      onSort(selectedSortOptions: SortChoice) {
        setLastAction('Sort');
        apply({ selectedSortOptions, ...(dealsAreSorted && { selectedDeal: false }) });
      },
    },
  };
}

export type SortFilter = ReturnType<typeof useSortFilter>;
