import { lazy } from 'react';
import { patiently } from '@/common/patiently';

const list = () => patiently(() => import('./ListContent'));

/** The list, whose script is fetched while the back end is asked for the doctors. */
export const ListContent = lazy(async () => ({ default: (await list()).ListContent }));

/** Fetches what the user can open over the list, in one script, once the doctors are there. */
export const fetchLater = () => import('./later');
const later = () => patiently(fetchLater);

export const BookingRequest = lazy(async () => ({ default: (await later()).BookingRequest }));
export const FilterScene = lazy(async () => ({ default: (await later()).FilterScene }));
export const NearbyPopup = lazy(async () => ({ default: (await later()).NearbyPopup }));
