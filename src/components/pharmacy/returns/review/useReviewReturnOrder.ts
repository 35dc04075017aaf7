/*
 * Runs the review screen: files the return, keeps its outcome and leads on to the order's details.
 * `confirm` sets `filed`, which brings up the notice, and `leave` clears it and navigates.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import type { ReviewReturnOrderParams } from '@/components/shared/orders/medicines/returns';
import { useClient } from '@/graphql/client/context';
import { useSaving } from '@/helpers/useSaving';
import { useReturnEvent } from '../events';
import { forgetSelection } from '../savedSelection';
import { fileReturn } from './fileReturn';
import { isWhatWasChosen, type FiledItem } from './model';

export function useReviewReturnOrder(params: ReviewReturnOrderParams) {
  const { orderId, order } = params;
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const report = useReturnEvent(order);
  const { isBusy, error, run } = useSaving();
  // The error itself belongs to `useSaving`, so closing the popup only marks it as read. A new try
  // resets the mark, or a second failure would stay hidden.
  const [isFailureRead, setFailureRead] = useState(false);
  const [filed, setFiled] = useState<readonly FiledItem[]>();
  // A ref changes at once, unlike state, so a press and the notice's timer cannot both navigate.
  const hasLeft = useRef(false);

  function confirm() {
    setFailureRead(false);
    void run('saveReturnRequest', async () => {
      const items = await fileReturn(client, params);
      void report('RETURN_REQUEST_SUBMIT', { orderId: String(order?.orderAutoId) });
      // By now the return is filed. Failing to remove the saved selection must not make it look
      // failed.
      await forgetSelection(orderId).catch(() => {});
      setFiled(items);
    });
  }

  function leave() {
    if (hasLeft.current) return;
    hasLeft.current = true;
    setFiled(undefined);
    navigation.navigate(AppRoutes.OrderDetailsScene, {
      goToHomeOnBack: true,
      orderAutoId: orderId,
      shouldRefetchOrderReturnsData: true,
    });
  }

  return {
    isBusy,
    isFiled: Boolean(filed),
    /** The items of an earlier request, if they differ from those chosen now. */
    filedBefore: filed && !isWhatWasChosen(filed, params) ? filed : undefined,
    hasFailed: Boolean(error) && !isFailureRead,
    closeFailure: () => setFailureRead(true),
    confirm,
    leave,
    goBack: () => navigation.goBack(),
  };
}
