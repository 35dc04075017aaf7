import { askForOrder } from '@/components/shared/orders/medicines/askForOrder';
import { useClient } from '@/graphql/client/context';
import { GET_MEDICINE_ORDER_LIVE_TAT } from '@/graphql/documents/pharmacy/delivery';
import { GET_MEDICINE_ORDER_WIDGET_CONFIG } from '@/graphql/documents/pharmacy/orders';
import { isOrder, isTerminalStatus } from '@/helpers/orderStatus';
import { useLoad } from '@/helpers/useLoad';
import { CommonBugFender } from '@/platform/logging';
import { useAuth } from '@/providers/Auth';
import { useCurrentPatient } from '@/providers/patients';
import { keyOf, type OrderDetailsParams } from './model';

/** Parcels on their way back to the pharmacy have an estimate, too. */
const isSettled = (status: string) =>
  isTerminalStatus(status) && (isOrder('there', status) || isOrder('failed', status));

/** The order that a page was opened for, with what the back end foresees for it. */
export function useLoadedOrder(params: OrderDetailsParams) {
  const client = useClient();
  const { getPatientApiCall } = useAuth();
  const patientId = useCurrentPatient()?.id;
  const key = keyOf(params);
  const orderAutoId = key?.orderAutoId;

  const bill = useLoad(
    'getMedicineOrderOMSDetailsWithAddress',
    async () => {
      // A link may open the page before the family is known. Once it is, the order is loaded for its patient.
      if (!patientId) await getPatientApiCall();
      const answer = await askForOrder(client, params.patientId ?? patientId, key ?? {});
      if (!answer?.medicineOrderDetails) throw new Error('There is no such order');
      return answer;
    },
    {
      key: key ? JSON.stringify([key, Boolean(patientId)]) : '',
      isLive: true,
      isOnce: true,
      // An order that shows and could not be read anew is told apart from one that never came.
      onFailure: (error, known) => known && void CommonBugFender('OrderDetailsScene_refetch', error),
    },
  );
  const order = bill.answer?.medicineOrderDetails ?? undefined;

  const { currentStatus } = order ?? {};
  const isOnItsWay = currentStatus && !isSettled(currentStatus);
  const estimate = useLoad(
    '',
    async () => {
      const variables = { orderAutoId: order?.orderAutoId };
      const { data } = await client.query({ query: GET_MEDICINE_ORDER_LIVE_TAT, variables });
      return data.getMedicineOrderLiveTat;
    },
    { key: isOnItsWay ? `${order?.orderAutoId} ${currentStatus}` : '', params: bill.answer },
  ).answer;

  // A purchase in a store, which is known by its bill alone, shows the standard widgets.
  const widgets = useLoad(
    'getMedicineOrderWidgetConfig',
    async () => {
      const { data } = await client.query({
        query: GET_MEDICINE_ORDER_WIDGET_CONFIG,
        variables: { orderAutoId: orderAutoId ?? 0 },
      });
      return data.getMedicineOrderWidgetConfig;
    },
    { key: orderAutoId ? String(orderAutoId) : '' },
  );

  const isLoading = Boolean(key) && bill.state === 'loading';
  return {
    details: bill.answer,
    order,
    orderTat: estimate ? estimate.orderTat : order?.orderTat,
    orderTatMessage: estimate?.message,
    widgetConfig: widgets.answer,
    isLoading,
    isArranging: Boolean(orderAutoId) && widgets.state === 'loading',
    hasFailed: !order && !isLoading,
    reload: bill.retry,
  };
}
