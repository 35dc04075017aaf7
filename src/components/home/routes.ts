import { lazy } from 'react';
import { AppRoutes } from '@/common/routes';
import type { ScreenEntry } from '@/common/screenEntry';

export const homeRoutes: ScreenEntry[] = [
  {
    name: AppRoutes.HomeScreen,
    component: lazy(() => import('./HomeScreen').then((m) => ({ default: m.HomeScreen }))),
  },
  {
    name: AppRoutes.CovidScan,
    component: lazy(() => import('./web/CovidScan').then((m) => ({ default: m.CovidScan }))),
  },
  {
    name: AppRoutes.DealPageWebView,
    component: lazy(() => import('./web/DealPageWebView').then((m) => ({ default: m.DealPageWebView }))),
  },
];
