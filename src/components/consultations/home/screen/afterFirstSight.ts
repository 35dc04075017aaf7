import { lazy } from 'react';
import { patiently } from '@/common/patiently';

const sections = () => patiently(() => import('./TabbedSections'));

/** Its script comes while the page asks for its layout. */
export const TabbedSections = lazy(async () => ({ default: (await sections()).TabbedSections }));

/** What shows once the user searches. It comes in one go, as soon as the page stands. */
export const fetchSearch = () => import('./SearchBody');
const search = () => patiently(fetchSearch);

export const Results = lazy(async () => ({ default: (await search()).Results }));
export const Suggestions = lazy(async () => ({ default: (await search()).Suggestions }));
