import { useState } from 'react';
import { inTime } from '@/common/inTime';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { failures } from '@/config/strings/failures';
import { orderDetailScreen } from '@/config/strings/pharmacyOrders';
import { useClient } from '@/graphql/client/context';
import {
  CANCEL_MEDICINE_ORDER_OMS,
  GET_MEDICINE_ORDER_CANCEL_REASONS_V2,
} from '@/graphql/documents/pharmacy/orders';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { isRefused, noResult, settle } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import { showAlert } from '@/platform/alerts';
import { useCurrentPatient } from '@/providers/patients';
import { askForOrder } from '../askForOrder';
import type { OrderAnswer } from '../types';
import type { OrderCancelComponentProps } from './OrderCancelComponent';
import { bucketsToOffer, type Bucket, type Choice } from './reasons';

const endings: Record<string, string | undefined> = {
  CANCELLED: orderDetailScreen.cancelled,
  CANCEL_REQUEST: orderDetailScreen.cancellationRequest,
};

const nothingChosen: Choice = { comment: '' };

/**
 * Cancels an order once the user has said why. `onDone` runs when the back end has decided, with the status that it has
 * given the order.
 */
export function useOrderCancellation(
  orderAutoId: number | null | undefined,
  onDone: (status?: string) => void,
) {
  const client = useClient();
  const patientId = useCurrentPatient()?.id;
  const { showVelAlert } = useUIElements();
  const [buckets, setBuckets] = useState<Bucket[]>();
  const [choice, setChoice] = useState(nothingChosen);
  const loading = useSaving(() => handleGraphQlError());
  const saving = useSaving((failure) => {
    handleGraphQlError();
    // The order may have moved on since it was loaded.
    if (isRefused(failure)) onDone();
  });

  function close() {
    setBuckets(undefined);
    setChoice(({ comment }) => ({ comment }));
  }

  const loadReasons = () =>
    loading.run('', async () => {
      const query = client.query({
        query: GET_MEDICINE_ORDER_CANCEL_REASONS_V2,
        variables: { getMedicineOrderCancelReasonsV2Input: { orderId: Number(orderAutoId) } },
      });
      const { data } = await inTime(query, 'Loading the reasons for a cancellation');
      const offered = bucketsToOffer(data.getMedicineOrderCancelReasonsV2?.cancellationReasonBuckets);
      if (!offered.length) throw new Error('There are no reasons to choose from.');
      setBuckets(offered);
    });

  async function send() {
    const { data } = await client.mutate({
      mutation: CANCEL_MEDICINE_ORDER_OMS,
      variables: {
        medicineOrderCancelOMSInput: {
          orderNo: Number(orderAutoId),
          cancelReasonCode: choice.reason?.reasonCode,
          cancelReasonText: choice.comment,
        },
      },
    });
    const status = data.cancelMedicineOrderOMS?.orderStatus;
    if (!status) throw noResult();
    return status;
  }

  const ask = () => askForOrder(client, patientId, { orderAutoId: Number(orderAutoId) });
  function endingOf(held: OrderAnswer | undefined) {
    const now = held?.medicineOrderDetails?.currentStatus ?? '';
    return endings[now] && now;
  }

  const submit = () =>
    saving.run('OrderDetailsScene_onPressConfirmCancelOrder_SAVE_ORDER_CANCEL_STATUS', async () => {
      const status = await settle({ send, ask, resultIn: endingOf, isEnding: true });
      const description = endings[status];
      if (!description) return showAlert('Error', status || failures.genericError);
      showVelAlert({ title: 'Hi :)', description });
      close();
      setChoice(nothingChosen);
      onDone(status);
    });

  const sheet: OrderCancelComponentProps | undefined = buckets && {
    newCancellationReasonsBucket: buckets,
    choice,
    onChoose: setChoice,
    showSpinner: saving.isBusy,
    onPressConfirmCancelOrder: () => void submit(),
    onClose: close,
  };
  return { isBusy: loading.isBusy || saving.isBusy, start: () => void loadReasons(), sheet };
}
