import { corporatePlansOf, isRunning, type PlansByGroup } from '@/helpers/membership/heldPlans';
import { getUserSubscriptions } from '@/graphql/calls/membership';
import type { VeloraClient } from '@/graphql/client/client';
import {
  API_VERIFY_CORPORATE_EMAIL_FOR_SUBSCRIPTION_ACTIVATION,
  API_VERIFY_CORPORATE_EMAIL_OTP_AND_SUBSCRIBE,
} from '@/graphql/documents/membership/membership';
import { createAddition } from '@/helpers/addition';
import { noResult } from '@/helpers/settle';

type Answer = { success?: boolean | null; message?: string | null };

const given = <Result extends Answer>(answer: Result | null | undefined): Answer => {
  if (answer?.success == null) throw noResult();
  return answer;
};

export async function sendCode(client: VeloraClient, mobile_number: string, email: string) {
  const { data } = await client.mutate({
    mutation: API_VERIFY_CORPORATE_EMAIL_FOR_SUBSCRIPTION_ACTIVATION,
    variables: { mobile_number, email },
  });
  return given(data.VerifyCorporateEmailForSubscriptionActivation);
}

type Code = { mobile_number: string; email: string; otp: string };

/** An active plan. Its id holds its last day, so that a plan activated again counts as new. `refusal`: why there is none. */
type ActivePlan = { id: string; refusal?: string };

async function activePlansOf(client: VeloraClient, mobile_number: string): Promise<ActivePlan[]> {
  const { data } = await getUserSubscriptions(client, mobile_number);
  const plans = (data.GetAllUserSubscriptionsWithPlanBenefitsV2?.response ?? {}) as PlansByGroup;
  return corporatePlansOf(plans)
    .filter(isRunning)
    .map(({ _id, subscriptionEndDate }) => ({ id: `${_id} ${subscriptionEndDate}` }));
}

/** Activates a plan with a code. A code works once: after a lost answer the plans tell whether it did. */
export function createActivation() {
  const addition = createAddition<unknown, ActivePlan>();

  return {
    /** Forgets a failed attempt: another code is a new activation. */
    forget: addition.done,
    async activate(client: VeloraClient, code: Code) {
      const ask = () => activePlansOf(client, code.mobile_number);
      async function send(): Promise<ActivePlan> {
        const { data } = await client.mutate({
          mutation: API_VERIFY_CORPORATE_EMAIL_OTP_AND_SUBSCRIBE,
          variables: { ...code, login_type: 'EMAIL' },
        });
        const { success, message } = given(data.VerifyCorporateEmailOtpAndActivateSubscription);
        return { id: '', refusal: success ? undefined : (message ?? '') };
      }
      const attempt = { sent: code, known: await ask(), send, ask };
      return addition.add({ ...attempt, holds: () => true, correct: async (held) => held });
    },
  };
}
