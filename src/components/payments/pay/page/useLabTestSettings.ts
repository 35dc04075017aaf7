import { useEffect, useEffectEvent, useState } from 'react';
import { AppConfig } from '@/config/AppConfig';
import { diagnosticPaymentSettings } from '@/graphql/calls/labTestOrders';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { DiagnosticPaymentPageViewed } from '../../instruments/instrumentEvents';
import type { Payment } from './usePayment';

export type TimeOut = { minutes: number; returnsToSlots: boolean; text: string };

/** What holds for lab tests alone: cash, and how long the slots are kept for the payment. */
export function useLabTestSettings({ isLabTest, order, patient, toPay }: Payment) {
  const client = useClient();
  const loads = useNewestWins();
  const { isDiagnosticOrvanaSubscription } = useDiagnosticsCart();
  const isModification = isLabTest && Boolean(order.modifiedOrder);
  const [takesCash, setTakesCash] = useState(!isLabTest);
  const [message, setMessage] = useState('');
  const [timeOut, setTimeOut] = useState<TimeOut>();

  const load = useEffectEvent((paymentId: string) =>
    loads.run(() => diagnosticPaymentSettings(client, paymentId), {
      onAnswer: ({ data }) => {
        const settings = data.getDiagnosticPaymentSettings;
        setTakesCash(Boolean(settings?.cod));
        setMessage((last) => settings?.hc_credits_message || last);
        setTimeOut({
          minutes: settings?.paymentTimeOutInMinutes ?? 0,
          returnsToSlots: settings?.redirectToCartOnError ?? false,
          text: settings?.paymentTimeOutErrorString ?? 'Something went wrong.',
        });
      },
      onFailure: (error) => {
        setTakesCash(AppConfig.Configuration.Enable_Diagnostics_COD);
        void CommonBugFender('PaymentMethods_fetchDiagnosticPaymentMethods', error);
      },
    }),
  );
  useEffect(() => {
    if (isLabTest && !isModification) load(order.paymentId);
  }, [isLabTest, isModification, order.paymentId]);

  const tellViewed = useEffectEvent(() =>
    DiagnosticPaymentPageViewed(patient, toPay, isDiagnosticOrvanaSubscription),
  );
  useEffect(() => {
    if (isLabTest) tellViewed();
  }, [isLabTest]);

  return { isModification, takesCash, message, timeOut };
}
