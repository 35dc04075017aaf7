import { lazy } from 'react';
import { AppRoutes } from '@/common/routes';
import type { ScreenEntry } from '@/common/screenEntry';

export const sharedRoutes: ScreenEntry[] = [
  {
    name: AppRoutes.ImageSliderScreen,
    component: lazy(() =>
      import('./ImageSliderScreen').then((module) => ({ default: module.ImageSliderScreen })),
    ),
  },
  {
    name: AppRoutes.RenderPdf,
    component: lazy(() => import('./RenderPdf').then((module) => ({ default: module.RenderPdf }))),
  },
];
