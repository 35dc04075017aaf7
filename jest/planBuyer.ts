/*
 * Creates subscriptions for a signed-in number and wraps each in an internal order, whose payment
 * id is what the other helpers work on. The usual path is to buy, begin the payment with that id,
 * and then read the order, the credits or the active memberships to see what came of it.
 */
import { getUserSubscriptionStatus } from '@/graphql/calls/membership';
import { createInternalOrder, getDiagnosticRefundOrders } from '@/graphql/calls/payments';
import { GET_PATIENTS_MOBILE } from '@/graphql/documents/account/profiles';
import {
  CANCELL_SUBSCRIPTION,
  CREATE_USER_SUBSCRIPTION,
  GET_ONEVELORA_USER,
} from '@/graphql/documents/membership/membership';
import { CREATE_AND_UPDATE_ORDER } from '@/graphql/documents/payments/orders';
import { signInForTests } from './signIn';

/** Somebody who buys plans of the membership, and so has something to pay. */
export async function planBuyer(number: string) {
  const { client } = await signInForTests(number);
  const mobile_number = `+91${number}`;
  const family = await client.query({
    query: GET_PATIENTS_MOBILE,
    variables: { mobileNumber: mobile_number },
  });
  // Empty when the number has no family yet, so buying still works; only the reading of credits
  // uses it.
  const patientId = family.data.getPatientByMobileNumber?.patients?.[0]?.id ?? '';
  // Two steps in a fixed order: the subscription must exist first, because the internal order
  // refers to it by its id. The amount is given both for that single item and as the total, so the
  // two agree.
  async function order(plan_id: string, sub_plan_id: string, amount: number) {
    const { data } = await client.mutate({
      mutation: CREATE_USER_SUBSCRIPTION,
      variables: { userSubscription: { mobile_number, plan_id, sub_plan_id } },
    });
    const created = await createInternalOrder(client, {
      orders: { subscription: [{ order_id: data.CreateUserSubscription!.response!._id, amount }] },
      total_amount: amount,
    });
    // This is the id of the payment, not of the subscription; the methods below expect it.
    return created.data.createOrderInternal!.payment_order_id!;
  }
  return {
    client,
    patientId,
    /** A membership of ₹199 that waits for its payment, in place of one that did before. */
    buy: () => order('ORVANAPlan', 'orvana-3', 199),
    /** A consultation of ₹299, which waits beside it. */
    buyConsultation: () => order('onetap-doctor', 'onetap-doctor-single', 299),
    /** Gives back what was bought with a payment. */
    cancelPackage: async (paymentId: string) => {
      // The call's result holds a response that has a `data` of its own, so it is unwrapped twice.
      // The payment id leads to the order, and the order to the subscription to be cancelled.
      const { data } = await getDiagnosticRefundOrders(client, paymentId).then((answer) => answer.data);
      const subscription_id = data.getOrderInternal?.SubscriptionOrderDetails?._id ?? '';
      await client.mutate({
        mutation: CANCELL_SUBSCRIPTION,
        variables: { CancelSubscriptionInput: { subscription_id } },
      });
    },
    // Splits the amount between credits and money: with 50 credits on the default 199, the prepaid
    // amount is 149. A purchase with another price has to pass its amount, such as 299 for the
    // consultation.
    begin: async (payment_order_id: string, health_credits_used = 0, amount = 199) => {
      const { data } = await client.mutate({
        mutation: CREATE_AND_UPDATE_ORDER,
        variables: {
          order_input: {
            payment_order_id,
            health_credits_used,
            prepaid_amount: amount - health_credits_used,
          },
        },
      });
      return data.createAndUpdateOrder!;
    },
    order: async (id: string) => (await getDiagnosticRefundOrders(client, id)).data.data.getOrderInternal!,
    // Queried at each call, so a test can compare the credits before and after a payment.
    credits: async () =>
      (await client.query({ query: GET_ONEVELORA_USER, variables: { patientId } })).data.getOneVeloraUser!,
    // Asks for active ones only: a membership in another state is not requested.
    memberships: async () => {
      const { data } = await getUserSubscriptionStatus(client, { mobile_number, status: ['active'] });
      return (data.GetSubscriptionsOfUserByStatus!.response as { VELORA: object[] }).VELORA;
    },
  };
}
