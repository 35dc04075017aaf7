/*
 * Drives the sign-in codes end to end through a GraphQL client and reads the codes back from the
 * local backend's development outbox. Each test asks for a code, takes the newest message for that
 * number, then verifies with the login id that came with the request. Login ids and codes must
 * come from the same request, because a new request replaces both. The tests use different mobile
 * numbers, so wrong guesses counted in one do not disturb another.
 */
import { veloraClientBuilder } from '@/graphql/client/client';
import { LOGIN, RESEND_OTP, VERIFY_LOGIN_OTP, GET_OTP_ON_CALL } from '@/graphql/documents/account/signIn';
import { settings } from '@/config/settings';

const client = veloraClientBuilder('', async () => undefined);
const loginType = 'PATIENT' as const;

const askFor = async (mobileNumber: string) =>
  (await client.query({ query: LOGIN, variables: { mobileNumber, loginType, hashCode: 'aB3+xyz' } })).data
    .login?.loginId ?? '';

const verify = async (id: string, otp: string) =>
  (
    await client.query({
      query: VERIFY_LOGIN_OTP,
      variables: { otpVerificationInput: { id, loginType, otp } },
    })
  ).data.verifyLoginOtp;

async function lastMessage(mobile: string) {
  // The outbox is asked with the ten digits alone, without the +91 that the sign-in documents
  // carry.
  const answer = await fetch(`${settings.localBackend}/dev/outbox?mobile=${mobile}`);
  const message = ((await answer.json()) as { channel: string; text: string }[]).at(-1);
  // The SMS begins with its code, so the first run of six digits is the code and not part of the
  // hash that follows it. Without a message the code is an empty string.
  return { ...message, code: /\d{6}/.exec(message?.text ?? '')?.[0] ?? '' };
}

/**
 * Gives a code that surely differs from the right one, even if that happens to be 000000.
 */
const wrong = (code: string) => (code === '000000' ? '111111' : '000000');

test('a code signs in once, and a new one replaces the old', async () => {
  const first = await askFor('+918811000011');
  const { code } = await lastMessage('8811000011');
  const second = await client.query({
    query: RESEND_OTP,
    variables: { mobileNumber: '+918811000011', loginType, id: first },
  });
  // The resend put a new login id in place of the first, so the old pair is no longer found.
  expect(await verify(first, code)).toMatchObject({ status: false, authToken: null });
  const call = await client.query({
    query: GET_OTP_ON_CALL,
    variables: { mobileNumber: '+918811000011', loginType, id: second.data.resendOtp?.loginId ?? '' },
  });
  const spoken = await lastMessage('8811000011');
  expect(spoken.channel).toBe('call');
  const id = call.data.getOTPOnCall?.loginId ?? '';
  expect(await verify(id, spoken.code)).toMatchObject({ status: true, authToken: expect.any(String) });
  // The same id and code fail the second time because success clears the stored code.
  expect(await verify(id, spoken.code)).toMatchObject({ status: false, authToken: null });
});

test('after three wrong tries not even the right code is taken, until a new one is asked for', async () => {
  const id = await askFor('+918811000012');
  const { code } = await lastMessage('8811000012');
  for (const incorrectAttempts of [1, 2, 3])
    expect(await verify(id, wrong(code))).toMatchObject({
      status: false,
      isBlocked: false,
      incorrectAttempts,
    });
  // The third wrong try is still answered as a plain mistake; the block it sets shows only from
  // the next try on.
  expect(await verify(id, code)).toMatchObject({ status: false, isBlocked: true, authToken: null });
  const next = await askFor('+918811000012');
  expect(await verify(next, (await lastMessage('8811000012')).code)).toMatchObject({ status: true });
});

test('nobody guesses a code by asking for new ones again and again', async () => {
  for (let round = 0; round < 5; round += 1) {
    const id = await askFor('+918811000015');
    const { code } = await lastMessage('8811000015');
    for (const incorrectAttempts of [1, 2, 3])
      expect(await verify(id, wrong(code))).toMatchObject({ isBlocked: false, incorrectAttempts });
  }
  const id = await askFor('+918811000015');
  const { code } = await lastMessage('8811000015');
  // Five rounds of three make 15 wrong guesses. The sixth code is fresh and right, yet it is
  // refused, so the count must belong to the number and not to the request.
  expect(await verify(id, code)).toMatchObject({ status: false, isBlocked: true, authToken: null });
});

test('refuses numbers that are none, and a resend by who did not ask first', async () => {
  // The first has a leading 55 that the pattern does not allow, the second has eight digits after
  // +91, and the third lacks +91.
  for (const number of ['+915511000013', '+9188110000', '8811000013'])
    await expect(askFor(number)).rejects.toThrow('INVALID_MOBILE_NUMBER');
  const id = await askFor('+918811000013');
  await expect(
    client.query({ query: RESEND_OTP, variables: { mobileNumber: '+918811000014', loginType, id } }),
  ).rejects.toThrow('INVALID_LOGIN_ID');
});
