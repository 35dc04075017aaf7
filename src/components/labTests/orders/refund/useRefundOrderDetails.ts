/*
 * Holds the data and the state of the refund screen: the order, given or loaded, and whether the
 * refund has been requested. A failed request ends in an alert, and isRequested then stays false.
 */
import { useState } from 'react';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';
import { loadOrderDetails } from '@/components/shared/orders/labTests/loads';
import { useOrderWork } from '../actions/useOrderWork';
import type { OrderDetails } from '@/components/shared/orders/labTests/order';
import type { RefundRequest } from './model';
import { requestRefund, whyNotRequested } from './request';

export type RefundParams = {
  orderDetails?: OrderDetails;
  /** The id by which the order is loaded where it is not given itself. */
  orderId?: string;
};

export function useRefundOrderDetails({ orderDetails, orderId = '' }: RefundParams) {
  const client = useClient();
  const { showVelAlert } = useUIElements();
  const isGiven = Boolean(orderDetails);
  // With an order at hand the load is not wanted, and isLoading below is held at false whatever
  // state the loader reports.
  const { state, answer } = useLoad(
    'getDiagnosticOrderDetails_RefundOrderDetails',
    () => loadOrderDetails(client, orderId),
    { isWanted: !isGiven },
  );
  const [isRequested, setIsRequested] = useState(false);
  const run = useOrderWork((failure) =>
    showVelAlert({ title: common.uhOh, description: whyNotRequested(failure) }),
  );

  return {
    order: orderDetails ?? answer,
    isLoading: !isGiven && state === 'loading',
    hasFailed: state === 'failed',
    isRequested,
    request: (details: RefundRequest) =>
      void run('RefundOrderDetails_updateRefund', async () => {
        // The flag is set after the await, so a rejection skips it and goes to the handler given
        // to useOrderWork.
        await requestRefund(client, details);
        setIsRequested(true);
      }),
  };
}
