import { useRef, useState } from 'react';
import { AppConfig } from '@/config/AppConfig';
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
    return said?.endAssesment === true ? { msgData: said.msgData } : undefined;
  } catch {
    return undefined;
  }
}

/** The page with the questions before a consultation. Its address carries the user's token. */
export function useAssessment(appointmentId: string, onEnd: (msgData: unknown) => void) {
  const { returnAuthToken } = useAuth();
  const { currentPatient } = useAllCurrentPatients();
  const [page, setPage] = useState<'loading' | 'shown' | 'failed'>('loading');
  const shown = useRef<string>(undefined);

  const { state, answer, retry } = useLoad('ChatBotUrlErr', async () => {
    const site = AppConfig.Configuration.SYMPTOM_CHECKER_APPOINTMENT;
    if (!isOwnHost(site)) throw new Error('The page is not one of ours.');
    const token = await returnAuthToken();
    if (!token) throw new Error('Nobody is signed in.');
    const mobileNumber = currentPatient?.mobileNumber ?? '';
    return withQuery(site, { utm_token: token, utm_mobile_number: mobileNumber, appointmentId });
  });
  const status = state === 'failed' ? 'failed' : page;
  const address = state === 'loaded' && page !== 'failed' ? answer : undefined;

  return {
    address,
    status,
    move({ address: opened, isLoading }: PageState) {
      shown.current = opened;
      if (!isLoading) setPage((known) => (known === 'loading' ? 'shown' : known));
    },
    fail: () => setPage('failed'),
    tryAgain() {
      setPage('loading');
      retry();
    },
    /** Takes a message from the page, if the page is one of our own. */
    hear(text: string) {
      const end = isOwnHost(shown.current ?? address) ? answersIn(text) : undefined;
      if (end) onEnd(end.msgData);
    },
  };
}
