import { useState } from 'react';
import { inTime } from '@/common/inTime';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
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

const LIMIT = 10_000;

export type Filters = {
  groups: readonly FilterGroup[];
  selection: Selection;
  /** Those of the category that is chosen, where they were asked for. */
  brands?: FilterGroup;
};

export type FilterDraftProps = {
  filters: Filters;
  /** Asks for the brands of a category, where the listing can tell them apart. */
  loadBrands?: (categoryId: string) => Promise<FilterGroup | undefined>;
  onApplyFilters: (selection: Selection, brands?: FilterGroup) => void;
  onClose: () => void;
};

/** What the user makes of the filters before applying them. */
export function useFilterDraft({ filters, loadBrands, onApplyFilters, onClose }: FilterDraftProps) {
  const [selection, setSelection] = useState(filters.selection);
  const [brands, setBrands] = useState(filters.brands);
  const [isLoading, setIsLoading] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);
  const [activeId, setActiveId] = useState<string>();
  const [refusedId, setRefusedId] = useState<string>();
  const { run, stop } = useNewestWins();

  const groups = narrowed(filters.groups, selection, brands).filter(
    (group) => group.values.length > 0 || rangeOf(group),
  );
  const active = groups.find(({ id }) => id === activeId) ?? groups[0];

  function narrowTo(categoryId?: string) {
    stop();
    setIsLoading(false);
    if (!loadBrands) return;
    if (!categoryId) return setBrands(undefined);
    setIsLoading(true);
    run(() => inTime(loadBrands(categoryId), 'Fetching brands', LIMIT), {
      onAnswer(found) {
        setIsLoading(false);
        setBrands(found);
      },
      // All brands of the listing are offered then.
      onFailure(error) {
        setIsLoading(false);
        setBrands(undefined);
        void CommonBugFender('MedicineListingFilter_brands', error);
      },
    });
  }

  function toggle(group: FilterGroup, value: FilterValue, part?: string) {
    // Who chooses a part does not want the whole any more.
    const held = part ? without(selection, group, value.id) : selection;
    const next = toggled(held, group, part ?? value.id);
    setSelection(next);
    if (isCategory(group)) narrowTo(isHeld(next, group, value) ? value.id : undefined);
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
          narrowTo();
          setSelection({});
        }
      : undefined,
    isLoading,
    apply,
    /** The back key closes the question before the filters. */
    close: isLeaving ? () => setIsLeaving(false) : close,
    isLeaving,
    discard: onClose,
  };
}

export type FilterDraft = ReturnType<typeof useFilterDraft>;
