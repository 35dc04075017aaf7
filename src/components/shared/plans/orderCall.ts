/*
 * Orders a call and works out from the remaining allowance whether the order got through. The
 * count is taken before sending; settle receives one function that sends, one that asks
 * afterwards, and one that reads the result.
 */
import { getUserSubscriptions } from '@/graphql/calls/membership';
import type { VeloraClient } from '@/graphql/client/client';
import { INITIATE_CALL_FOR_PARTNER } from '@/graphql/documents/membership/membership';
import type { VariablesOf } from '@/graphql/graphql';
import { noResult, settle } from '@/helpers/settle';
import { usesLeft, type PlansByGroup } from '@/helpers/membership/heldPlans';

/** Has a doctor call the user. Each call uses up one of a few: whether the phone will ring is told by how many are left. */
export async function orderCall(client: VeloraClient, order: VariablesOf<typeof INITIATE_CALL_FOR_PARTNER>) {
  async function callsLeft() {
    const { data } = await getUserSubscriptions(client, order.mobileNumber);
    const plans = data.GetAllUserSubscriptionsWithPlanBenefitsV2?.response as PlansByGroup | null | undefined;
    const left = usesLeft(plans ?? {}, order.benefitId);
    if (left === undefined) throw new Error('The calls are not counted');
    return left;
  }

  // A failed count does not stop the order. It only means that ask cannot compare later, and
  // throws instead of guessing.
  const before = await callsLeft().catch(() => undefined);
  await settle({
    async send() {
      const { data } = await client.query({ query: INITIATE_CALL_FOR_PARTNER, variables: order });
      const isOrdered = data.initiateCallForPartner?.success;
      if (!isOrdered) throw noResult(isOrdered);
      return true;
    },
    async ask() {
      const now = await callsLeft();
      if (before === undefined) throw new Error('The calls were not counted');
      // With 3 calls before, 2 now means the call was ordered, and still 3 means it was not.
      return now < before;
    },
    resultIn: (isOrdered) => isOrdered || undefined,
  });
}
