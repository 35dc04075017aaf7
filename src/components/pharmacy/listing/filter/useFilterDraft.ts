import { isEqual } from 'es-toolkit/predicate/isEqual';
import { useState } from 'react';
import { useLoad } from '@/helpers/useLoad';
import {
  countOf,
  hasCategory,
  hasChoices,
  isCategory,
  isHeld,
  narrowed,
  toggled,
  withEnds,
  withHeld,
  without,
  withoutZeros,
  type FilterGroup,
  type FilterValue,
  type Selection,
} from './model';

type Filters = { groups: readonly FilterGroup[]; selection: Selection };

/** The brands of the category that was chosen last, also for the next time that the filters open. */
let lastBrands: FilterGroup | undefined;

export type FilterDraftProps = {
  filters: Filters;
  /** Loads the brands of a category; given where the listing can filter by them. */
  loadBrands?: (categoryId: string) => Promise<FilterGroup | undefined>;
  onApplyFilters: (selection: Selection) => void;
  onClose: () => void;
};

/** The filters while the user changes them, before they are applied. */
export function useFilterDraft({ filters, loadBrands, onApplyFilters, onClose }: FilterDraftProps) {
  const isSearch = !loadBrands;
  const [selection, setSelection] = useState(filters.selection);
  const applied = isSearch ? withoutZeros(selection) : selection;
  const [categoryId, setCategoryId] = useState('');
  const [brands, setBrands] = useState(loadBrands && hasCategory(filters.selection) ? lastBrands : undefined);
  const [isLeaving, setIsLeaving] = useState(false);
  const [activeId, setActiveId] = useState<string>();

  const loading = useLoad('MedicineListingFilter_brands', async () => loadBrands?.(categoryId), {
    key: categoryId,
    onAnswer(found) {
      if (!found) return;
      lastBrands = found;
      setBrands(found);
    },
  });

  const groups = narrowed(filters.groups, brands);
  const active = groups.find(({ id }) => id === activeId) ?? groups[0];

  function toggle(group: FilterGroup, value: FilterValue, part?: string) {
    const next = toggled(selection, group, part ?? value.id);
    setSelection(next);
    const isChosen = next[group.id]?.includes(part ?? value.id) || next[group.id]?.includes(value.id);
    if (!isCategory(group) || !loadBrands || !isChosen) return;
    // The brands may have failed to load.
    if (value.id === categoryId) loading.retry();
    else setCategoryId(value.id);
  }

  /** A category with parts is open while it is chosen, or one of its parts. */
  const toggleWhole = (group: FilterGroup, value: FilterValue) =>
    setSelection(
      isHeld(selection, group, value)
        ? without(selection, group, value.id)
        : toggled(selection, group, value.id),
    );

  // In a search the order of the filters counts, too.
  const compared = (held: Selection) => (isSearch ? Object.entries(held) : held);
  const close = () =>
    isEqual(compared(selection), compared(filters.selection)) ? onClose() : setIsLeaving(true);

  return {
    groups,
    active,
    activate: ({ id }: FilterGroup) => setActiveId(id),
    selection,
    count: ({ id }: FilterGroup) => countOf(applied, id),
    toggle,
    toggleWhole,
    setRange: (groupId: string, ends: readonly [string, string]) =>
      // A search knows no open end.
      setSelection(withHeld(selection, groupId, isSearch ? ends.map((end) => String(Number(end))) : ends)),
    // A search offers it for whatever was touched.
    clear: (isSearch ? Object.keys(selection).length : hasChoices(selection))
      ? () => {
          setCategoryId('');
          setBrands(undefined);
          setSelection({});
        }
      : undefined,
    isLoading: categoryId !== '' && loading.state === 'loading',
    apply: () => onApplyFilters(withEnds(applied)),
    /** The back key closes the question before the filters. */
    close: isLeaving ? () => setIsLeaving(false) : close,
    isLeaving,
    discard: onClose,
  };
}

export type FilterDraft = ReturnType<typeof useFilterDraft>;
