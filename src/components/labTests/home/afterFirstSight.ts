import { lazy } from 'react';
import { patiently } from '@/common/patiently';

/** What the first sight of the page does without. It comes in one go, once that stands. */
const later = () => patiently(() => import('./later'));

export const Attendants = lazy(async () => ({ default: (await later()).Attendants }));
export const HomeCartBar = lazy(async () => ({ default: (await later()).HomeCartBar }));
