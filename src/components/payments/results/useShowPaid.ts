/*
 * Shows an order as paid, or as placed in cash, on the page that `resultPage` picks for it. The
 * success is taken as given: callers must have settled it before.
 */
import { AppRoutes } from '@/common/routes';
import type { PaymentParams } from '@/components/shared/payment/types';
import { useClient } from '@/graphql/client/context';
import { goToConsultRoom, navigateToScreenWithEmptyStack } from '@/helpers/navigation';
import { ordersSeen } from '@/helpers/payments/bankPayments';
import { useCurrentPatient } from '@/providers/patients';
import { resultPage } from '../pay/outcome/resultPage';

/** Opens the result page of an order that turned out to be paid after its payment page was left. */
export function useShowPaid() {
  const client = useClient();
  const patient = useCurrentPatient();

  return (paid: PaymentParams, isCOD = false) => {
    const { name, params } = resultPage(paid, {
      paymentStatus: 'success',
      isCOD,
      defaultClevertapEventParams: {
        mobileNumber: patient?.mobileNumber,
        vertical: paid.businessLine,
        displayId: paid.orderDetails.displayId,
        paymentId: paid.paymentId,
        amount: paid.amount,
      },
      cartTat: undefined,
      isLate: !isCOD,
    });
    // Other pages open on an empty stack and end the function here. Only the way to the tab bar
    // goes on to report the order as seen, and nobody waits for that report.
    if (name !== AppRoutes.TabBar) return navigateToScreenWithEmptyStack(name, params);
    goToConsultRoom(params);
    void ordersSeen(client, [paid.paymentId]);
  };
}
