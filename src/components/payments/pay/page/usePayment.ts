/*
 * Works out how an order's amount divides between health credits, a voucher and money still to
 * pay. The params seed a reducer, and `change` is the way to alter its state afterwards. On each
 * render the balance, the usable voucher and the split are derived from that state, the fetched
 * credits and the payment methods, so none of them is stored and none can fall behind an update.
 */
import { useReducer } from 'react';
import { useSelector } from 'react-redux';
import { useFetchHealthCredits } from '@/components/shared/payment/customer/useFetchHealthCredits';
import type { PaymentParams } from '@/components/shared/payment/types';
import { useConfiguration } from '@/config/useConfiguration';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import type { PaymentInformation } from '@/helpers/analytics/paymentEvents';
import { balanceOf } from '@/helpers/payments/healthCredits';
import { splitAmount } from '@/helpers/payments/splitAmount';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { changePayment, type CurrentPayment } from './currentPayment';
import { isShown, modeNamed, modesOf } from './model';
import { useGetPaymentMethods } from './useGetPaymentMethods';

/** What is being paid, how much of it is left to pay, and the ways to pay that. */
export function usePayment(params: PaymentParams) {
  const patient = useCurrentPatient();
  const { Enable_Diagnostics_Prepaid } = useConfiguration();
  const { isHCPreferred } = useSelector(pharmacyCartSelector);
  const { healthCredits } = useFetchHealthCredits(params.businessLine);
  // The initializer runs on the first render only: later changes to `params` or to the cart's
  // preference do not reach this state.
  const [payment, change] = useReducer(changePayment, params, (order): CurrentPayment => ({
    order,
    usesCredits: isHCPreferred,
  }));
  const { order } = payment;
  const { businessLine, paymentId, doctorId, customerId } = order;

  const tellFailure = (operation: string, error: unknown) =>
    postCTConsultAPIError(patient, 'payment_methods', operation, error, doctorId);
  const { paymentMethods, fetching, load } = useGetPaymentMethods(tellFailure);

  const isLabTest = businessLine === 'diagnostics' || Boolean(order.isDiagOrder);
  const isPrepaidAllowed = !isLabTest || Enable_Diagnostics_Prepaid;
  // Credits held in the payment's own state win; the fetched ones count only while those are null
  // or undefined.
  const balance = balanceOf(payment.credits ?? healthCredits);
  const creditsMode = modeNamed(modesOf(paymentMethods), 'HEALTH_CREDITS');
  // Having a balance is not enough: the methods must also name a credits mode, and that mode must
  // be shown for this business line.
  const takesCredits =
    balance > 0 && !!creditsMode && isShown(creditsMode, { businessLine, toPay: 0, isPrepaidAllowed });
  // Nobody pays with what the screen does not show.
  const usesCredits = payment.usesCredits && takesCredits;
  // One that covers what is left of an order pays for it by itself.
  const voucher = payment.voucher && payment.voucher.balance < order.amount ? payment.voucher : undefined;
  // A voucher counts only while it is smaller than the amount: 200 against 500 is passed on as
  // 200, but 500 against 500 as 0. Callers can try other figures under the same rule, with the
  // credits choice of this render.
  const splitWith = (credits: number, amount: number, byVoucher: number) =>
    splitAmount(amount, byVoucher < amount ? byVoucher : 0, usesCredits ? credits : 0);
  const { toPay, burnt } = splitWith(balance, order.amount, voucher?.balance ?? 0);

  // `amount` is what remains after the split, not the order's full amount.
  const information: PaymentInformation = {
    mobileNumber: patient?.mobileNumber,
    vertical: businessLine,
    displayId: order.orderDetails.displayId,
    paymentId,
    amount: toPay,
    availableHc: balance,
  };

  return {
    ...payment,
    voucher,
    change,
    patient,
    isLabTest,
    isPrepaidAllowed,
    balance,
    takesCredits,
    usesCredits,
    toPay,
    burnt,
    splitWith,
    information,
    requestId: patient?.id || customerId || 'velorahub',
    tellFailure,
    methods: { answer: paymentMethods, isFetching: fetching, load },
  };
}

export type Payment = ReturnType<typeof usePayment>;
