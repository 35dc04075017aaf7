import { lazy } from 'react';
import { AppRoutes } from '@/app/routes';
import type { ScreenEntry } from '@/app/screenEntry';

export const programmesRoutes: ScreenEntry[] = [
  {
    name: AppRoutes.WelvioWebView,
    component: lazy(() => import('./welvio/WelvioWebView').then((m) => ({ default: m.WelvioWebView }))),
  },
];
