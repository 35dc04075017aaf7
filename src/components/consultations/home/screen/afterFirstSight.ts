import { lazy } from 'react';
import { patiently } from '@/common/patiently';

const sections = () => patiently(() => import('./TabbedSections'));

/** The tabs, whose script is fetched while the back end is asked for the layout. */
export const TabbedSections = lazy(async () => ({ default: (await sections()).TabbedSections }));

/** Fetches the list of doctors, to which most of the page leads. */
export const fetchDoctors = () => import('../../doctors/listing/DoctorSearchListing');

/** Fetches the results and suggestions of a search, in one script, once the page shows. */
export const fetchSearch = () => import('./SearchBody');
const search = () => patiently(fetchSearch);

export const Results = lazy(async () => ({ default: (await search()).Results }));
export const Suggestions = lazy(async () => ({ default: (await search()).Suggestions }));
