import dayjs from 'dayjs';
import { dateFormatterDDMM } from '@/helpers/dates';
import { capitalizeWords } from '@/helpers/text';
import type { FilterOptions } from './options';

export const filterGroups = {
  city: { menu: 'City', label: 'City' },
  brands: { menu: 'Brands', label: 'Brands' },
  experience: { menu: 'Experience', label: 'In Years' },
  availability: { menu: 'Availability', label: 'Availability' },
  fee: { menu: 'Fees', label: 'In Rupees' },
  gender: { menu: 'Gender', label: '' },
  language: { menu: 'Language', label: '' },
} as const;

export type FilterGroup = keyof typeof filterGroups;
export const groupNames = Object.keys(filterGroups) as FilterGroup[];

/** The chosen options of a group, and its name for events, which the first press in the group sets. */
type Choice = { label: string; chosen: readonly string[] };

/** The chosen options of all groups. They are kept apart from the offered ones, which may arrive later. */
export type FilterChoices = Record<FilterGroup, Choice>;

export const choicesOf = (chosenIn: (group: FilterGroup) => readonly string[]) =>
  Object.fromEntries(
    groupNames.map((group) => [group, { label: filterGroups[group].label, chosen: chosenIn(group) }]),
  ) as FilterChoices;

/** The same groups, by the names that they have by now, with nothing chosen. */
export const withoutChoices = (choices: FilterChoices) =>
  Object.fromEntries(
    groupNames.map((group): [string, Choice] => [group, { ...choices[group], chosen: [] }]),
  ) as FilterChoices;

export const hasChoices = (choices: FilterChoices) =>
  groupNames.some((group) => choices[group].chosen.length > 0);

const withChosen = (choices: FilterChoices, group: FilterGroup, chosen: readonly string[]): FilterChoices => {
  const keepsLabel = group === 'city' || group === 'brands';
  return {
    ...choices,
    [group]: { label: keepsLabel ? choices[group].label : filterGroups[group].menu, chosen },
  };
};

export function toggled(choices: FilterChoices, group: FilterGroup, option: string) {
  const { chosen } = choices[group];
  const others = chosen.filter((one) => one !== option);
  return withChosen(choices, group, others.length < chosen.length ? others : [...chosen, option]);
}

export const withoutDays = (choices: FilterChoices) => withChosen(choices, 'availability', []);

export const withDay = (choices: FilterChoices, date: Date) =>
  withChosen(choices, 'availability', [...choices.availability.chosen, dayjs(date).format('YYYY-MM-DD')]);

/** Every group with a choice, by its label. */
export const chosenByLabel = (choices: FilterChoices) =>
  groupNames.flatMap((group) => {
    const { label, chosen } = choices[group];
    return chosen.length > 0 ? [[label || filterGroups[group].menu, chosen] as const] : [];
  });

export const filtersAppliedText = (choices: FilterChoices) =>
  JSON.stringify(chosenByLabel(choices).map(([label, chosen]) => ({ [label]: chosen })));

type Option = { name?: string | null; brandName?: string | null };
type Chip = { value: string; title: string };

const titleOf = (value: string) =>
  /^\d{4}-\d\d-\d\d$/.test(value) ? dateFormatterDDMM(value, 'D MMM YYYY') : capitalizeWords(value);

/** The options of a group, followed by chosen ones that are not among them, such as a day of the calendar. */
export function chipsOf(
  options: FilterOptions,
  group: Exclude<FilterGroup, 'city'>,
  chosen: readonly string[],
): Chip[] {
  const offered = (options[group] ?? []).flatMap((option: Option) => {
    const { name, brandName } = option;
    return name ? [{ value: name, title: titleOf(brandName || name) }] : [];
  });
  const more = chosen.filter((value) => !offered.some((option) => option.value === value));
  return [...offered, ...more.map((value) => ({ value, title: titleOf(value) }))];
}

type CitySection = { title: string; data: string[] };

/** The cities whose names hold the text, by state. */
export function citiesWith(options: FilterOptions, text: string): CitySection[] {
  const wanted = text.toLowerCase();
  return (options.city ?? []).flatMap(({ state, data }) => {
    const cities = (data ?? []).flatMap((city) => (city?.toLowerCase().includes(wanted) ? [city] : []));
    return cities.length > 0 ? [{ title: state ?? '', data: cities }] : [];
  });
}
