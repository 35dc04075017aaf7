import type { ScreenEntry } from '@/app/screenEntry';

export const homeRoutes: ScreenEntry[] = [];
