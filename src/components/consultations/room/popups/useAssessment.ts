/*
 * Builds the address of the questionnaire page and follows that page until it ends or fails.
 * `findAddress` runs through `useLoad`; the web view then reports navigation to `move` and
 * messages to `hear`, which passes the answers to `onEnd`. `move` must keep the current address up
 * to date, because `hear` judges each message by it.
 */
import { useRef, useState } from 'react';
import { AppConfig } from '@/config/AppConfig';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { withQuery } from '@/helpers/links';
import { isOwnHost } from '@/helpers/ownHosts';
import { useLoad } from '@/helpers/useLoad';
import type { PageState } from '@/platform/webPage';
import { useAuth } from '@/providers/Auth';
import { useAllCurrentPatients } from '@/providers/patients';

/** The answers in the page's last message; undefined for its other messages. */
function answersIn(text: string) {
  try {
    const said = JSON.parse(text) as { endAssesment?: unknown; msgData?: unknown } | null;
    // The optional chaining covers the text `null`, which is valid JSON. The answers are wrapped
    // in an object so that an end without `msgData` still counts as an end.
    return said?.endAssesment === true ? { msgData: said.msgData } : undefined;
  } catch {
    return undefined;
  }
}

type Ends = { onEnd: (msgData: unknown) => void; onLeave: () => void };

/** The page with the questions before a consultation. Its address carries the user's token. */
export function useAssessment(appointmentId: string, { onEnd, onLeave }: Ends) {
  const { returnAuthToken } = useAuth();
  const { currentPatient } = useAllCurrentPatients();
  const [isShown, setIsShown] = useState(false);
  const shown = useRef<string>(undefined);

  const fail = () => {
    handleGraphQlError();
    onLeave();
  };

  const findAddress = async () => {
    const site = AppConfig.Configuration.SYMPTOM_CHECKER_APPOINTMENT;
    // Checked before the token is fetched, so that no address with a token is built for another
    // host.
    if (!isOwnHost(site)) throw new Error('The page is not one of ours.');
    const token = await returnAuthToken();
    if (!token) throw new Error('Nobody is signed in.');
    const mobileNumber = currentPatient?.mobileNumber ?? '';
    return withQuery(site, { utm_token: token, utm_mobile_number: mobileNumber, appointmentId });
  };
  const { answer: address } = useLoad('ChatBotUrlErr', findAddress, { onFailure: fail });

  return {
    address,
    isShown,
    move({ address: opened, isLoading }: PageState) {
      shown.current = opened;
      // Never set back to false, so later page loads do not bring back the spinner and the outer
      // close button.
      if (!isLoading) setIsShown(true);
    },
    fail,
    /** Takes a message from the page, if the page is one of our own. */
    hear(text: string) {
      // Until the first navigation is reported, the address that was loaded stands in.
      const end = isOwnHost(shown.current ?? address) ? answersIn(text) : undefined;
      if (end) onEnd(end.msgData);
    },
  };
}
