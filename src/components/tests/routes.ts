/*
 * Registers the tab bar as a screen whose code is loaded on first use.
 */
import { lazy } from 'react';
import { AppRoutes } from '@/app/routes';
import type { ScreenEntry } from '@/app/screenEntry';

export const testsRoutes: ScreenEntry[] = [
  { name: AppRoutes.TabBar, component: lazy(() => import('./tabBar/TabBar')) },
];
