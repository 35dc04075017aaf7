import { useEffect, useEffectEvent, useState } from 'react';
import { useGetJuspayId } from '@/components/payments/customer/useGetJuspayId';
import { AppConfig } from '@/config/AppConfig';
import { CommonBugFender } from '@/platform/logging';
import { createHyperServiceObject, initiateSDK, terminateSDK } from '@/platform/payments';
import { useCurrentPatient } from '@/providers/patients';

const PATIENCE = 10_000;

/** Starts the payment kit for the user before the payment screen needs it. */
export function usePaymentKit() {
  const patient = useCurrentPatient();
  const { cusId, isfetchingId } = useGetJuspayId();
  const [isReady, setIsReady] = useState(false);
  const customerId = cusId || patient?.id || '';

  const start = useEffectEvent(() => {
    try {
      terminateSDK();
      createHyperServiceObject();
      initiateSDK(customerId, customerId, AppConfig.Configuration.merchantId);
    } catch (error) {
      // The payment screen starts it itself where it does not run.
      void CommonBugFender('ErrorWhileInitiatingHyperSDK', error);
    }
    setIsReady(true);
  });
  useEffect(() => {
    // A question that nobody answers keeps the user no longer than this.
    const timer = setTimeout(start, isfetchingId ? PATIENCE : 0);
    return () => clearTimeout(timer);
  }, [isfetchingId]);

  return { isReady, customerId };
}
