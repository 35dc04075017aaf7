import type { ReviewReturnOrderParams } from '@/components/shared/orders/medicines/returns';
import type { VeloraClient } from '@/graphql/client/client';
import {
  GET_ORDER_RETURN_ITEM_DETAILS,
  GET_RETURN_REQUEST_DETAILS,
  SAVE_RETURN_REQUEST,
} from '@/graphql/documents/pharmacy/returns';
import { noResult, settle } from '@/helpers/settle';
import { requestOf, type FiledItem } from './model';

/** The items of the order's return request; undefined if there is none. */
async function askWhatIsFiled(client: VeloraClient, orderId: number) {
  const order = await client.query({ query: GET_ORDER_RETURN_ITEM_DETAILS, variables: { orderId } });
  const { returnRequestRaised, returnRequestId } = order.data.getOrderReturnItemsDetails ?? {};
  if (!returnRequestRaised) return undefined;
  const request = await client.query({
    query: GET_RETURN_REQUEST_DETAILS,
    variables: { returnRequestId: returnRequestId ?? '' },
  });
  return request.data.getReturnRequestedDetails?.returnedItemDetails ?? [];
}

/**
 * Files a return and resolves with what is in it. An order takes one request only: where an earlier try has got
 * through unseen, that one counts, and it may hold other items.
 */
export function fileReturn(client: VeloraClient, params: ReviewReturnOrderParams) {
  const variables = requestOf(params);
  return settle<readonly FiledItem[] | undefined, readonly FiledItem[]>({
    async send() {
      const { data } = await client.mutate({ mutation: SAVE_RETURN_REQUEST, variables });
      // Some back ends answer true in place of 1.
      const status = data.saveReturnRequest?.status;
      if (Number(status) !== 1) throw noResult(status);
      return params.selectedOrders.map(({ medicineSku, medicineName, selectedQuantity }) => ({
        sku: medicineSku,
        name: medicineName,
        quantity: selectedQuantity,
      }));
    },
    ask: () => askWhatIsFiled(client, params.orderId),
    resultIn: (filed) => filed,
    isEnding: true,
  });
}
