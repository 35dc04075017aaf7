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
  {
    name: AppRoutes.SignUp,
    component: lazy(() => import('./profiles/signUp/SignUp').then((module) => ({ default: module.SignUp }))),
  },
  {
    name: AppRoutes.MultiSignup,
    component: lazy(() =>
      import('./profiles/multiSignup/MultiSignup').then((module) => ({ default: module.MultiSignup })),
    ),
  },
  {
    name: AppRoutes.EditProfile,
    component: lazy(() =>
      import('./profiles/editProfile/EditProfile').then((module) => ({ default: module.EditProfile })),
    ),
  },
];
