import { screensOf } from '@/common/screenEntry';

export const names = [] as const;

export const recordsRoutes = screensOf(names, () => import('./screens'));
