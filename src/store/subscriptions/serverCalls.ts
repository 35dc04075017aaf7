/*
 * Posts the subscriptions query through the HTTP client and returns the list, or throws so that
 * the calling routine can report the failure. GraphQL puts its errors in the body of the answer,
 * which is why the body is examined here.
 */
import { operationOf } from '@/graphql/client/document';
import { VelorahubHttpClient } from '@/platform/http';
import { graphql, type ResultOf, type VariablesOf } from '@/graphql/graphql';

const subscriptionsQuery = graphql(`
  query GetAllUserSubscriptionsWithPlanBenefits($mobile_number: String!, $status: [String!]) {
    GetAllUserSubscriptionsWithPlanBenefits(mobile_number: $mobile_number, status: $status) {
      code
      success
      message
      subscriptions {
        _id
        status
        sub_plan_id
        start_date
        end_date
        aggregated_end_date
        payment_reference
        group_plan {
          name
          plan_id
          meta {
            is_corporate_plan
          }
        }
        membership_card_details
        benefits {
          header_content
        }
      }
    }
  }
`);

type Answer = ResultOf<typeof subscriptionsQuery>;
/**
 * Strips the nullable layers of the answer and takes the type of one list element.
 */
type Received = NonNullable<
  NonNullable<Answer['GetAllUserSubscriptionsWithPlanBenefits']>['subscriptions']
>[number];
/**
 * The query asks for no fields inside payment_reference, so the shape is declared here; the cast
 * on return does not check it.
 */
export type Subscription = Omit<Received, 'payment_reference'> & {
  payment_reference: { invoice_url?: string | null } | null;
};
export type SubscriptionsRequest = { variables: VariablesOf<typeof subscriptionsQuery> };

export async function fetchAllUserSubscriptionsWithPlanBenefitsApi({ variables }: SubscriptionsRequest) {
  const { data: body } = await VelorahubHttpClient.getInstance().post<{
    data?: Answer | null;
    errors?: { message: string }[];
  }>({ query: operationOf(subscriptionsQuery, variables).text, variables });
  const list = body.data?.GetAllUserSubscriptionsWithPlanBenefits?.subscriptions;
  // An empty list is a good answer and passes. If errors arrive together with a list, the list is
  // returned.
  if (!list) throw new Error(body.errors?.[0]?.message ?? 'No subscriptions in the answer');
  return list as Subscription[];
}
