import { AppConfig } from '@/config/AppConfig';
import { callRest } from './rest';

/** A way to pay, or one of the banks of net banking ("NB"). */
export type PaymentOption = {
  name?: string;
  imageUrl?: string;
  paymentMode?: string;
  enabled?: boolean;
  seq?: number;
  bankCode?: string;
  banksList?: PaymentOption[];
};

export const fetchPaymentOptions = () =>
  callRest<PaymentOption[]>('GET', AppConfig.Configuration.CONSULT_PG_BASE_URL, {
    path: '/list-of-payment-methods',
  });

/** Resolves once the service has taken the request. */
export const sendSubscriptionInvoiceEmail = (mobileNumber: string, email: string, invoiceUrl: string) =>
  callRest('POST', AppConfig.Configuration.SUBSCRIPTION_SERVICE_EMAIL, {
    body: { mobileNumber, email, invoiceUrl },
  });
