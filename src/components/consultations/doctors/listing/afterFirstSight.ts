import { lazy } from 'react';
import { patiently } from '@/common/patiently';

const list = () => patiently(() => import('./ListContent'));

/** Its script comes while the doctors are asked for. */
export const ListContent = lazy(async () => ({ default: (await list()).ListContent }));

/** What stands above the list once the user asks for it. It comes in one go, as soon as the doctors are there. */
export const fetchLater = () => import('./later');
const later = () => patiently(fetchLater);

export const BookingRequest = lazy(async () => ({ default: (await later()).BookingRequest }));
export const FilterScene = lazy(async () => ({ default: (await later()).FilterScene }));
export const NearbyPopup = lazy(async () => ({ default: (await later()).NearbyPopup }));
