/*
 * Asks the back end for the answer to the chosen issue and shows the waiting state meanwhile. An
 * answer counts for one issue, order and patient, which together form the key of the load.
 */
import { useWaiting } from '@/components/ui/useWaiting';
import { useClient } from '@/graphql/client/context';
import { GET_DYNAMIC_KB } from '@/graphql/documents/help/topics';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';
import { enquiredOrder } from '../ticketForm/order';
import type { ArticleParams } from './params';

/** The back end's answer to the issue, for this order and patient. */
export function useAnswer(
  { selectedItem, orderDetail, queryIdLevel1, orderId, orderDelayedMessage }: ArticleParams,
  patientId: string | undefined,
) {
  const client = useClient();
  const order = enquiredOrder(orderDetail, queryIdLevel1, orderId);

  // Before the patient is known the key ends in "undefined", so it changes once the id arrives.
  const { state, answer } = useLoad(
    '',
    async () => {
      const { data } = await client.query({
        query: GET_DYNAMIC_KB,
        variables: {
          orderId: order.orderId,
          orderType: order.orderType,
          categoryCodeKey: selectedItem?.codeKey ?? '',
          patientId,
        },
      });
      return data.getCategoryKB;
    },
    {
      key: `${selectedItem?.codeKey} ${order.orderId} ${patientId}`,
      // With a delay message at hand, a failed load raises no error, because that message is shown
      // instead of the answer.
      onFailure: () => orderDelayedMessage || handleGraphQlError(),
    },
  );
  const isLoading = state === 'loading';
  useWaiting(isLoading);

  return { answer, isLoading };
}
