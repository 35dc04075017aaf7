/*
 * Shows the values of one group in one of three forms: a range, a flat list of check boxes, or an
 * accordion for each value with its parts inside. It holds no state: ticks are read from the
 * draft's selection, and changes go back through the draft's functions.
 */
import { FilterCheckBox } from '@/components/ui/FilterCheckBox';
import { Accordion } from './Accordion';
import { DiscountRange } from './DiscountRange';
import { endsOf, isHeld, rangeOf, type FilterGroup, type FilterValue } from './model';
import { PriceRange } from './PriceRange';
import type { FilterDraft } from './useFilterDraft';

type FilterPanelProps = {
  draft: Pick<FilterDraft, 'selection' | 'toggle' | 'toggleWhole' | 'setRange'>;
  group: FilterGroup;
};

/** What can be chosen in a group. */
export function FilterPanel({ draft, group }: FilterPanelProps) {
  const { selection, toggle, setRange } = draft;
  const held = selection[group.id] ?? [];
  const range = rangeOf(group);
  if (range) {
    // With nothing held these are the widest ends, for prices '0' and '1000000'.
    const [low = '', high = ''] = endsOf(selection, group.id);
    const Range = range.kind === 'price' ? PriceRange : DiscountRange;
    return <Range low={low} high={high} onChange={(ends) => setRange(group.id, ends)} />;
  }

  // The whole value is passed to toggle even for a part, because brands are loaded by the id of
  // the category, not of the part.
  const box = (value: FilterValue, part?: { id: string; name: string }) => {
    const { id, name } = part ?? value;
    return (
      <FilterCheckBox
        key={id}
        title={name}
        isMulti={group.isMulti}
        isChecked={held.includes(id)}
        onPress={() => toggle(group, value, part?.id)}
      />
    );
  };

  const hasParts = group.values.some(({ parts }) => parts?.length);
  return group.values.map((value) => {
    if (!hasParts) return box(value);
    return (
      <Accordion
        key={value.id}
        title={value.name}
        isOpen={isHeld(selection, group, value)}
        onPress={() => draft.toggleWhole(group, value)}
        showDropdownIcon={Boolean(value.parts?.length)}
      >
        {value.parts?.map((part) => box(value, part))}
      </Accordion>
    );
  });
}
