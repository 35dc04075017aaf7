import { screensOf } from '@/common/screenEntry';

export const names = [] as const;

export const labTestsRoutes = screensOf(names, () => import('./screens'));
