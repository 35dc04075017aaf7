import type { ScreenEntry } from '@/common/screenEntry';

export const vaccinationRoutes: ScreenEntry[] = [];
