/*
 * Maps each payment route to a function that imports its screen when called and picks the
 * component out of the module. Reading this table therefore loads none of the pages.
 */
import { AppRoutes } from '@/common/routes';
import type { Screens } from '@/common/screenEntry';
import type { routes } from './routes';

/**
 * Typed by the routes table, so the two have to change together. `routes` is a type import:
 * `routes.ts` imports this module, and a real import back would make a cycle at run time.
 */
export const screens: Screens<typeof routes> = {
  [AppRoutes.PaymentMethods]: async () => (await import('./pay/page/PaymentMethods')).PaymentMethods,
  [AppRoutes.MockPaymentStatusSelectionScreen]: async () =>
    (await import('./pay/simulated/MockPaymentStatusSelectionScreen')).MockPaymentStatusSelectionScreen,
  [AppRoutes.PaymentPending]: async () => (await import('./results/pending/PaymentPending')).PaymentPending,
  [AppRoutes.PaymentConfirmation]: async () =>
    (await import('./results/confirmation/PaymentConfirmation')).PaymentConfirmation,
  [AppRoutes.PaymentFailed]: async () => (await import('./results/failure/PaymentFailed')).PaymentFailed,
  [AppRoutes.OtherBanks]: async () => (await import('./instruments/banks/OtherBanks')).OtherBanks,
  [AppRoutes.MyPaymentsScreen]: async () => (await import('./history/MyPaymentsScreen')).MyPaymentsScreen,
  [AppRoutes.ManagePayments]: async () => (await import('./instruments/saved/ManagePayments')).ManagePayments,
  [AppRoutes.OneVeloraMembership]: async () =>
    (await import('./credits/OneVeloraMembership')).OneVeloraMembership,
};
