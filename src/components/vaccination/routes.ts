import { screensOf } from '@/common/screenEntry';

export const names = [] as const;

export const vaccinationRoutes = screensOf(names, () => import('./screens'));
