/*
 * Loads the payment settings of a lab test order and reports the view of its payment page. Other
 * orders, and modifications of a lab test order, do not ask for settings and get the fallbacks of
 * the returned object.
 */
import { useEffect, useEffectEvent } from 'react';
import { AppConfig } from '@/config/AppConfig';
import { diagnosticPaymentSettings } from '@/graphql/calls/labTestOrders';
import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { DiagnosticPaymentPageViewed } from '../../instruments/instrumentEvents';
import type { Payment } from './usePayment';

export type TimeOut = { minutes: number; returnsToSlots: boolean; text: string };

/** What holds for lab tests alone: cash, and how long the slots are kept for the payment. */
export function useLabTestSettings({ isLabTest, order, patient, toPay }: Payment) {
  const client = useClient();
  const { isDiagnosticOrvanaSubscription } = useDiagnosticsCart();
  const isModification = isLabTest && Boolean(order.modifiedOrder);
  const { state, answer } = useLoad(
    'PaymentMethods_fetchDiagnosticPaymentMethods',
    async () => {
      const { data } = await diagnosticPaymentSettings(client, order.paymentId);
      const settings = data.getDiagnosticPaymentSettings;
      const timeOut: TimeOut = {
        minutes: settings?.paymentTimeOutInMinutes ?? 0,
        returnsToSlots: settings?.redirectToCartOnError ?? false,
        text: settings?.paymentTimeOutErrorString ?? 'Something went wrong.',
      };
      return { takesCash: Boolean(settings?.cod), message: settings?.hc_credits_message, timeOut };
    },
    { isWanted: isLabTest && !isModification },
  );
  // Applies only when the settings could not be loaded: the app's configuration then decides about
  // cash.
  const takesCashUnasked = state === 'failed' && AppConfig.Configuration.Enable_Diagnostics_COD;

  // As an effect event it reads the newest amount without being a dependency, so choosing credits
  // does not report another view.
  const tellViewed = useEffectEvent(() =>
    DiagnosticPaymentPageViewed(patient, toPay, isDiagnosticOrvanaSubscription),
  );
  useEffect(() => {
    if (isLabTest) tellViewed();
  }, [isLabTest]);

  // An answer wins even when it refuses: with cod false, cash stays off although the configuration
  // would allow it.
  return {
    isModification,
    takesCash: !isLabTest || (answer?.takesCash ?? takesCashUnasked),
    message: answer?.message ?? '',
    timeOut: answer?.timeOut,
  };
}
