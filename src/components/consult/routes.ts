/*
 * Registers the location screen under its route name; its module is only imported once the screen
 * first renders.
 */
import { lazy } from 'react';
import { AppRoutes } from '@/app/routes';
import type { ScreenEntry } from '@/app/screenEntry';

export const consultRoutes: ScreenEntry[] = [
  {
    name: AppRoutes.SelectLocation,
    component: lazy(() =>
      import('./doctors/place/SelectLocation').then((module) => ({ default: module.SelectLocation })),
    ),
  },
];
