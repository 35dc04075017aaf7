/*
 * Asks the server for the invoice link of a delivered order and, once there is one, returns a
 * function that saves the PDF, opens it and reports the event. The link is loaded again under a
 * new key when the order changes or becomes delivered. Downloads run through useSaving, with
 * handleGraphQlError as its error handler.
 */
import dayjs from 'dayjs';
import type { Order } from '@/components/shared/orders/medicines/order';
import { useClient } from '@/graphql/client/context';
import { GET_MEDICINE_ORDER_INVOICE } from '@/graphql/documents/pharmacy/orders';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { mimeType } from '@/helpers/mimeType';
import { useLoad } from '@/helpers/useLoad';
import { useSaving } from '@/helpers/useSaving';
import { openFile, saveFile } from '@/platform/files';

/**
 * The name is exact to the minute, so two downloads within one minute share it.
 */
const fileName = () => `Velora_Medicine_Invoice${dayjs().format('MMM_D_YYYY_HH_mm')}.pdf`;

/** The way to download the invoice of an order; absent while there is none. */
export function useInvoice(order: Order | null | undefined, setShowSpinner: (isShown: boolean) => void) {
  const client = useClient();
  const downloading = useSaving(handleGraphQlError);
  const deliveredId = order?.currentStatus === 'DELIVERED' ? (order.id ?? '') : '';

  const { answer: link } = useLoad(
    '',
    async () => {
      const variables = { orderId: deliveredId };
      const { data } = await client.query({ query: GET_MEDICINE_ORDER_INVOICE, variables });
      return data.getMedicineOrderInvoice?.invoiceLink;
    },
    { key: deliveredId },
  );

  async function download(address: string) {
    // The name is made once, so that the saved file and the type derived from it agree even if the
    // minute changes meanwhile.
    const name = fileName();
    setShowSpinner(true);
    // The spinner must not cover the system's own dialog, which follows.
    const file = await saveFile(address, name).finally(() => setShowSpinner(false));
    await openFile({ ...file, type: mimeType(name) });
    // Reached only after saving and opening have succeeded; a rejection of either skips the event.
    postCleverTapEvent('Download Medicine Invoice Event', {
      orderId: order?.id,
      Tat: order?.orderTat,
      createdDate: order?.createdDate,
    });
  }

  return link ? () => void downloading.run('downloadInvoice', () => download(link)) : undefined;
}
