import type { VeloraClient } from '@/graphql/client/client';
import { GET_MEDICINE_ORDERS_OMS__LIST } from '@/graphql/documents/pharmacy/orders';
import { createPlacement } from '@/helpers/placement';

/** An order by its number. */
type Order = { id: string };

type Placing = {
  client: VeloraClient;
  patientId: string;
  /** What makes an order another one than the last: its prescriptions, and what is to be done with them. */
  content: readonly unknown[];
  send: () => Promise<number>;
};

/** How many of the latest orders are looked through; a new order is the first of them. */
const PAGE = 20;

async function askForOrders(client: VeloraClient, patientId: string): Promise<Order[]> {
  const { data } = await client.query({
    query: GET_MEDICINE_ORDERS_OMS__LIST,
    variables: { patientId, pageSize: PAGE },
  });
  return (data.getMedicineOrdersOMSList?.medicineOrdersList ?? []).flatMap((order) =>
    order?.orderAutoId ? { id: String(order.orderAutoId) } : [],
  );
}

/** Places one order by prescription, however often it is tried, and gives its number. */
export function createPrescriptionOrder() {
  const place = createPlacement<string, Order>();
  /** The content that was sent last: the list of orders does not tell the content of each. */
  let sentLast = '';

  return async ({ client, patientId, content, send }: Placing) => {
    const { id } = await place({
      patientId,
      sent: JSON.stringify(content),
      ask: () => askForOrders(client, patientId),
      holds: (_, sent) => sent === sentLast,
      async send() {
        sentLast = JSON.stringify(content);
        return { id: String(await send()) };
      },
    });
    return Number(id);
  };
}
