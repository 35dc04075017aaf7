import { useState } from 'react';
import { useLoad } from '@/helpers/useLoad';
import {
  chosenIn,
  hasChoices,
  isCategory,
  isHeld,
  isSameSelection,
  narrowed,
  rangeOf,
  reversedRangeIn,
  toggled,
  without,
  type FilterGroup,
  type FilterValue,
  type Selection,
} from './model';

export type Filters = {
  groups: readonly FilterGroup[];
  selection: Selection;
  /** The brands of the chosen category, if they have been loaded. */
  brands?: FilterGroup;
};

export type FilterDraftProps = {
  filters: Filters;
  /** Loads the brands of a category; given where the listing can filter by them. */
  loadBrands?: (categoryId: string) => Promise<FilterGroup | undefined>;
  onApplyFilters: (selection: Selection, brands?: FilterGroup) => void;
  onClose: () => void;
};

/** The filters while the user changes them, before they are applied. */
export function useFilterDraft({ filters, loadBrands, onApplyFilters, onClose }: FilterDraftProps) {
  const [selection, setSelection] = useState(filters.selection);
  /** The category chosen here: empty if the user has taken it back, undefined if nothing was changed. */
  const [categoryId, setCategoryId] = useState<string>();
  const [isLeaving, setIsLeaving] = useState(false);
  const [activeId, setActiveId] = useState<string>();
  const [refusedId, setRefusedId] = useState<string>();

  const ownBrands = useLoad('MedicineListingFilter_brands', async () => loadBrands?.(categoryId ?? ''), {
    key: (loadBrands && categoryId) || '',
  });
  // Without an answer all brands of the listing are offered.
  const brands = categoryId === undefined ? filters.brands : ownBrands.answer;

  const groups = narrowed(filters.groups, selection, brands).filter(
    (group) => group.values.length > 0 || rangeOf(group),
  );
  const active = groups.find(({ id }) => id === activeId) ?? groups[0];

  function toggle(group: FilterGroup, value: FilterValue, part?: string) {
    // A user who chooses a part of a category no longer wants the whole of it.
    const held = part ? without(selection, group, value.id) : selection;
    const next = toggled(held, group, part ?? value.id);
    setSelection(next);
    if (isCategory(group) && loadBrands) setCategoryId(isHeld(next, group, value) ? value.id : '');
  }

  function apply() {
    const reversed = reversedRangeIn(selection);
    if (!reversed) return onApplyFilters(chosenIn(selection), brands);
    setIsLeaving(false);
    setActiveId(reversed);
    setRefusedId(reversed);
  }

  const close = () => (isSameSelection(selection, filters.selection) ? onClose() : setIsLeaving(true));

  return {
    groups,
    active,
    activate: ({ id }: FilterGroup) => setActiveId(id),
    selection,
    toggle,
    setRange(groupId: string, ends: readonly [string, string]) {
      setSelection({ ...selection, [groupId]: ends });
      setRefusedId(undefined);
    },
    /** The range that cannot be applied, as its lowest end is above its highest. */
    refusedId,
    clear: hasChoices(selection)
      ? () => {
          if (loadBrands) setCategoryId('');
          setSelection({});
        }
      : undefined,
    isLoading: Boolean(loadBrands && categoryId) && ownBrands.state === 'loading',
    apply,
    /** The back key closes the question before the filters. */
    close: isLeaving ? () => setIsLeaving(false) : close,
    isLeaving,
    discard: onClose,
  };
}

export type FilterDraft = ReturnType<typeof useFilterDraft>;
