import { settings } from '@/config/settings';
import { veloraClientBuilder } from '@/graphql/client/client';
import { LOGIN, VERIFY_LOGIN_OTP } from '@/graphql/documents/account/signIn';
import { signInWithCustomToken } from '@/platform/signIn';
import { storage } from '@/platform/storage';

/**
 * Signs a ten-digit mobile number in as its user would, with the code that the back end sends. The device
 * then holds the session and the number, so that a screen rendered afterwards finds its user.
 */
export async function signInForTests(mobile: string) {
  const nobody = veloraClientBuilder('', async () => undefined);
  const login = await nobody.query({
    query: LOGIN,
    variables: { mobileNumber: `+91${mobile}`, loginType: 'PATIENT' },
  });
  const outbox = await fetch(`${settings.localBackend}/dev/outbox?mobile=${mobile}`);
  const sent = (await outbox.json()) as { text: string }[];
  const message = sent.findLast(({ text }) => text.includes('one-time password'));
  const verification = await nobody.query({
    query: VERIFY_LOGIN_OTP,
    variables: {
      otpVerificationInput: {
        id: login.data.login?.loginId ?? '',
        loginType: 'PATIENT',
        otp: /\b\d{6}\b/.exec(message?.text ?? '')?.[0] ?? '',
      },
    },
  });
  const customToken = verification.data.verifyLoginOtp?.authToken;
  if (!customToken) throw new Error(`${mobile} cannot sign in: ${JSON.stringify(verification.data)}`);
  const user = await signInWithCustomToken(customToken);
  await storage.set('phoneNumber', mobile);
  const idToken = await user.getIdToken();
  return { idToken, client: veloraClientBuilder(idToken, () => user.getIdToken(true)) };
}
