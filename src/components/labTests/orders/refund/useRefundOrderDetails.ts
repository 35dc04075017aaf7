import { useEffect, useEffectEvent, useState } from 'react';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import { loadOrderDetails } from '@/components/shared/orders/labTests/loads';
import { useOrderWork } from '../actions/useOrderWork';
import { useKeptAnswer } from '../useKeptAnswer';
import type { OrderDetails } from '@/components/shared/orders/labTests/order';
import type { RefundRequest } from './model';
import { requestRefund, whyNotRequested } from './request';

export type RefundParams = {
  orderDetails?: OrderDetails;
  /** Read where the order itself is not given. */
  orderId?: string;
};

export function useRefundOrderDetails({ orderDetails, orderId = '' }: RefundParams) {
  const client = useClient();
  const { showVelAlert } = useUIElements();
  const { value, isLoading, hasFailed, load } = useKeptAnswer<OrderDetails>(
    'getDiagnosticOrderDetails_RefundOrderDetails',
  );
  const [isRequested, setIsRequested] = useState(false);
  const run = useOrderWork((failure) =>
    showVelAlert({ title: common.uhOh, description: whyNotRequested(failure) }),
  );

  const reload = () => load(() => loadOrderDetails(client, orderId));
  const begin = useEffectEvent(reload);
  const isGiven = Boolean(orderDetails);
  useEffect(() => {
    if (!isGiven) begin();
  }, [isGiven]);

  return {
    order: orderDetails ?? value,
    isLoading: !isGiven && isLoading,
    hasFailed,
    reload,
    isRequested,
    request: (details: RefundRequest) =>
      void run('RefundOrderDetails_updateRefund', async () => {
        await requestRefund(client, details);
        setIsRequested(true);
      }),
  };
}
