import { lazy } from 'react';
import { AppRoutes } from '@/common/routes';
import type { ScreenEntry } from '@/common/screenEntry';

export const pharmacyRoutes: ScreenEntry[] = [
  {
    name: AppRoutes.ViewCouponsList,
    component: lazy(() =>
      import('./coupons/ViewCouponsList').then((module) => ({ default: module.ViewCouponsList })),
    ),
  },
];
