import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { shownEntriesOf } from '@/components/shared/orders/medicines/order';
import type { ReturnedOrder } from '@/components/shared/orders/medicines/returns';
import { useClient } from '@/graphql/client/context';
import { GET_PHARMA_RETURNS_FEEDBACK } from '@/graphql/documents/pharmacy/returns';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';
import { storage } from '@/platform/storage';

/** After being put off this often the question is not asked again. */
const MOST_DISMISSALS = 2;

const keyOf = (returnRequestId: string) => `${returnRequestId}_feedback_dismiss_count`;

const dismissalsOf = async (returnRequestId: string) =>
  Number(await storage.get(keyOf(returnRequestId))) || 0;

export const forgetDismissals = (returnRequestId: string) => storage.remove(keyOf(returnRequestId));

/** Asks, once the money of a return is on its way, how the return went. */
export function useFeedbackRequest(
  order: ReturnedOrder | null | undefined,
  returnRequestId: string | null | undefined,
) {
  const client = useClient();
  // The user may have gone on before the answer is there: the question waits until they are back.
  const isFocused = useIsFocused();
  const [isWaiting, setWaiting] = useState(false);
  const isRefunded = shownEntriesOf(order).some(
    ({ orderStatus }) => orderStatus === 'RETURN_REFUND_INITIATED',
  );

  const id = (isRefunded && returnRequestId) || '';
  useLoad(
    'getPharmaReturnsFeedback',
    async () => {
      if ((await dismissalsOf(id)) >= MOST_DISMISSALS) return false;
      const variables = { returnRequestId: id };
      const { data } = await client.query({ query: GET_PHARMA_RETURNS_FEEDBACK, variables });
      return !data.getPharmaReturnsFeedback;
    },
    { key: id, onAnswer: setWaiting, onFailure: (error) => handleGraphQlError(error) },
  );

  async function dismiss() {
    setWaiting(false);
    if (returnRequestId)
      await storage.set(keyOf(returnRequestId), String((await dismissalsOf(returnRequestId)) + 1));
  }

  return { isShown: isWaiting && isFocused, setShown: setWaiting, dismiss: () => void dismiss() };
}
