import { getUserSubscriptions } from '@/graphql/calls/membership';
import type { VeloraClient } from '@/graphql/client/client';
import {
  API_VERIFY_CORPORATE_EMAIL_FOR_SUBSCRIPTION_ACTIVATION,
  API_VERIFY_CORPORATE_EMAIL_OTP_AND_SUBSCRIBE,
} from '@/graphql/documents/payments/membership';
import { settle } from '@/helpers/settle';
import { corporatePlansOf, type PlansByGroup } from '../loads/plans';

type Answer = { success?: boolean | null; message?: string | null };

const fetchPolicy = 'no-cache';

const given = <Result extends Answer>(answer: Result | null | undefined): Answer => {
  if (!answer) throw new Error('The answer is empty');
  return answer;
};

export async function sendCode(client: VeloraClient, mobile_number: string, email: string) {
  const { data } = await client.mutate({
    mutation: API_VERIFY_CORPORATE_EMAIL_FOR_SUBSCRIPTION_ACTIVATION,
    variables: { mobile_number, email },
    fetchPolicy,
  });
  return given(data.VerifyCorporateEmailForSubscriptionActivation);
}

type Code = { mobile_number: string; email: string; otp: string };

/** A code works once: after a lost answer the plans tell whether it did. `known` are those held before. */
export const activate = (client: VeloraClient, code: Code, known: readonly unknown[]) =>
  settle<PlansByGroup, Answer>({
    async send() {
      const { data } = await client.mutate({
        mutation: API_VERIFY_CORPORATE_EMAIL_OTP_AND_SUBSCRIBE,
        variables: { ...code, login_type: 'EMAIL' },
        fetchPolicy,
      });
      return given(data.VerifyCorporateEmailOtpAndActivateSubscription);
    },
    async ask() {
      const { data } = await getUserSubscriptions(client, code.mobile_number);
      return (data.GetAllUserSubscriptionsWithPlanBenefitsV2?.response ?? {}) as PlansByGroup;
    },
    resultIn: (plans) =>
      corporatePlansOf(plans).some(({ _id, status }) => status === 'active' && !known.includes(_id))
        ? { success: true }
        : undefined,
  });
