import type { ScreenEntry } from '@/common/screenEntry';

export const labTestsRoutes: ScreenEntry[] = [];
