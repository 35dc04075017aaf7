import { useSelector } from 'react-redux';
import type { BusinessLine, PaymentParams } from '@/components/shared/payment/types';
import { useClient } from '@/graphql/client/context';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { onRetryConsultPayment } from './retryConsult';
import { onRetryDiagPayment } from './retryLabTests';
import { onRetryPharmaPayment } from './retryPharmacy';

type FailedPayment = Pick<
  PaymentParams,
  'businessLine' | 'paymentId' | 'orderDetails' | 'customerId' | 'modifiedOrder'
>;

/** The other business lines have nothing to place an order from again. */
export const canOrderAgain = (businessLine: BusinessLine) =>
  ['consult', 'diagnostics', 'pharma'].includes(businessLine);

/** A failed payment spends its order: this places it again, and gives what the payment screen needs for it. */
export function useOrderAgain() {
  const client = useClient();
  const currentPatient = useCurrentPatient();
  const { cartPrescriptionType, consultProfile } = useSelector(pharmacyCartSelector);
  const { isOrvanaAddedToCart, selectedOrvanaPlan } = useDiagnosticsCart();

  return async function orderAgain(failed: FailedPayment): Promise<PaymentParams> {
    const { businessLine, paymentId, orderDetails, customerId: customerID } = failed;
    const common = { currentPatient, customerID, paymentId };
    switch (businessLine) {
      case 'consult':
        return onRetryConsultPayment(client, { ...common, orderDetails });
      case 'diagnostics':
        return onRetryDiagPayment(client, {
          ...common,
          isOrvanaAddedToCart,
          selectedOrvanaPlan,
          modifiedOrder: failed.modifiedOrder,
        });
      case 'pharma':
        return onRetryPharmaPayment(client, {
          ...common,
          cartPrescriptionType,
          consultProfile,
          orderDetails,
        });
      default:
        throw new Error(`Payments for ${businessLine} cannot be repeated`);
    }
  };
}
