import { getOtpOnCall, resendOTP } from '../signIn/loginCalls';
import { login } from '@/config/strings/login';
import { CommonBugFender, CommonLogEvent, setBugFenderLog } from '@/platform/logging';
import { getNetStatus } from '@/helpers/netStatus';
import { showAlert } from '@/platform/alerts';
import { codeOnCallRequested } from './events';
import { resendAlert } from './texts';

type ResendOptions = {
  phoneNumber: string;
  loginId: string;
  /** Runs at every press, before the device is known to be online. */
  onAsked: () => void;
  onOffline: () => void;
  /** The request goes out: the countdown starts again. */
  onStarted: () => void;
  /** A new code is on its way; `loginId` names it from now on. */
  onSent: (loginId: string, status: string) => void;
};

type Answer = { status: boolean; message?: string | null; loginId?: string | null };

/** What is logged of an answer: never the identifier that a code can be checked with. */
const summary = ({ status, message }: Answer) => JSON.stringify({ status, message });

/** The two ways to have the code sent again. The last code stays valid when they fail. */
export function useResend({ phoneNumber, loginId, ...on }: ResendOptions) {
  async function isOnline(failureTag: string) {
    try {
      if (await getNetStatus()) return true;
      on.onOffline();
    } catch (error) {
      void CommonBugFender(failureTag, error);
    }
    return false;
  }

  /** Whether a new code is on its way. */
  async function sendSms() {
    on.onAsked();
    void CommonLogEvent('OTPVerification', 'Resend Otp clicked');
    if (!(await isOnline('OTPVerification_getNetStatus'))) return false;
    on.onStarted();
    try {
      const answer = await resendOTP(`+91${phoneNumber}`, loginId);
      if (answer.status && answer.loginId) {
        on.onSent(answer.loginId, login.otp_resent_on_sms);
        void CommonBugFender('OTP_RESEND_SUCCESS', summary(answer));
        return true;
      }
      void CommonBugFender('OTP_RESEND_FAIL', summary(answer));
      showAlert(resendAlert.title, resendAlert.refused);
    } catch (error) {
      void CommonBugFender('OTP_RESEND_FAIL', error);
      showAlert(resendAlert.title, resendAlert.failed);
    }
    return false;
  }

  async function onCall() {
    on.onAsked();
    void CommonLogEvent('OTPVerification', 'Get OTP On Call Clicked');
    if (!(await isOnline('onGetOtpOnCall_getNetStatus'))) return;
    on.onStarted();
    codeOnCallRequested(phoneNumber);
    const log = (tag: string, detail: unknown) => {
      void CommonBugFender(tag, detail);
      void setBugFenderLog(tag, detail instanceof Error ? detail.message : detail);
    };
    try {
      const answer = await getOtpOnCall(`+91${phoneNumber}`, loginId);
      if (answer.status && answer.loginId) {
        on.onSent(answer.loginId, login.otp_resent_on_call);
        log('GET_OTP_ON_CALL_SUCCESS', summary(answer));
        return;
      }
      log('GET_OTP_ON_CALL_FAIL', summary(answer));
      showAlert(resendAlert.title, resendAlert.refused);
    } catch (error) {
      log('GET_OTP_ON_CALL_FAIL', error);
      showAlert(resendAlert.title, resendAlert.failed);
    }
  }

  return { sendSms, onSms: () => void sendSms(), onCall: () => void onCall() };
}
