import { doctor_search_listing as texts } from '@/config/strings/consultations';

/** How the list is sorted, as events name it and as the user reads it. */
export const sortings = {
  location: { value: 'location', label: texts.location },
  availability: { value: 'availability', label: texts.avaliablity },
  nearby: { value: 'distance', label: texts.near },
} as const;

export type SortingName = keyof typeof sortings;
export type Sorting = { value: string; label: string };

/** The sorting that a page or a link asks for. Until the first change the user reads it as it was asked. */
export const sortingOf = (asked?: string): Sorting =>
  asked ? { value: asked.toLowerCase(), label: asked } : sortings.availability;
