import { AppRoutes } from '@/common/routes';
import { screensOf } from '@/common/screenEntry';

export const names = [
  AppRoutes.PaymentMethods,
  AppRoutes.MockPaymentStatusSelectionScreen,
  AppRoutes.PaymentPending,
  AppRoutes.PaymentConfirmation,
  AppRoutes.PaymentFailed,
  AppRoutes.OtherBanks,
  AppRoutes.MyPaymentsScreen,
  AppRoutes.ConsultPaymentScreen,
  AppRoutes.PaymentStatusScreen,
  AppRoutes.RefundStatus,
  AppRoutes.ManagePayments,
  AppRoutes.OneVeloraMembership,
] as const;

export const paymentsRoutes = screensOf(names, () => import('./screens'));
