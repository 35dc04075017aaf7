import { screensOf } from '@/common/screenEntry';

export const names = [] as const;

export const helpRoutes = screensOf(names, () => import('./screens'));
