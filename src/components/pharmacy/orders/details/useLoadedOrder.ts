import { useEffect, useEffectEvent, useState } from 'react';
import { inTime } from '@/common/inTime';
import { askForOrder } from '@/components/shared/orders/medicines/askForOrder';
import type { Order } from '@/components/shared/orders/medicines/order';
import type { OrderAnswer, WidgetAnswer } from '@/components/shared/orders/medicines/types';
import { useClient } from '@/graphql/client/context';
import { GET_MEDICINE_ORDER_LIVE_TAT } from '@/graphql/documents/pharmacy/delivery';
import { GET_MEDICINE_ORDER_WIDGET_CONFIG } from '@/graphql/documents/pharmacy/orders';
import { useNewestWins } from '@/helpers/newestWins';
import { isTerminalStatus } from '@/helpers/orderStatus';
import { CommonBugFender } from '@/platform/logging';
import { useAuth } from '@/providers/Auth';
import { useCurrentPatient } from '@/providers/patients';
import { keyOf, type OrderDetailsParams } from './model';

type Estimate = { orderTat?: string | null; message?: string | null } | null;

/** The order that a page was opened for, with what the back end foresees for it. */
export function useLoadedOrder(params: OrderDetailsParams) {
  const client = useClient();
  const { getPatientApiCall } = useAuth();
  const patientId = useCurrentPatient()?.id;
  const [loads, estimates, widgetLoads] = [useNewestWins(), useNewestWins(), useNewestWins()];
  const key = keyOf(params);
  const [isLoading, setIsLoading] = useState(Boolean(key));
  const [details, setDetails] = useState<OrderAnswer>();
  const [estimate, setEstimate] = useState<Estimate>();
  const [widgetConfig, setWidgetConfig] = useState<WidgetAnswer>();
  const [isArranging, setIsArranging] = useState(Boolean(key?.orderAutoId));

  async function askForEstimate({ orderAutoId }: Order) {
    const query = client.query({
      query: GET_MEDICINE_ORDER_LIVE_TAT,
      variables: { orderAutoId },
    });
    return (await inTime(query, 'Estimating a delivery')).data.getMedicineOrderLiveTat;
  }

  function take(answer: OrderAnswer | undefined) {
    setIsLoading(false);
    if (!answer?.medicineOrderDetails) return;
    setDetails(answer);
    setEstimate(undefined);
    estimates.stop();
    const { currentStatus } = answer.medicineOrderDetails;
    if (currentStatus && !isTerminalStatus(currentStatus))
      estimates.run(() => askForEstimate(answer.medicineOrderDetails!), { onAnswer: setEstimate });
  }

  function load() {
    if (!key) return;
    const ask = async () => {
      // A link may open the page before the family is known. Once it is, the order is loaded for its patient.
      if (!patientId) await getPatientApiCall();
      return askForOrder(client, params.patientId ?? patientId, key);
    };
    loads.run(ask, {
      onAnswer: take,
      onFailure(error) {
        void CommonBugFender('getMedicineOrderOMSDetailsWithAddress', error);
        setIsLoading(false);
      },
    });
  }

  /** What was bought in a store is shown in the usual way. */
  function loadWidgets() {
    const orderAutoId = key?.orderAutoId;
    if (!orderAutoId) return;
    const query = client.query({
      query: GET_MEDICINE_ORDER_WIDGET_CONFIG,
      variables: { orderAutoId },
    });
    widgetLoads.run(() => inTime(query, 'Loading how an order is shown'), {
      onAnswer({ data }) {
        setWidgetConfig(data.getMedicineOrderWidgetConfig);
        setIsArranging(false);
      },
      onFailure(error) {
        void CommonBugFender('getMedicineOrderWidgetConfig', error);
        setIsArranging(false);
      },
    });
  }

  const arrive = useEffectEvent(() => {
    load();
    loadWidgets();
  });
  const hasPatient = Boolean(patientId);
  // A return that was asked for comes back to the open page with parameters of its own.
  useEffect(() => arrive(), [hasPatient, params]);

  const order = details?.medicineOrderDetails ?? undefined;
  return {
    details,
    order,
    orderTat: estimate ? estimate.orderTat : order?.orderTat,
    orderTatMessage: estimate?.message,
    widgetConfig,
    isLoading,
    isArranging,
    hasFailed: !order && !isLoading,
    reload() {
      setIsLoading(Boolean(key));
      load();
    },
  };
}
