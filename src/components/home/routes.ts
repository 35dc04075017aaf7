import { lazy } from 'react';
import { AppRoutes } from '@/app/routes';
import type { ScreenEntry } from '@/app/screenEntry';

export const homeRoutes: ScreenEntry[] = [
  {
    name: AppRoutes.HomeScreen,
    component: lazy(() => import('./HomeScreen').then((m) => ({ default: m.HomeScreen }))),
  },
];
