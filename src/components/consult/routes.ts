import type { ScreenEntry } from '@/app/screenEntry';

export const consultRoutes: ScreenEntry[] = [];
