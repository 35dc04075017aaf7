import { lazy } from 'react';
import { AppRoutes } from '@/common/routes';
import type { ScreenEntry } from '@/common/screenEntry';

export const paymentsRoutes: ScreenEntry[] = [
  {
    name: AppRoutes.PaymentMethods,
    component: lazy(() =>
      import('./methods/PaymentMethods').then((module) => ({ default: module.PaymentMethods })),
    ),
  },
  {
    name: AppRoutes.MockPaymentStatusSelectionScreen,
    component: lazy(() =>
      import('./simulated/MockPaymentStatusSelectionScreen').then((module) => ({
        default: module.MockPaymentStatusSelectionScreen,
      })),
    ),
  },
  {
    name: AppRoutes.PaymentPending,
    component: lazy(() =>
      import('./waiting/PaymentPending').then((module) => ({ default: module.PaymentPending })),
    ),
  },
  {
    name: AppRoutes.PaymentConfirmation,
    component: lazy(() =>
      import('./confirmation/PaymentConfirmation').then((module) => ({
        default: module.PaymentConfirmation,
      })),
    ),
  },
  {
    name: AppRoutes.PaymentFailed,
    component: lazy(() =>
      import('./failure/PaymentFailed').then((module) => ({ default: module.PaymentFailed })),
    ),
  },
  {
    name: AppRoutes.PaymentStatusConsult,
    component: lazy(() =>
      import('./consultResult/PaymentStatusConsult').then((module) => ({
        default: module.PaymentStatusConsult,
      })),
    ),
  },
  {
    name: AppRoutes.OtherBanks,
    component: lazy(() => import('./banks/OtherBanks').then((module) => ({ default: module.OtherBanks }))),
  },
  {
    name: AppRoutes.PaymentStatusPharma,
    component: lazy(() =>
      import('./pharmacyResult/PaymentStatusPharma').then((module) => ({
        default: module.PaymentStatusPharma,
      })),
    ),
  },
  {
    name: AppRoutes.PaymentStatusDiag,
    component: lazy(() =>
      import('./labTestResult/PaymentStatusDiag').then((module) => ({ default: module.PaymentStatusDiag })),
    ),
  },
];
