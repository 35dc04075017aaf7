import type { ScreenEntry } from '@/common/screenEntry';

export const pharmacyRoutes: ScreenEntry[] = [];
