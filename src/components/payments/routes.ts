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
  {
    name: AppRoutes.MyPaymentsScreen,
    component: lazy(() =>
      import('./transactions/MyPaymentsScreen').then((module) => ({ default: module.MyPaymentsScreen })),
    ),
  },
  {
    name: AppRoutes.ConsultPaymentScreen,
    component: lazy(() =>
      import('./statusPages/ConsultPaymentScreen').then((module) => ({
        default: module.ConsultPaymentScreen,
      })),
    ),
  },
  {
    name: AppRoutes.PaymentStatusScreen,
    component: lazy(() =>
      import('./statusPages/PaymentStatusScreen').then((module) => ({ default: module.PaymentStatusScreen })),
    ),
  },
  {
    name: AppRoutes.RefundStatus,
    component: lazy(() =>
      import('./statusPages/RefundStatus').then((module) => ({ default: module.RefundStatus })),
    ),
  },
  {
    name: AppRoutes.TxnsandPayments,
    component: lazy(() =>
      import('./management/menus/TxnsandPayments').then((module) => ({ default: module.TxnsandPayments })),
    ),
  },
  {
    name: AppRoutes.OrdersAndTxnOptions,
    component: lazy(() =>
      import('./management/menus/OrdersAndTxnOptions').then((module) => ({
        default: module.OrdersAndTxnOptions,
      })),
    ),
  },
  {
    name: AppRoutes.ManagePayments,
    component: lazy(() =>
      import('./management/ManagePayments').then((module) => ({ default: module.ManagePayments })),
    ),
  },
  {
    name: AppRoutes.OneVeloraMembership,
    component: lazy(() =>
      import('./wallet/OneVeloraMembership').then((module) => ({ default: module.OneVeloraMembership })),
    ),
  },
];
