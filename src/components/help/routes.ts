import type { ScreenEntry } from '@/common/screenEntry';

export const helpRoutes: ScreenEntry[] = [];
