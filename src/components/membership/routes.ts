import { lazy } from 'react';
import { AppRoutes } from '@/common/routes';
import type { ScreenEntry } from '@/common/screenEntry';

export const membershipRoutes: ScreenEntry[] = [
  {
    name: AppRoutes.CommonWebView,
    component: lazy(() =>
      import('./webView/CommonWebView').then((module) => ({ default: module.CommonWebView })),
    ),
  },
];
