import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppConfig } from '@/config/AppConfig';
import { withQuery } from '@/helpers/links';
import { isOwnHost } from '@/helpers/ownHosts';
import { CommonBugFender } from '@/platform/logging';
import type { PageState } from '@/platform/webPage';
import { useAuth } from '@/providers/Auth';
import { useAllCurrentPatients } from '@/providers/patients';

/** What the page says when the patient has come to its end. */
function answersIn(text: string) {
  try {
    const said = JSON.parse(text) as { endAssesment?: unknown; msgData?: unknown } | null;
    return said?.endAssesment === true ? { msgData: said.msgData } : undefined;
  } catch {
    return undefined;
  }
}

/** The page that asks the patient before a consultation. It has to know the user, by the address. */
export function useAssessment(appointmentId: string, onEnd: (msgData: unknown) => void) {
  const { returnAuthToken } = useAuth();
  const { currentPatient } = useAllCurrentPatients();
  const [address, setAddress] = useState<string>();
  const [status, setStatus] = useState<'loading' | 'shown' | 'failed'>('loading');
  const shown = useRef<string>(undefined);

  async function addressForUser() {
    const page = AppConfig.Configuration.SYMPTOM_CHECKER_APPOINTMENT;
    if (!isOwnHost(page)) throw new Error('The page is not one of ours.');
    const token = await returnAuthToken();
    if (!token) throw new Error('Nobody is signed in.');
    const mobileNumber = currentPatient?.mobileNumber ?? '';
    return withQuery(page, { utm_token: token, utm_mobile_number: mobileNumber, appointmentId });
  }
  const findAddress = () =>
    void addressForUser().then(setAddress, (error: unknown) => {
      void CommonBugFender('ChatBotUrlErr', error);
      setStatus('failed');
    });
  const open = useEffectEvent(findAddress);
  useEffect(() => open(), []);

  return {
    address: status === 'failed' ? undefined : address,
    status,
    move({ address: opened, isLoading }: PageState) {
      shown.current = opened;
      if (!isLoading) setStatus((known) => (known === 'loading' ? 'shown' : known));
    },
    fail: () => setStatus('failed'),
    tryAgain() {
      setAddress(undefined);
      setStatus('loading');
      findAddress();
    },
    /** Only pages of our own are heard. */
    hear(text: string) {
      const end = isOwnHost(shown.current ?? address) ? answersIn(text) : undefined;
      if (end) onEnd(end.msgData);
    },
  };
}
