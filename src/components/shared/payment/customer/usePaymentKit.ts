import { useEffect, useEffectEvent, useState } from 'react';
import { CommonBugFender } from '@/platform/logging';
import { createHyperServiceObject, initiateSDK, terminateSDK } from '@/platform/payments';
import type { Patient } from '@/providers/appCommonValues';
import { useCurrentPatient } from '@/providers/patients';
import { useGetJuspayId } from './useGetJuspayId';

const PATIENCE = 10_000;

/**
 * Starts the payment kit for the user and one of the merchants before a screen needs it. The buyer, unless told
 * otherwise the chosen patient, stands for a user without a number at the payment service.
 */
export function usePaymentKit(merchantId: string, buyer?: Patient) {
  const patient = useCurrentPatient();
  const { cusId, isfetchingId } = useGetJuspayId();
  const [isReady, setIsReady] = useState(false);

  const start = useEffectEvent(() => {
    // By the time of a late answer the user may be paying.
    if (isReady) return;
    try {
      terminateSDK();
      createHyperServiceObject();
      const kitCustomer = cusId || (buyer ?? patient)?.id || '';
      initiateSDK(kitCustomer, kitCustomer, merchantId);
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

  return { isReady, customerId: cusId };
}
