import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { getBeneficiaries, loginToRegistry } from '@/graphql/calls/vaccination';
import type { VeloraClient } from '@/graphql/client/client';
import { showAlert } from '@/platform/alerts';

export type Beneficiary = NonNullable<NonNullable<Awaited<ReturnType<typeof getBeneficiaries>>>[number]>;

/** What the OTP screen is opened with. The number carries its country's prefix. */
export type CodeParams = { phoneNo?: string; taxationID?: string; onPressBack?: () => void };

/** What the selection is opened with. The token opens the certificates of everybody who is listed. */
export type SelectionParams = { beneficiaryIDData?: Beneficiary[]; cowinToken?: string };

/** Has the registry send a code to a number, and gives the id that goes back with the code. */
export async function requestCode(client: VeloraClient, mobileNumber: string) {
  const answer = await loginToRegistry(client, {
    operationType: 'GENERATE_OTP',
    mobileNumber,
    otp: '',
    txnId: '',
  });
  const txnId = answer?.response?.txnId;
  if (answer?.code !== 200 || !txnId) throw new Error(`No code was sent: ${answer?.code}`);
  return txnId;
}

export type Refusal = 'wrong' | 'expired';
type Login = { mobileNumber: string; otp: string; txnId: string };

/** The registry's token for the number that has received the code. */
export async function checkCode(
  client: VeloraClient,
  login: Login,
): Promise<{ token: string } | { refusal: Refusal }> {
  const answer = await loginToRegistry(client, { operationType: 'VERIFY_OTP', ...login });
  if (answer?.code === 400) return { refusal: 'wrong' };
  if (answer?.code === 401) return { refusal: 'expired' };
  const token = answer?.response?.token;
  if (answer?.code !== 200 || !token) throw new Error(`The code was not checked: ${answer?.code}`);
  return { token };
}

/** Sends the user back to the page for the number, which still holds what was typed. */
export const askToSignInAgain = (navigation: Navigation) =>
  showAlert('Oh Sorry... :(', 'Please relogin again!!', [
    { text: 'OK', onPress: () => navigation.navigate(AppRoutes.CowinCertificateOTPScreen) },
  ]);
