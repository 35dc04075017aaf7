import type { PaymentMethod } from '@/components/shared/payment/types';
import { payment } from '@/config/strings/payments';
import { PAYMENT_FLOW, PAYMENT_METHOD, PAYMENT_METHOD_CODE } from '@/config/tables/paymentMethods';
import { isDown } from '../outages';

/** The account can be debited. `isLinked`: the payment kit or the list of linked wallets knows it. */
export const isReadyToPay = ({ pay_later_details: details }: PaymentMethod, isLinked: boolean) =>
  isLinked || Boolean(details?.eligible && details.linked);

export function isUsable(method: PaymentMethod, amount: number) {
  const { eligible, linked, balance } = method.pay_later_details ?? {};
  if (isDown(method)) return false;
  // This provider decides about the limit when it is asked for the money.
  if (method.payment_method_code === PAYMENT_METHOD_CODE.LAZYPAY) return Boolean(linked || eligible);
  return linked ? (balance ?? 0) >= amount : Boolean(eligible);
}

export const linksFirst = ({ pay_later_details }: PaymentMethod) =>
  pay_later_details?.payment_flow === PAYMENT_FLOW.FIRST_LINK_THEN_PAY;

/** What a tap on the row does. */
export function actionOf(method: PaymentMethod, isLinked: boolean) {
  if (isReadyToPay(method, isLinked)) return payment.placeOrder;
  if (linksFirst(method)) return payment.linkAccount;
  return method.upstream_mode === PAYMENT_METHOD.CONSUMER_FINANCE ? payment.payNow : payment.linkAndPay;
}
