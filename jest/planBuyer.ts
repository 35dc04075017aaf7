import { getUserSubscriptionStatus } from '@/graphql/calls/membership';
import { createInternalOrder, getDiagnosticRefundOrders } from '@/graphql/calls/payments';
import { GET_PATIENTS_MOBILE } from '@/graphql/documents/account/profiles';
import { CREATE_USER_SUBSCRIPTION, GET_ONEVELORA_USER } from '@/graphql/documents/payments/membership';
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
  const patientId = family.data.getPatientByMobileNumber?.patients?.[0]?.id ?? '';
  return {
    client,
    patientId,
    /** A plan of ₹199 that waits for its payment. */
    buy: async () => {
      const { data } = await client.mutate({
        mutation: CREATE_USER_SUBSCRIPTION,
        variables: {
          userSubscription: { mobile_number, plan_id: 'ORVANAPlan', sub_plan_id: 'orvana-3' },
        },
      });
      const created = await createInternalOrder(client, {
        orders: { subscription: [{ order_id: data.CreateUserSubscription!.response!._id, amount: 199 }] },
        total_amount: 199,
      });
      return created.data.createOrderInternal!.payment_order_id!;
    },
    begin: async (payment_order_id: string, health_credits_used = 0) => {
      const { data } = await client.mutate({
        mutation: CREATE_AND_UPDATE_ORDER,
        variables: {
          order_input: { payment_order_id, health_credits_used, prepaid_amount: 199 - health_credits_used },
        },
      });
      return data.createAndUpdateOrder!;
    },
    order: async (id: string) => (await getDiagnosticRefundOrders(client, id)).data.data.getOrderInternal!,
    credits: async () =>
      (await client.query({ query: GET_ONEVELORA_USER, variables: { patientId }, fetchPolicy: 'no-cache' }))
        .data.getOneVeloraUser!,
    memberships: async () => {
      const { data } = await getUserSubscriptionStatus(client, { mobile_number, status: ['active'] });
      return (data.GetSubscriptionsOfUserByStatus!.response as { VELORA: object[] }).VELORA;
    },
  };
}
