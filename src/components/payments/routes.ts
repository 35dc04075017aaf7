import { AppRoutes } from '@/common/routes';
import { screensOf } from '@/common/screenEntry';

export const names = [
  AppRoutes.PaymentMethods,
  AppRoutes.MockPaymentStatusSelectionScreen,
  AppRoutes.PaymentPending,
  AppRoutes.PaymentConfirmation,
  AppRoutes.PaymentFailed,
  AppRoutes.PaymentStatusConsult,
  AppRoutes.OtherBanks,
  AppRoutes.PaymentStatusPharma,
  AppRoutes.PaymentStatusDiag,
  AppRoutes.MyPaymentsScreen,
  AppRoutes.ConsultPaymentScreen,
  AppRoutes.PaymentStatusScreen,
  AppRoutes.RefundStatus,
  AppRoutes.TxnsandPayments,
  AppRoutes.OrdersAndTxnOptions,
  AppRoutes.ManagePayments,
  AppRoutes.OneVeloraMembership,
] as const;

export const paymentsRoutes = screensOf(names, () => import('./screens'));
