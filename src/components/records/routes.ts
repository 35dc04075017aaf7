import type { ScreenEntry } from '@/common/screenEntry';

export const recordsRoutes: ScreenEntry[] = [];
