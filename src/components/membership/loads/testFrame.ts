import { settings } from '@/config/settings';
import type { VeloraClient } from '@/graphql/client/client';
import { graphql } from '@/graphql/graphql';

const ACTIVATE = graphql(`
  mutation activateBenefits($email: String!, $otp: String!, $mobile: String!) {
    VerifyCorporateEmailOtpAndActivateSubscription(
      email: $email
      otp: $otp
      login_type: "CORPORATE"
      mobile_number: $mobile
    ) {
      success
    }
  }
`);
const ASK_FOR_CODE = graphql(`
  mutation askForBenefits($email: String!, $mobile: String!) {
    VerifyCorporateEmailForSubscriptionActivation(email: $email, mobile_number: $mobile) {
      success
    }
  }
`);

/** For tests: gives somebody the plan of an employer, as their work address and its code would. */
export async function joinEmployer(client: VeloraClient, mobile: string) {
  const who = { email: 'asha@example.com', mobile };
  await client.mutate({ mutation: ASK_FOR_CODE, variables: who });
  const outbox = await fetch(`${settings.localBackend}/dev/outbox?mobile=${mobile}`);
  const sent = (await outbox.json()) as { text: string }[];
  const otp = /\b\d{6}\b/.exec(sent.at(-1)?.text ?? '')?.[0] ?? '';
  await client.mutate({ mutation: ACTIVATE, variables: { ...who, otp } });
}
