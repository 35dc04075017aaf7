import { lazy } from 'react';
import { AppRoutes } from '@/app/routes';
import type { ScreenEntry } from '@/app/screenEntry';

export const membershipRoutes: ScreenEntry[] = [
  {
    name: AppRoutes.CommonWebView,
    component: lazy(() =>
      import('./webView/CommonWebView').then((module) => ({ default: module.CommonWebView })),
    ),
  },
];
