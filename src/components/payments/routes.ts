import { lazy } from 'react';
import { AppRoutes } from '@/common/routes';
import type { ScreenEntry } from '@/common/screenEntry';

export const paymentsRoutes: ScreenEntry[] = [
  {
    name: AppRoutes.MockPaymentStatusSelectionScreen,
    component: lazy(() =>
      import('./simulated/MockPaymentStatusSelectionScreen').then((module) => ({
        default: module.MockPaymentStatusSelectionScreen,
      })),
    ),
  },
  {
    name: AppRoutes.OtherBanks,
    component: lazy(() => import('./banks/OtherBanks').then((module) => ({ default: module.OtherBanks }))),
  },
];
