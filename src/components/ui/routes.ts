import { lazy } from 'react';
import { AppRoutes } from '@/app/routes';
import type { ScreenEntry } from '@/app/screenEntry';

export const sharedRoutes: ScreenEntry[] = [
  {
    name: AppRoutes.ImageSliderScreen,
    component: lazy(() =>
      import('./ImageSliderScreen').then((module) => ({ default: module.ImageSliderScreen })),
    ),
  },
];
