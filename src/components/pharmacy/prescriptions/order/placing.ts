import type { VeloraClient } from '@/graphql/client/client';
import { GET_MEDICINE_ORDERS_OMS__LIST } from '@/graphql/documents/pharmacy/orders';
import { createAddition } from '@/helpers/addition';
import { askWhatIsHeld, SaveError } from '@/helpers/settle';

/** An order by its number. */
type Order = { id: string };

type Placing = {
  client: VeloraClient;
  patientId: string;
  /** What makes an order another one than the last: its prescriptions, and what is to be done with them. */
  content: readonly unknown[];
  send: () => Promise<number>;
};

const UNSURE =
  'The connection was lost, so we cannot tell yet whether your order was placed. Please try again when you are connected: nothing will be ordered twice.';

/** Empty if it is certain that no order was placed. */
export const unsureText = (failure: unknown) =>
  failure instanceof SaveError && failure.outcome === 'unsure' ? UNSURE : undefined;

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
export function createPlacement() {
  const addition = createAddition<string, Order>();
  let patientBefore = '';
  let known: Order[] | undefined;
  /** The content that was sent last: the list of orders does not tell the content of each. */
  let sentLast = '';

  return async function place(placing: Placing): Promise<number> {
    const { client, patientId, content, send } = placing;
    const ask = () => askForOrders(client, patientId);
    const startAnew = () => {
      addition.done();
      known = undefined;
    };
    if (patientId !== patientBefore) startAnew();
    patientBefore = patientId;
    known ??= await askWhatIsHeld(ask).catch((error: Error) => {
      throw new SaveError('notSaved', error.message);
    });
    const { id } = await addition.add({
      sent: JSON.stringify(content),
      known,
      ask,
      holds: (_, sent) => sent === sentLast,
      async send() {
        sentLast = JSON.stringify(content);
        return { id: String(await send()) };
      },
      // An attempt without an answer has arrived, but the user has changed the order since: it is placed anew.
      async correct() {
        startAnew();
        return { id: String(await place(placing)) };
      },
    });
    return Number(id);
  };
}
