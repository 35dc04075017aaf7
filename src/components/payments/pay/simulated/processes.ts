/*
 * Builds the three calls behind simulated payments from one helper, process, which checks the
 * payload, sends it and takes the result out of the answer. The two payment calls resolve with a
 * transaction id, and createMockTransactionStatus takes such an id to settle how that payment
 * ends.
 */
import {
  initiateMockCardPayment,
  initiateMockNetbankingPayment,
  initiateMockTransactionStatus,
} from '@/components/shared/payment/calls';
import type { VeloraClient } from '@/graphql/client/client';
import type {
  MOCK_CARD_PAYMENT,
  MOCK_NETBANKING_PAYMENT,
  MOCK_TRANSACTION_STATUS,
} from '@/graphql/documents/payments/instruments';
import type { VariablesOf } from '@/graphql/graphql';

type Client = VeloraClient | null | undefined;
export type SimulatedOutcome = VariablesOf<typeof MOCK_TRANSACTION_STATUS>['status'];

/** Rejects with a text of its own where there is nothing to send, and where nothing comes back. */
const process =
  <Payload extends object, Answer, Result>(
    send: (client: Client, payload: Payload) => Promise<Answer | null | undefined>,
    resultIn: (answer: Answer) => Result,
    whenEmpty: string,
    whenUnanswered: string,
  ) =>
  async (client: Client, payload: Payload) => {
    // Looks at the payload only when there is a client, so that a missing client is reported by
    // send and not hidden behind the text for an empty payload.
    if (client && !Object.keys(payload ?? {}).length) throw new Error(whenEmpty);
    const answer = await send(client, payload);
    if (!answer) throw new Error(whenUnanswered);
    return resultIn(answer);
  };

export const initiateNetbankingMockPaymentProcess = process(
  (client, netbankingPayment: VariablesOf<typeof MOCK_NETBANKING_PAYMENT>['netbankingPayment']) =>
    initiateMockNetbankingPayment(client, { netbankingPayment }),
  ({ txn_id }) => txn_id,
  'Invalid netbanking payment payload',
  'Unable to mock netbanking payment',
);

export const initiateCardMockPaymentProcess = process(
  (client, cardPayment: VariablesOf<typeof MOCK_CARD_PAYMENT>['cardPayment']) =>
    initiateMockCardPayment(client, { cardPayment }),
  ({ txn_id }) => txn_id,
  'Invalid mock card payment payload',
  'Unable to mock card payment',
);

/** Has the back end end a simulated payment as the tester chose. */
export const createMockTransactionStatus = process(
  initiateMockTransactionStatus,
  ({ error }) => {
    // An answer can arrive and still carry a refusal; throwing makes it reject like a failed call,
    // so callers need a single catch.
    if (error) throw new Error(error);
    return true;
  },
  'Invalid mock payment payload',
  'Unable to mock transaction status of order',
);
