import { mapValues } from 'es-toolkit/object/mapValues';
import { omit } from 'es-toolkit/object/omit';

export type FilterValue = {
  id: string;
  /** The id as the service wants it back, if it is a number there. */
  sentId?: number;
  name: string;
  /** The subcategories of a category. */
  parts?: { id: string; name: string }[];
};

export type FilterGroup = {
  id: string;
  title: string;
  /** Whether several values can be chosen. */
  isMulti: boolean;
  /** Empty for prices and discounts, which have a range instead. */
  values: FilterValue[];
};

/** The ids of what is chosen in each group, or the two ends of a range. */
export type Selection = Readonly<Record<string, readonly string[]>>;

type Range = { kind: 'price' | 'discount'; ends: readonly [string, string] };

const discount: Range = { kind: 'discount', ends: ['0', '100'] };
const ranges: Record<string, Range | undefined> = {
  price: { kind: 'price', ends: ['0', '1000000'] },
  discount,
  discount_percentage: discount,
};

const categoryIds = ['category', '__categories'];
const brandIds = ['brand', 'product_brand'];

export const isCategory = ({ id }: Pick<FilterGroup, 'id'>) => categoryIds.includes(id);
export const isBrand = ({ id }: Pick<FilterGroup, 'id'>) => brandIds.includes(id);

export const rangeOf = ({ id, values }: FilterGroup) => (values.length > 0 ? undefined : ranges[id]);
export const isRange = (groupId: string) => groupId in ranges;

/** The ends of the range of a group, as they are chosen or at their widest. */
export const endsOf = (selection: Selection, groupId: string) =>
  selection[groupId]?.length ? selection[groupId] : (ranges[groupId]?.ends ?? []);

/** The selection with the widest end in place of an emptied one. */
export const withEnds = (selection: Selection): Selection =>
  mapValues(selection, (held, id) =>
    held.length && isRange(id) ? endsOf({}, id).map((end, at) => held[at] || end) : held,
  );

/** A search takes a range from 0 to 0 for none. */
export const withoutZeros = (selection: Selection): Selection =>
  mapValues(selection, (held, id) => (isRange(id) && !held.some(Number) ? [] : held));

/** The groups of which something is chosen. */
export const chosenIn = (selection: Selection): Selection =>
  Object.fromEntries(Object.entries(selection).filter(([, held]) => held.length > 0));

export const hasChoices = (selection: Selection) => Object.keys(chosenIn(selection)).length > 0;

/** How much is chosen in a group; a range of discounts counts as one. */
export const countOf = (selection: Selection, groupId: string) => {
  const { length } = selection[groupId] ?? [];
  return groupId === 'discount_percentage' ? Math.min(length, 1) : length;
};

/** The group changed last stands last: in this order the filters are sent and reported. */
export const withHeld = (selection: Selection, id: string, held: readonly string[]): Selection => ({
  ...omit(selection, [id]),
  [id]: held,
});

export function toggled(selection: Selection, group: FilterGroup, value: string): Selection {
  const { id, isMulti } = group;
  const held = selection[id] ?? [];
  if (held.includes(value)) return without(selection, group, value);
  return withHeld(selection, id, isMulti ? [...held, value] : [value]);
}

export const without = (selection: Selection, { id }: FilterGroup, value: string) =>
  withHeld(
    selection,
    id,
    (selection[id] ?? []).filter((one) => one !== value),
  );

/** Whether a value is chosen, or one of its parts. */
export const isHeld = (selection: Selection, group: FilterGroup, { id, parts = [] }: FilterValue) =>
  [id, ...parts.map((part) => part.id)].some((one) => selection[group.id]?.includes(one));

export const hasCategory = (selection: Selection) => categoryIds.some((id) => selection[id]);

/** The groups, with the brands of one category in place of all brands. */
export const narrowed = (groups: readonly FilterGroup[], brands?: FilterGroup) =>
  brands ? groups.map((group) => (isBrand(group) ? brands : group)) : groups;

/** Categories that the catalogue needs for itself, but no patient looks for. */
const internalCategories = new Set([
  'pharma',
  'non dpco',
  'pl',
  'fmcg',
  'shop by brand',
  'banners',
  'velorahub',
  'velorahubv1',
  'special offers',
  'banner 1',
  'banner 2',
  'banner 3',
  'most viewed',
]);

export const withoutInternal = <Value extends { name?: string }>(values: readonly Value[]) =>
  values.filter(({ name = '' }) => !internalCategories.has(name.toLowerCase()));
