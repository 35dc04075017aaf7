import { lazy } from 'react';
import { ahead } from '@/common/ahead';
import { patiently } from '@/common/patiently';

/** Everything below the first screenful, fetched as one script once the top of the page stands. */
const later = () => patiently(() => ahead(() => import('./later')));

export const Attendants = lazy(async () => ({ default: (await later()).Attendants }));
export const Footer = lazy(async () => ({ default: (await later()).Footer }));
export const LaterSection = lazy(async () => ({ default: (await later()).LaterSection }));
