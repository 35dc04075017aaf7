/*
 * Answers the message of a failed lab test payment with an alert whose leading button opens the
 * details of the order it names.
 */
import { AppRoutes } from '@/common/routes';
import { tellFailedPayment } from './tellFailedPayment';
import type { PushHandlers } from './types';

/** By the type of the message. */
export const labTests: PushHandlers = {
  Diagnostic_Order_Payment_Failed(data, host) {
    const { orderId } = data;
    tellFailedPayment(data, host, orderId, {
      text: 'VIEW DETAILS',
      next: () => host.open(AppRoutes.TestOrderDetails, { goToHomeOnBack: true, orderId }),
    });
  },
};
