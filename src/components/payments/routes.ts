import type { ScreenEntry } from '@/common/screenEntry';

export const paymentsRoutes: ScreenEntry[] = [];
