import { lazy } from 'react';
import { AppRoutes } from '@/app/routes';
import type { ScreenEntry } from '@/app/screenEntry';

export const accountRoutes: ScreenEntry[] = [
  {
    name: AppRoutes.Login,
    component: lazy(() => import('./login/Login').then((module) => ({ default: module.Login }))),
  },
  {
    name: AppRoutes.OTPVerification,
    component: lazy(() =>
      import('./otp/OTPVerification').then((module) => ({ default: module.OTPVerification })),
    ),
  },
];
