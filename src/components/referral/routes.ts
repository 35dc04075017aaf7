import { screensOf } from '@/common/screenEntry';

export const names = [] as const;

export const referralRoutes = screensOf(names, () => import('./screens'));
