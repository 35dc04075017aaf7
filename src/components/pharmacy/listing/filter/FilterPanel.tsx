import { useState } from 'react';
import { FilterCheckBox } from '@/components/ui/FilterCheckBox';
import { Accordion } from './Accordion';
import { DiscountRange } from './DiscountRange';
import { endsOf, isHeld, rangeOf, type FilterGroup, type FilterValue } from './model';
import { PriceRange } from './PriceRange';
import type { FilterDraft } from './useFilterDraft';

type FilterPanelProps = {
  draft: Pick<FilterDraft, 'selection' | 'toggle' | 'setRange' | 'refusedId'>;
  group: FilterGroup;
};

/** What can be chosen in a group. */
export function FilterPanel({ draft, group }: FilterPanelProps) {
  const { selection, toggle, setRange } = draft;
  const [turned, setTurned] = useState<Readonly<Record<string, boolean>>>({});
  const held = selection[group.id] ?? [];
  const range = rangeOf(group);
  if (range) {
    const [low = '', high = ''] = endsOf(selection, group.id);
    const Range = range.kind === 'price' ? PriceRange : DiscountRange;
    return (
      <Range
        low={low}
        high={high}
        isRefused={draft.refusedId === group.id}
        onChange={(ends) => setRange(group.id, ends)}
      />
    );
  }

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

  return group.values.map((value) => {
    if (!value.parts?.length) return box(value);
    // Opening the parts of a value does not choose any of them.
    const isOpen = turned[value.id] ?? isHeld(selection, group, value);
    return (
      <Accordion
        key={value.id}
        title={value.name}
        isOpen={isOpen}
        onPress={() => setTurned({ ...turned, [value.id]: !isOpen })}
      >
        {value.parts.map((part) => box(value, part))}
      </Accordion>
    );
  });
}
