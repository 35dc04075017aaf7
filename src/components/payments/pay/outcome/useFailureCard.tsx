/*
 * Shows a card while a payment counts as failed, and turns its buttons into the next step. The
 * failure held by the payment drives it: a new one opens the card, and its change or the end of
 * the screen closes it. There are two cards, one for a refused offer and one for any other
 * failure.
 */
import { useEffect, useEffectEvent } from 'react';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useOrdersSeen } from '@/helpers/payments/useOrdersSeen';
import { postRetryCtaClickedEvent } from '../../instruments/instrumentEvents';
import { InvalidOffer } from '../../instruments/offers/InvalidOffer';
import { TxnFailed } from '../../results/failure/TxnFailed';
import type { Failure } from '../page/currentPayment';
import type { Payment } from '../page/usePayment';

type Ways = {
  retry: () => void;
  payByCash: () => void;
  payWithoutOffer: () => void;
  showsCash: boolean;
};

/** Tells of a failed payment in a card that only one of its ways on closes. */
export function useFailureCard({ order, failure, change }: Payment, ways: Ways) {
  const { showVelAlert, hideVelAlert } = useUIElements();
  // Without a failure the hook gets a falsy value in place of the payment id.
  useOrdersSeen(failure && order.paymentId);

  // The card's buttons are created once, when it opens. Going through an effect event lets them
  // reach the ways of the latest render.
  const goOn = useEffectEvent((way: 'retry' | 'payByCash' | 'payWithoutOffer', label?: string) => {
    // Only the buttons of the general card pass a label, so going on from a refused offer posts no
    // retry event.
    if (label) postRetryCtaClickedEvent(label);
    change({ type: 'resumed' });
    ways[way]();
  });

  const show = useEffectEvent(({ isOffer, offerError }: Failure) =>
    showVelAlert({
      unDismissable: true,
      removeTopIcon: true,
      children: isOffer ? (
        <InvalidOffer
          errCode={offerError}
          onPressContinue={() => goOn('payWithoutOffer')}
          onPressRetry={() => change({ type: 'resumed' })}
        />
      ) : (
        <TxnFailed
          businessLine={order.businessLine}
          disableCodOption={!ways.showsCash}
          disabled={false}
          onPressRetry={() => goOn('retry', 'RETRY WITH ANOTHER PAYMENT METHOD')}
          onPressCOD={() => goOn('payByCash', 'PLACE ORDER - CASH ON DELIVERY')}
        />
      ),
    }),
  );

  const hide = useEffectEvent(hideVelAlert);
  // Depends on the failure alone, by identity: a second failure is a new object and opens a new
  // card, while other renders leave the open one as it is.
  useEffect(() => {
    if (!failure) return undefined;
    show(failure);
    return () => hide();
  }, [failure]);
}
