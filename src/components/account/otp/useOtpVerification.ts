import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { FirstRoutes } from '@/common/firstRoutes';
import { PubSubTypes } from '@/common/pubSubTypes';
import { verifyOTP } from '../signIn/loginCalls';
import { useSignIn, type SignInParams } from '../signIn/useSignIn';
import { useBackPress } from '@/components/ui/useBackPress';
import { login } from '@/config/strings/login';
import { getNetStatus } from '@/helpers/netStatus';
import { goTo } from '@/helpers/goTo';
import { CommonBugFender, CommonLogEvent } from '@/platform/logging';
import { refreshPushToken } from '@/helpers/pushToken';
import { sessionRecording } from '@/platform/sessionRecording';
import { readNextSms } from '@/platform/smsCode';
import { publish } from '@/platform/bus';
import * as events from './events';
import { codeIn, wrongCodeText } from '@/components/ui/oneTimeCode';
import { otpTexts } from './texts';
import { useFailedTries } from './useFailedTries';
import { useResend } from './useResend';

/** The parameters that login gives to the page for the code. */
export type CodeRequest = SignInParams & { loginId: string };

const RESENT_SHOWN_FOR = 1500;

export function useOtpVerification(request: CodeRequest, isShown: boolean) {
  const { phoneNumber } = request;
  /** Names the code that was sent last. */
  const [loginId, setLoginId] = useState(request.loginId);
  const signIn = useSignIn(request);
  const tries = useFailedTries(phoneNumber);

  const [status, setStatus] = useState<string>(login.otp_sent_to);
  const [trouble, setTrouble] = useState('');
  /** The boxes for the code: a new key empties them. */
  const [boxes, setBoxes] = useState({ key: 0, takesFocus: true });
  const emptyBoxes = (takesFocus = true) => setBoxes(({ key }) => ({ key: key + 1, takesFocus }));
  const [canResend, setCanResend] = useState(false);
  const [step, setStep] = useState<'entering' | 'verifying' | 'signingIn'>('entering');
  /** What there was no connection for. */
  const [offline, setOffline] = useState<'verifying' | 'resending'>();
  const running = useRef(false);
  /** A code whose answer was lost: the back end may have accepted it. */
  const unanswered = useRef<string>(undefined);

  const resend = useResend({
    phoneNumber,
    loginId,
    onAsked: tries.startAgain,
    onOffline: () => setOffline('resending'),
    onStarted: () => {
      setCanResend(false);
      setTrouble('');
      emptyBoxes(false);
      Keyboard.dismiss();
    },
    onSent: (newLoginId, text) => {
      setLoginId(newLoginId);
      setStatus(text);
    },
  });

  async function verify(code: string) {
    // The phone may hand over the code while it is also typed; it can be used once only.
    if (running.current) return;
    running.current = true;
    setTrouble('');
    let isLeaving = false;
    try {
      void CommonLogEvent('OTPVerification', 'OTPVerification clicked');
      events.codeSubmitted(phoneNumber);
      Keyboard.dismiss();
      if (!(await getNetStatus())) return setOffline('verifying');
      setStep('verifying');
      const token = await tokenFor(code);
      if (token === undefined) return;
      setStep('signingIn');
      isLeaving = await signIn(token).then(
        () => true,
        () => false,
      );
      if (!isLeaving) setTrouble(otpTexts.notSignedIn);
    } finally {
      running.current = false;
      // While the user is signed in the waiting screen stays until the next one has been fetched.
      if (!isLeaving) setStep('entering');
    }
  }

  /** The sign-in token that a correct code earns; for any other code the user reads why there is none. */
  async function tokenFor(code: string): Promise<string | undefined> {
    try {
      const answer = await verifyOTP(loginId, code);
      if (answer.status && answer.authToken) {
        void CommonLogEvent('OTP_ENTERED_SUCCESS', 'SUCCESS');
        void CommonBugFender('OTP_ENTERED_SUCCESS', answer.status);
        await tries.forget();
        return answer.authToken;
      }
      if (code === unanswered.current && !answer.isBlocked) return await replaceCode();
      const failuresBefore = tries.add();
      setStatus(answer.isBlocked ? login.max_attempts_reached : wrongCodeText(failuresBefore));
    } catch (error) {
      unanswered.current = code;
      events.validationFailed();
      tries.add();
      setTrouble(otpTexts.notChecked);
      void CommonBugFender('OTP_ENTERED_FAIL', error);
      void CommonLogEvent('OTP_ENTERED_FAIL', error instanceof Error ? error.message : '');
    }
    emptyBoxes();
    return undefined;
  }

  /** Sends a new code: the last one was right, but its answer was lost and it cannot be used again. */
  async function replaceCode() {
    unanswered.current = undefined;
    if (await resend.sendSms()) setTrouble(otpTexts.usedUp);
    return undefined;
  }

  // Replaces only the text about the new SMS; what a verification has said meanwhile stays.
  useEffect(() => {
    if (status !== login.otp_resent_on_sms) return undefined;
    const timer = setTimeout(() => setStatus(login.auto_verfying_otp), RESENT_SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [status]);

  const verifySms = useEffectEvent((text: string) => {
    const code = codeIn(text);
    if (!code) return;
    setStatus(login.auto_verfying_otp);
    void verify(code);
  });
  useEffect(() => {
    void sessionRecording.tagScreen('Login Screen- OTP');
    void refreshPushToken('OTPVerification_getDeviceToken');
    return readNextSms(verifySms);
  }, []);

  useBackPress(isShown, () => {
    if (step !== 'signingIn') publish(PubSubTypes.Back);
  });

  return {
    status,
    trouble,
    boxes,
    step,
    offline,
    closeOffline: () => {
      setOffline(undefined);
      // A code that was typed only in part can still be completed.
      if (offline === 'verifying') emptyBoxes();
    },
    verify: (code: string) => void verify(code),
    canResend,
    offerResend: () => {
      void tries.forget();
      setCanResend(true);
    },
    resend,
    openLogin: () => {
      const { cartData, isServerCart } = request;
      goTo({ name: FirstRoutes.Login, params: { cartData, isServerCart }, isReset: true });
    },
  };
}
