import { doctor_search_listing as texts } from '@/config/strings/consultations';

/** How the list is sorted, as events name it and as the user reads it. */
export const sortings = {
  location: { value: 'location', label: texts.location },
  availability: { value: 'availability', label: texts.avaliablity },
  nearby: { value: 'distance', label: texts.near },
} as const;

export type SortingName = keyof typeof sortings;
export type Sorting = { value: (typeof sortings)[SortingName]['value']; label: string };

/** The sorting with a value, in capital or small letters; by availability when there is none. */
export const sortingOf = (asked?: string | null): Sorting =>
  Object.values(sortings).find(({ value }) => value === asked?.toLowerCase()) ?? sortings.availability;
