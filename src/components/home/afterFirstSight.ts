import { lazy } from 'react';
import { ahead } from '@/common/ahead';
import { patiently } from '@/common/patiently';

/** Fetches what home does not need for its first screenful, in one script, once that shows. */
export const fetchLater = () => import('./later');

const later = () => patiently(() => ahead(fetchLater));

export const MoreSections = lazy(async () => ({ default: (await later()).MoreSections }));
export const Attendants = lazy(async () => ({ default: (await later()).Attendants }));
export const HomeMedibar = lazy(async () => ({ default: (await later()).HomeMedibar }));
export const RecentSearches = lazy(async () => ({ default: (await later()).RecentSearches }));
export const SearchResults = lazy(async () => ({ default: (await later()).SearchResults }));
