/*
 * Drives the page of a payment that did not go through. On opening it closes the payment and keeps
 * the result in `end`, or leaves for the result page if the order turns out paid or stands in
 * cash. `retry` and `payInCash` both place the order again first, then part: one opens the payment
 * methods, the other completes the new order in cash. Both run through `work`, which shares the
 * loading state and the alert for errors.
 */
import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { useClient } from '@/graphql/client/context';
import { navigateToHome, navigateToScreenWithEmptyStack } from '@/helpers/navigation';
import { useOrdersSeen } from '@/helpers/payments/useOrdersSeen';
import { paymentPageNameForUxcam, tagScreenForUxCam } from '@/helpers/sessionRecording';
import { useAskAgain } from '@/helpers/useAskAgain';
import { useSaving } from '@/helpers/useSaving';
import { useAppCommonData } from '@/providers/AppCommonData';
import { completeOrder } from '@/components/shared/payment/completeOrder';
import { useGetJuspayId } from '@/components/shared/payment/customer/useGetJuspayId';
import { OrderRefused } from '@/components/shared/payment/orderAgain';
import type { PaymentParams } from '@/components/shared/payment/types';
import { useShowPaid } from '../useShowPaid';
import { closePayment } from './closePayment';
import { useOrderAgain } from './useOrderAgain';

export type PaymentFailedParams = PaymentParams & { disableCodOption?: boolean };

/**
 * What became of the payment whose time ran out. `refunded`: the money came, but what it was for does not stand any
 * more. `unknown`: neither the bank nor the back end says.
 */
type End = 'asking' | 'failed' | 'refunded' | 'unknown';

export function usePaymentFailed() {
  const { params } = useRoute<RouteProp<{ PaymentFailed: PaymentFailedParams }>>();
  const client = useClient();
  const { cusId: customerId } = useGetJuspayId();
  const { setauthToken } = useAppCommonData();
  const { setLoading, showVelAlert } = useUIElements();
  const orderAgain = useOrderAgain();
  const showPaid = useShowPaid();
  const [end, setEnd] = useState<End>('asking');

  const { isBusy, run } = useSaving((error) =>
    showVelAlert({
      title: common.uhOh,
      description: error instanceof OrderRefused ? error.message : pharmacyStrings.somethingWentWrong,
    }),
  );
  // `finally` takes the loading state away after a failed step too, and still passes the error on
  // to `run`, which has it shown.
  const work = (tag: string, step: () => Promise<void>) =>
    run(tag, async () => {
      setLoading(true);
      await step().finally(() => setLoading(false));
    });

  /** The new order keeps all parameters of the failed one that it does not replace. */
  const placeAgain = async () => ({ ...params, ...(await orderAgain({ ...params, customerId })) });

  // Both handlers sit in one `then`, so only a rejected `closePayment` becomes `unknown`; an error
  // thrown while showing the result is not mistaken for it.
  const close = () =>
    closePayment(client, params.paymentId).then(
      (outcome) => {
        if (outcome === 'paid') showPaid(params);
        else if (outcome !== 'inCash') setEnd(outcome);
        // What was ordered in cash before has not been paid by trying to.
        else if (params.businessLine === 'paymentLink') setEnd('failed');
        else showPaid(params, true);
      },
      () => setEnd('unknown'),
    );

  // As an effect event this reads current values without being a dependency, so the payment is
  // closed on mount and not again on later renders.
  const begin = useEffectEvent(() => {
    tagScreenForUxCam(paymentPageNameForUxcam(params.businessLine));
    setLoading(true);
    void close().finally(() => setLoading(false));
  });
  useEffect(() => begin(), []);
  // Active only while the end is unknown; `checkAgain` sets `asking` and so switches it off until
  // the next answer.
  useAskAgain(end === 'unknown', () => void close());
  // The id is passed on only for a payment known to have failed, not while its end is open or
  // after a refund.
  useOrdersSeen(end === 'failed' ? params.paymentId : undefined);
  useBackPress(useIsFocused(), navigateToHome);

  return {
    params,
    end,
    isBusy,
    checkAgain() {
      setEnd('asking');
      void close();
    },
    retry: () =>
      void work('PaymentFailed_retry', async () => {
        // Comes first: if the order cannot be placed, the token and the page stay as they are.
        const again = await placeAgain();
        // Each payment needs a token of its own.
        setauthToken('');
        navigateToScreenWithEmptyStack(AppRoutes.PaymentMethods, again);
      }),
    payInCash: () =>
      void work('PaymentFailed_cash', async () => {
        // `again` carries the id and amount of the new payment order, and it is these that are
        // completed and shown, not those of the failed payment in `params`.
        const again = await placeAgain();
        await completeOrder(client, again.paymentId, { cash: again.amount });
        showPaid(again, true);
      }),
  };
}
