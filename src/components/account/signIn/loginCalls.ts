import { inTime } from '@/common/inTime';
import { veloraClientBuilder, type VeloraClient } from '@/graphql/client/client';
import { GET_OTP_ON_CALL, LOGIN, RESEND_OTP, VERIFY_LOGIN_OTP } from '@/graphql/documents/account/signIn';
import { CommonBugFender } from '@/platform/logging';
import { appVersion } from '@/platform/device';
import { osName } from '@/platform/os';

/** Codes are asked for before anybody is signed in, so these calls carry no user's token. */
let client: VeloraClient | undefined;
const anonymous = () => (client ??= veloraClientBuilder('', async () => undefined));

const loginType = 'PATIENT';
/** Milliseconds that a call may take. */
const LIMIT = 30_000;

/** Fails when the answer is late or lacks what was asked for; a refusal of the back end is an answer. */
async function answerOf<Answer>(tag: string, asked: Promise<Answer | null | undefined>): Promise<Answer> {
  try {
    const answer = await inTime(asked, 'Signing in', LIMIT);
    if (!answer) throw new Error('The answer is empty');
    return answer;
  } catch (error) {
    void CommonBugFender(tag, error);
    throw error;
  }
}

/** Asks for a code by SMS. The mobile number carries its country prefix. */
export const loginAPI = (mobileNumber: string, hashCode: string) =>
  answerOf(
    'loginCalls_loginAPI',
    anonymous()
      .query({ query: LOGIN, variables: { mobileNumber, loginType, hashCode } })
      .then(({ data }) => data.login),
  );

export const verifyOTP = (loginId: string, otp: string) =>
  answerOf(
    'loginCalls_verifyOTP',
    anonymous()
      .query({
        query: VERIFY_LOGIN_OTP,
        variables: { otpVerificationInput: { id: loginId, loginType, otp } },
        context: { headers: { 'x-app-OS': osName, 'x-app-version': appVersion } },
      })
      .then(({ data }) => data.verifyLoginOtp),
  );

/** Asks for a new code by SMS; the answer's `loginId` names it from then on. */
export const resendOTP = (mobileNumber: string, loginId: string) =>
  answerOf(
    'loginCalls_resendOTP',
    anonymous()
      .query({
        query: RESEND_OTP,
        variables: { mobileNumber, loginType, id: loginId },
      })
      .then(({ data }) => data.resendOtp),
  );

/** Has a new code read out in a telephone call. */
export const getOtpOnCall = (mobileNumber: string, loginId: string) =>
  answerOf(
    'getOtpOnCall_resendOTP',
    anonymous()
      .query({
        query: GET_OTP_ON_CALL,
        variables: { mobileNumber, loginType, id: loginId },
      })
      .then(({ data }) => data.getOTPOnCall),
  );
