import { lazy } from 'react';
import { AppRoutes } from '@/common/routes';
import type { ScreenEntry } from '@/common/screenEntry';

export const programmesRoutes: ScreenEntry[] = [
  {
    name: AppRoutes.WelvioWebView,
    component: lazy(() => import('./welvio/WelvioWebView').then((m) => ({ default: m.WelvioWebView }))),
  },
];
