import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Order } from '@/components/shared/orders/medicines/order';
import { useClient } from '@/graphql/client/context';
import { GET_MEDICINE_ORDER_INVOICE } from '@/graphql/documents/pharmacy/orders';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { mimeType } from '@/helpers/mimeType';
import { useNewestWins } from '@/helpers/newestWins';
import { useSaving } from '@/helpers/useSaving';
import { openFile, saveFile } from '@/platform/files';

const fileName = () => `Velora_Medicine_Invoice${dayjs().format('MMM_D_YYYY_HH_mm')}.pdf`;

/** Downloads the invoice of an order. Nothing while there is none. */
export function useInvoice(order: Order | null | undefined, setShowSpinner: (isShown: boolean) => void) {
  const client = useClient();
  const loads = useNewestWins();
  const downloading = useSaving(handleGraphQlError);
  const [invoice, setInvoice] = useState<{ orderId: string; link?: string | null }>();
  const deliveredId = order?.currentStatus === 'DELIVERED' ? order.id : undefined;

  const fetchInvoice = useEffectEvent((orderId: string) => {
    const variables = { orderId };
    loads.run(() => client.query({ query: GET_MEDICINE_ORDER_INVOICE, variables }), {
      onAnswer: ({ data }) => setInvoice({ orderId, link: data.getMedicineOrderInvoice?.invoiceLink }),
    });
  });
  useEffect(() => {
    if (deliveredId) fetchInvoice(deliveredId);
  }, [deliveredId]);

  async function download(link: string) {
    const name = fileName();
    setShowSpinner(true);
    // Nothing may lie over what the system shows then.
    const file = await saveFile(link, name).finally(() => setShowSpinner(false));
    await openFile({ ...file, type: mimeType(name) });
    postCleverTapEvent('Download Medicine Invoice Event', {
      orderId: order?.id,
      Tat: order?.orderTat,
      createdDate: order?.createdDate,
    });
  }

  const link = invoice && invoice.orderId === deliveredId ? invoice.link : undefined;
  return link ? () => void downloading.run('downloadInvoice', () => download(link)) : undefined;
}
