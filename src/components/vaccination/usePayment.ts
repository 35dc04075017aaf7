/*
 * Takes an unpaid vaccination booking to the payment methods screen. The hook collects the
 * navigation, the GraphQL client, the current patient and the customer's id, and returns `pay`.
 * That function finds or opens a payment order, clears the shared token and only then navigates
 * with the parameters. If opening the payment order fails, the error goes to the caller, with the
 * token untouched and the screen unchanged.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { usePaymentKit } from '@/components/shared/payment/customer/usePaymentKit';
import { openPayment } from '@/components/shared/payment/openPayment';
import type { PaymentParams } from '@/components/shared/payment/types';
import { AppConfig } from '@/config/AppConfig';
import { useClient } from '@/graphql/client/context';
import { goods } from '@/helpers/payments/bankPayments';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import type { DoseLabel } from './labels';

/** Whose vaccination is paid for. */
export type Vaccination = { patientId?: string; dose: DoseLabel | '' };
export const goodsOf = ({ patientId, dose }: Vaccination) => [goods.vaccination(patientId, dose)];

type Unpaid = Vaccination & { orderId: string; displayId?: number | null; amount: number };

/** Leads to the payment screen with a booking, each time under the same payment order. */
export function usePayment() {
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  const currentPatient = useCurrentPatient();
  const { setauthToken } = useAppCommonData();
  const { customerId } = usePaymentKit(AppConfig.Configuration.merchantId);
  // Payment ids by `orderId`. A ref survives renders and causes none, so a second `pay` for the
  // same booking finds the id of the first; the ids are forgotten when the component unmounts.
  const payments = useRef(new Map<string, string>());

  return async function pay({ orderId, displayId, amount, ...vaccination }: Unpaid) {
    const paymentId =
      payments.current.get(orderId) ??
      (await openPayment(client, {
        orders: { vaccination: [{ order_id: orderId, amount, patient_id: currentPatient?.id }] },
        total_amount: amount,
      }));
    payments.current.set(orderId, paymentId);
    // Each payment needs a token of its own.
    setauthToken('');
    const params: PaymentParams = {
      paymentId,
      amount,
      orderDetails: { orderId, displayId },
      businessLine: 'vaccination',
      paysFor: goodsOf(vaccination),
      customerId,
    };
    navigation.navigate(AppRoutes.PaymentMethods, params);
  };
}
