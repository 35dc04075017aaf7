import { AppRoutes } from '@/common/routes';
import { ask, dismiss } from './ask';
import type { PushHandlers } from './types';

/** By the type of the message. */
export const labTests: PushHandlers = {
  Diagnostic_Order_Payment_Failed: ({ content, orderId }, host) =>
    ask(host, { description: content }, dismiss, {
      text: 'VIEW DETAILS',
      next: () => host.open(AppRoutes.TestOrderDetails, { goToHomeOnBack: true, orderId }),
    }),
};
