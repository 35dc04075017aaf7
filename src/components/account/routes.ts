import type { ScreenEntry } from '@/app/screenEntry';

export const accountRoutes: ScreenEntry[] = [];
