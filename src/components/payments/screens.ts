import { AppRoutes } from '@/common/routes';
import type { Screens } from '@/common/screenEntry';
import type { names } from './routes';

export const screens: Screens<typeof names> = {
  [AppRoutes.PaymentMethods]: async () => (await import('./methods/PaymentMethods')).PaymentMethods,
  [AppRoutes.MockPaymentStatusSelectionScreen]: async () =>
    (await import('./simulated/MockPaymentStatusSelectionScreen')).MockPaymentStatusSelectionScreen,
  [AppRoutes.PaymentPending]: async () => (await import('./waiting/PaymentPending')).PaymentPending,
  [AppRoutes.PaymentConfirmation]: async () =>
    (await import('./confirmation/PaymentConfirmation')).PaymentConfirmation,
  [AppRoutes.PaymentFailed]: async () => (await import('./failure/PaymentFailed')).PaymentFailed,
  [AppRoutes.OtherBanks]: async () => (await import('./banks/OtherBanks')).OtherBanks,
  [AppRoutes.MyPaymentsScreen]: async () =>
    (await import('./transactions/MyPaymentsScreen')).MyPaymentsScreen,
  [AppRoutes.ConsultPaymentScreen]: async () =>
    (await import('./statusPages/ConsultPaymentScreen')).ConsultPaymentScreen,
  [AppRoutes.PaymentStatusScreen]: async () =>
    (await import('./statusPages/PaymentStatusScreen')).PaymentStatusScreen,
  [AppRoutes.RefundStatus]: async () => (await import('./statusPages/RefundStatus')).RefundStatus,
  [AppRoutes.ManagePayments]: async () => (await import('./management/ManagePayments')).ManagePayments,
  [AppRoutes.OneVeloraMembership]: async () =>
    (await import('./wallet/OneVeloraMembership')).OneVeloraMembership,
};
