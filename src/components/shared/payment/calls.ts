/*
 * Holds the payment and booking requests as plain functions that take the client first. Most are
 * built by change, which checks the client, then the variables, then sends the mutation and picks
 * the useful part of the answer. The card question is a query with checks of its own. Bad input
 * rejects the promise before anything is sent, and a failure of the client passes through to the
 * caller.
 */
import type { Maybe } from '@/common/maybe';
import type { VeloraClient } from '@/graphql/client/client';
import type { TypedDocumentNode } from '@/graphql/client/document';
import {
  BOOK_APPOINTMENT,
  BOOK_APPOINTMENT_WITH_SUBSCRIPTION,
} from '@/graphql/documents/consultations/booking';
import { CREATE_USER_SUBSCRIPTION } from '@/graphql/documents/membership/membership';
import {
  CARD_NATIVE_OTP_ELIGIBILITY,
  MOCK_CARD_PAYMENT,
  MOCK_NETBANKING_PAYMENT,
  MOCK_TRANSACTION_STATUS,
} from '@/graphql/documents/payments/instruments';
import { CREATE_INTERNAL_ORDER } from '@/graphql/documents/payments/orders';

/**
 * Gives the client back with its null type removed, so that callers can go on with it.
 */
const needClient = (client: Maybe<VeloraClient>) => {
  if (!client) throw new Error('Please provide valid api client');
  return client;
};

/** Makes a call that sends the given variables as they are, and refuses empty ones. */
const change =
  <Data, Variables extends object, Result>(
    mutation: TypedDocumentNode<Data, Variables>,
    whenEmpty: string,
    resultIn: (data: Data) => Result,
  ) =>
  async (client: Maybe<VeloraClient>, variables: Variables) => {
    // The client is checked first: with neither client nor variables, the error is the one about
    // the client.
    const sender = needClient(client);
    // Only the top level is looked at: {} is refused, while { order: {} } has one key and is sent
    // for the back end to judge.
    if (!Object.keys(variables ?? {}).length) throw new Error(whenEmpty);
    const { data } = await sender.mutate({ mutation, variables } as Parameters<
      typeof sender.mutate<Data, Variables>
    >[0]);
    // An answer without data gives undefined instead of an error, so callers must reckon with it.
    return data ? resultIn(data) : undefined;
  };

/**
 * Both ways of booking refuse empty variables with the same words.
 */
const NO_APPOINTMENT = 'Invalid appointment payload';

/**
 * Both bookings hand on the whole data, unlike the calls below, which pick one field of it.
 */
export const bookAppointmentWithSubscription = change(
  BOOK_APPOINTMENT_WITH_SUBSCRIPTION,
  NO_APPOINTMENT,
  (data) => data,
);
export const bookRegularAppointment = change(BOOK_APPOINTMENT, NO_APPOINTMENT, (data) => data);
export const createInternalOrder = change(
  CREATE_INTERNAL_ORDER,
  'Invalid order creation payload',
  (data) => data.createOrderInternal,
);
export const createUserSubscriptionCall = change(
  CREATE_USER_SUBSCRIPTION,
  'Invalid create user subscription creation payload',
  (data) => data.CreateUserSubscription,
);
export const initiateMockNetbankingPayment = change(
  MOCK_NETBANKING_PAYMENT,
  'Invalid netbanking payment payload',
  (data) => data.netbankingPayment,
);
export const initiateMockCardPayment = change(
  MOCK_CARD_PAYMENT,
  'Invalid card payment payload',
  (data) => data.cardPayment,
);
/** An outcome that the back end refuses is no failure of the call: its answer says so. */
export const initiateMockTransactionStatus = change(
  MOCK_TRANSACTION_STATUS,
  'Invalid mock transaction payment payload',
  (data) => data.mockTransactionStatus,
);

/** Whether the card's bank lets its code be typed inside the application. */
export async function isNativeOTPSupportedOnCard(client: Maybe<VeloraClient>, cardBin: Maybe<string>) {
  // As the function is async, this error too reaches the caller as a rejected promise.
  const sender = needClient(client);
  if (!cardBin?.trim()) throw new Error('Please provide valid card number');
  const { data } = await sender.query({
    query: CARD_NATIVE_OTP_ELIGIBILITY,
    variables: { card_isin: cardBin },
    fetchPolicy: 'cache-first',
  });
  // Three endings differ: no data gives undefined, data without an eligibility entry throws, and
  // otherwise the bank's own answer is returned.
  if (!data) return undefined;
  if (!data.nativeCardOtpEligibility) throw new Error('The bank of the card is not known');
  return data.nativeCardOtpEligibility.direct_otp_support;
}
