import type { ScreenEntry } from '@/common/screenEntry';

export const referralRoutes: ScreenEntry[] = [];
