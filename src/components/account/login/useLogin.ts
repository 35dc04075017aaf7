/*
 * Holds the state and the actions of the sign-in page and returns them as one object. submit
 * checks the number and the consent, then requestCode asks the back end for a code and opens the
 * page for entering it through goTo. Being offline ends in a popup or, if its script cannot be
 * fetched, in an error text; other failures of the request are logged and end in
 * loginTexts.noCode. useFirstShow does the work due when login appears and supplies the hash that
 * is sent with the request.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { firstScreenStands } from '@/common/firstScreen';
import { FirstRoutes } from '@/common/firstRoutes';
import type { SignInParams } from '../signIn/useSignIn';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { failures } from '@/config/strings/failures';
import { goTo } from '@/helpers/goTo';
import { CommonBugFender, CommonLogEvent } from '@/platform/logging';
import { getNetStatus } from '@/helpers/netStatus';
import * as push from '@/platform/push';
import { sessionRecording } from '@/platform/sessionRecording';
import { getAppSignatures } from '@/platform/smsCode';
import { storage } from '@/platform/storage';
import * as events from './events';
import { problemOf, typedNumber } from './model';
import { loginTexts } from './texts';

// Login shows before the navigator is there: it opens other screens by messages over the bus.
// The calls to the back end and the page for the code are fetched once login shows.
const loginCalls = async () => (await import('./later')).calls();
const fetchCodePage = async () => (await import('./later')).codePage();

export function useLogin({ cartData, isServerCart }: Partial<SignInParams>) {
  const [number, setNumber] = useState('');
  const [consent, setConsent] = useState(true);
  const [error, setError] = useState('');
  const [requesting, setRequesting] = useState(false);
  const [offline, setOffline] = useState(false);
  const hashCode = useFirstShow();

  // Catches its own failure, so callers can await it without a catch of their own.
  async function tellOffline() {
    try {
      // The popup may itself have to be fetched.
      await (await import('./later')).noInternet();
      setOffline(true);
    } catch {
      setError(failures.noInternet);
    }
  }

  async function requestCode() {
    // Returns normally when offline, so submit does not also show the text for a failed request.
    if (!(await getNetStatus())) return tellOffline();
    await storage.set('phoneNumber', number);
    // Started but not awaited yet, so that this script and the page for the code are fetched side
    // by side.
    const calls = loginCalls();
    // Fetches the page for the code while the back end sends the code; opening the page reports a failure.
    void fetchCodePage().catch(() => {});
    const { loginAPI } = await calls;
    const { status, loginId } = await loginAPI(`+91${number}`, hashCode);
    // Leads to the catch in submit: this message goes to the log, while the user reads
    // loginTexts.noCode.
    if (!status || !loginId) throw new Error('The back end sent no code');
    events.codeSent(number);
    // number belongs to the render in which submit was called, so typing during the request does
    // not change what is passed on.
    const params = { otpString: '', phoneNumber: number, loginId, cartData, isServerCart };
    goTo({ name: FirstRoutes.OTPVerification, params });
  }

  async function submit() {
    if (requesting) return;
    const problem = problemOf(number, consent);
    if (problem) return setError(problem);
    setError('');
    void CommonLogEvent('Login', 'Login clicked');
    events.codeDemanded(number);
    Keyboard.dismiss();
    setRequesting(true);
    try {
      await requestCode();
    } catch (failure) {
      void CommonLogEvent('OTP_SEND_FAIL', failure instanceof Error ? failure.message : '');
      void CommonBugFender('OTP_SEND_FAIL', failure);
      setError(loginTexts.noCode);
    } finally {
      // Runs after success, failure and the offline case alike; without it the spinner would stay
      // and submit would keep returning early.
      setRequesting(false);
    }
  }

  const openPage = async (page: 'VELORA_TERMS_CONDITIONS' | 'VELORA_PRIVACY_POLICY', log: string) => {
    void CommonLogEvent('Login', log);
    Keyboard.dismiss();
    try {
      const { AppConfig } = await (await import('./later')).configuration();
      const params = { url: AppConfig.Configuration[page], isGoBack: true };
      goTo({ name: FirstRoutes.CommonWebView, params });
    } catch (failure) {
      // The script of the web page's screen could not be fetched.
      void CommonBugFender('Login_openPage', failure);
      await tellOffline();
    }
  };

  return {
    number,
    // Any change clears the error, even one that typedNumber refuses: with 98 in the field, 98a
    // leaves 98.
    type: (text: string) => {
      setError('');
      setNumber(typedNumber(number, text));
    },
    consent,
    toggleConsent: () => setConsent(!consent),
    error,
    requesting,
    offline,
    closeOffline: () => setOffline(false),
    submit: () => void submit(),
    openTerms: () => void openPage('VELORA_TERMS_CONDITIONS', 'Terms  Conditions clicked'),
    openPrivacy: () => void openPage('VELORA_PRIVACY_POLICY', 'Privacy Policy clicked'),
  };
}

/** Prepares login when it first shows. Returns the hash by which the phone hands over our SMS. */
function useFirstShow() {
  const { setLoading } = useUIElements();
  const [hashCode, setHashCode] = useState('');

  // An effect event sees the current setLoading without being a dependency, so the effect below
  // can keep its empty list and run at mount only. None of these steps waits for another, and a
  // failure in one does not stop the rest.
  const start = useEffectEvent(() => {
    // Fetches the calls ahead of the first submit. A failure may be dropped here because
    // requestCode asks for them again and reports its own.
    void firstScreenStands.then(loginCalls).catch(() => {});
    void sessionRecording.tagScreen('Login Screen- Enter Mobile Number');
    events.screenViewed().catch(() => {});
    askForPush().catch((error: unknown) => void CommonBugFender('Login_FireBaseFCM_Error', error));
    setLoading?.(false);
    getAppSignatures().then(
      ([hash = '']) => setHashCode(hash),
      (error: unknown) => void CommonBugFender('Login_getAppSignature', error),
    );
  });
  useEffect(() => start(), []);

  return hashCode;
}

async function askForPush() {
  const permission = await push.permission();
  // A provisional permission counts as enough, so the user is asked only in the remaining states.
  if (permission !== 'granted' && permission !== 'provisional') await push.requestPermission();
}
