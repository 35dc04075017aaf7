/*
 * Declares the payment routes with the parameters each one takes, and ties them to their screens.
 * The parameter types come in as type imports, which vanish at run time, so this table does not
 * load the screens.
 */
import { AppRoutes } from '@/common/routes';
import { screensOf, takes, type Declared } from '@/common/screenEntry';
import type { PaymentParams } from '@/components/shared/payment/types';
import type { MyPaymentsScreenParams } from './history/MyPaymentsScreen';
import type { OtherBanksParams } from './instruments/banks/useOtherBanks';
import type { MockPaymentStatusSelectionScreenParams } from './pay/simulated/MockPaymentStatusSelectionScreen';
import type { PaymentConfirmationParams } from './results/confirmation/PaymentConfirmation';
import type { PaymentFailedParams } from './results/failure/usePaymentFailed';
import type { PaymentPendingParams } from './results/pending/PaymentPending';

/**
 * `undefined` in a type marks parameters that may be left out, as for the list of payments.
 */
export const routes = {
  [AppRoutes.PaymentMethods]: takes<PaymentParams>(),
  [AppRoutes.MockPaymentStatusSelectionScreen]: takes<MockPaymentStatusSelectionScreenParams>(),
  [AppRoutes.PaymentPending]: takes<PaymentPendingParams>(),
  [AppRoutes.PaymentConfirmation]: takes<PaymentConfirmationParams>(),
  [AppRoutes.PaymentFailed]: takes<PaymentFailedParams>(),
  [AppRoutes.OtherBanks]: takes<OtherBanksParams>(),
  [AppRoutes.MyPaymentsScreen]: takes<MyPaymentsScreenParams | undefined>(),
  [AppRoutes.ManagePayments]: takes<{ customerId?: string } | undefined>(),
  [AppRoutes.OneVeloraMembership]: takes(),
};

/**
 * Merges these routes into the shared `RouteParams`, so that code typed by it knows them.
 */
declare module '@/common/navigation' {
  interface RouteParams extends Declared<typeof routes> {}
}

/**
 * The screens are imported inside a function, so their module is loaded only when that is called.
 */
export const paymentsRoutes = screensOf(routes, () => import('./screens'));
