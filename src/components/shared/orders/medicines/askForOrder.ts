import { inTime } from '@/common/inTime';
import type { VeloraClient } from '@/graphql/client/client';
import { GET_MEDICINE_ORDER_OMS_DETAILS_WITH_ADDRESS } from '@/graphql/documents/pharmacy/orders';

/** What an order is found by: a purchase in a store has only the number of its bill. */
export type OrderKey = { orderAutoId?: number; billNumber?: string };

export async function askForOrder(client: VeloraClient, patientId: string | undefined, key: OrderKey) {
  const query = client.query({
    query: GET_MEDICINE_ORDER_OMS_DETAILS_WITH_ADDRESS,
    variables: { patientId, ...key },
  });
  const { data } = await inTime(query, 'Loading an order');
  return data.getMedicineOrderOMSDetailsWithAddress ?? undefined;
}
