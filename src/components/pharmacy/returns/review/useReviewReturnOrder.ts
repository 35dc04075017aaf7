import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import type { ReviewReturnOrderParams } from '@/components/shared/orders/medicines/returns';
import { useClient } from '@/graphql/client/context';
import { GET_ORDER_RETURN_ITEM_DETAILS, SAVE_RETURN_REQUEST } from '@/graphql/documents/pharmacy/returns';
import { settle } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import { useReturnEvent } from '../events';
import { forgetSelection } from '../savedSelection';
import { requestOf } from './model';

export function useReviewReturnOrder(params: ReviewReturnOrderParams) {
  const { orderId, order } = params;
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const report = useReturnEvent(order);
  const { isBusy, error, run } = useSaving();
  const [isFailureRead, setFailureRead] = useState(false);
  const [isFiled, setFiled] = useState(false);
  const hasLeft = useRef(false);

  async function send() {
    try {
      const { data } = await client.mutate({ mutation: SAVE_RETURN_REQUEST, variables: requestOf(params) });
      if (data.saveReturnRequest?.status === 1) return true;
    } catch (failure) {
      // An earlier try may have got through, after which the back end refuses every other: ask before giving up.
      throw new Error('The request was not taken', { cause: failure });
    }
    throw new Error('The request was not taken');
  }

  const file = () =>
    settle({
      send,
      ask: () =>
        client.query({
          query: GET_ORDER_RETURN_ITEM_DETAILS,
          variables: { orderId },
        }),
      resultIn: ({ data }) => data.getOrderReturnItemsDetails?.returnRequestRaised || undefined,
    });

  function confirm() {
    setFailureRead(false);
    void run('saveReturnRequest', async () => {
      await file();
      void report('RETURN_REQUEST_SUBMIT');
      await forgetSelection(orderId).catch(() => {});
      setFiled(true);
    });
  }

  function leave() {
    if (hasLeft.current) return;
    hasLeft.current = true;
    setFiled(false);
    navigation.navigate(AppRoutes.OrderDetailsScene, {
      goToHomeOnBack: true,
      orderAutoId: orderId,
      shouldRefetchOrderReturnsData: true,
    });
  }

  return {
    isBusy,
    isFiled,
    hasFailed: Boolean(error) && error?.outcome !== 'unsure' && !isFailureRead,
    unsure: error?.outcome === 'unsure' ? error : undefined,
    closeFailure: () => setFailureRead(true),
    confirm,
    leave,
    goBack: () => navigation.goBack(),
  };
}
