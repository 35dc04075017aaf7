/*
 * Sends the back end the split of an order between credits, cash, prepaid money and voucher.
 * `beforeOnline` only updates the order and returns the answer, from which the caller goes on to
 * the kit. The other three ways go through `payBy`, where the update is itself the payment and the
 * result is whether the order got settled.
 */
import { inTime } from '@/common/inTime';
import { AppConfig } from '@/config/AppConfig';
import { useClient } from '@/graphql/client/context';
import {
  CREATE_AND_UPDATE_ORDER,
  INITIATE_DIAGNOSTIC_ORDER_PAYMENT_V2,
} from '@/graphql/documents/payments/orders';
import type { VariablesOf } from '@/graphql/graphql';
import { storeCode } from '@/graphql/thisDevice';
import { paymentStatusOf } from '@/helpers/payments/paymentOutcome';
import { paymentStateOf } from '@/helpers/payments/paymentStates';
import { noResult, settle } from '@/helpers/settle';
import type { Voucher } from '../../sections';
import type { Payment } from '../page/usePayment';

type OrderInput = NonNullable<VariablesOf<typeof CREATE_AND_UPDATE_ORDER>['order_input']>;

/**
 * `voucher_amount` is how much to take from the voucher, which can be less than it holds.
 */
const byVoucher = ({ cardNumber, cardPin }: Voucher, voucher_amount: number) => ({
  card_number: cardNumber,
  card_pin: cardPin,
  voucher_amount,
});

/** Tells the back end how the amount is split, before anybody is asked for money. */
export function useOrderUpdate({ order, toPay, burnt, voucher, tellFailure }: Payment) {
  const client = useClient();
  const { paymentId, businessLine, amount } = order;

  // The voucher's fields are spread last so that they replace the 0: a held voucher of 200 sends
  // `voucher_amount` 200.
  const paidOnline: OrderInput = {
    health_credits_used: burnt,
    cash_to_collect: 0,
    prepaid_amount: toPay,
    voucher_amount: 0,
    ...(voucher && byVoucher(voucher, voucher.balance)),
  };

  /** Tells the laboratory that money is on its way, at the door or from a bank. */
  function initiateLabTests() {
    // The mutation is not awaited: a failure is reported but does not hold up the payment.
    if (businessLine !== 'diagnostics') return;
    client
      .mutate({
        mutation: INITIATE_DIAGNOSTIC_ORDER_PAYMENT_V2,
        variables: { diagnosticInitiateOrderPaymentInput: { paymentOrderID: paymentId } },
      })
      .catch((error: unknown) => tellFailure('initiateDiagonsticHCOrderPaymentv2', error));
  }

  async function update(split: OrderInput) {
    const variables = {
      order_input: {
        payment_order_id: paymentId,
        store_code: storeCode,
        is_mobile_sdk: true,
        return_url: AppConfig.Configuration.baseUrl,
        ...split,
      },
    };
    const { data } = await client.mutate({ mutation: CREATE_AND_UPDATE_ORDER, variables });
    return data.createAndUpdateOrder;
  }

  /** Pays without the payment kit: the update itself settles the order. Tells whether it did. */
  const payBy = (split: OrderInput) =>
    settle({
      async send() {
        // An answer without a status is thrown as no result, so that it is not taken for an unpaid
        // order.
        const status = (await update(split))?.payment_status;
        if (!status) throw noResult();
        return paymentStateOf(status) === 'paid';
      },
      // Looks up the order's state by its payment id instead of sending the split again.
      ask: async () => paymentStateOf(await paymentStatusOf(client, paymentId)),
      // 'inCash' counts as success only if this split collects cash; for credits or a voucher it
      // settles nothing. Other states give undefined, not false, as they prove no failure.
      resultIn: (state) =>
        state === 'paid' || (state === 'inCash' && Boolean(split.cash_to_collect)) ? true : undefined,
    });

  return {
    beforeOnline() {
      initiateLabTests();
      return inTime(update(paidOnline), 'Preparing the payment');
    },
    payInCash() {
      initiateLabTests();
      // Cash covers the whole order amount, so credits and a held voucher are left out.
      return payBy({ health_credits_used: 0, cash_to_collect: amount, prepaid_amount: 0, voucher_amount: 0 });
    },
    payByCredits: () => payBy(paidOnline),
    // The later fields override `paidOnline`: a voucher of 500 for 300 left to pay sends
    // `voucher_amount` 300 and `prepaid_amount` 0.
    payByVoucher: (whole: Voucher) => payBy({ ...paidOnline, ...byVoucher(whole, toPay), prepaid_amount: 0 }),
  };
}
