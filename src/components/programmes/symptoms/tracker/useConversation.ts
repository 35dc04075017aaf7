/*
 * Builds the address of the symptom checker's page, follows what the page does and fetches the
 * report when a message names a conversation that has ended. `hear` puts that id into `chatId`,
 * which is the key of the report's load, and the answer goes to `onReport`.
 */
import { useRef, useState } from 'react';
import { fetchSymptomReport } from '@/api/symptoms';
import { AppConfig } from '@/config/AppConfig';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { withQuery } from '@/helpers/links';
import { isOwnHost } from '@/helpers/ownHosts';
import { useLoad } from '@/helpers/useLoad';
import type { PageState } from '@/platform/webPage';
import type { Patient } from '@/providers/appCommonValues';
import { useAuth } from '@/providers/Auth';
import { chatIdIn, type Finding } from './model';

/** The questions of the symptom checker, on a page of the web site, and the report to which they lead. */
export function useConversation(patient: Patient | undefined, onReport: (finding: Finding) => void) {
  const { returnAuthToken } = useAuth();
  // A ref, because the address is needed when a message arrives and not for drawing.
  const shown = useRef<string>(undefined);
  const [pageState, setPageState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const [chatId, setChatId] = useState('');

  const opening = useLoad('SympTrackerUrlErr', async () => {
    const page = AppConfig.Configuration.SYMPTOM_CHECKER;
    const token = await returnAuthToken();
    // The token becomes part of the address, so the host is checked before the address is built.
    if (!token || !isOwnHost(page)) throw new Error('The symptom checker cannot be told who the user is');
    return withQuery(page, {
      patientId: patient?.id ?? '',
      utm_mobile_number: patient?.mobileNumber ?? '',
      utm_token: token,
    });
  });
  const report = useLoad('SYMPCHK_API_ERR', () => fetchSymptomReport(chatId), {
    key: chatId,
    // An answer without data still leads to the report, as an empty one.
    onAnswer: ({ data }) => onReport({ chatId, report: data || {} }),
    onFailure: () => handleGraphQlError(),
  });

  const hasFailed = opening.state === 'failed' || pageState === 'failed';
  return {
    hasFailed,
    address: opening.state === 'loaded' && !hasFailed ? opening.answer : undefined,
    isLoading: pageState === 'loading',
    move({ address, isLoading }: PageState) {
      shown.current = address;
      if (!isLoading) setPageState('loaded');
    },
    hear(message: string) {
      // Messages count only while the page shown is on an own host. Before the first move the
      // opening address stands in.
      if (!isOwnHost(shown.current ?? opening.answer)) return;
      const ended = chatIdIn(message);
      // Setting the same id again would change neither state nor key, so a repeated message asks
      // for the report explicitly.
      if (ended && ended === chatId) report.load();
      else if (ended) setChatId(ended);
    },
    fail: () => setPageState('failed'),
    tryAgain() {
      // Without this reset a failed page would keep `hasFailed` true and the address undefined,
      // even after a new address had loaded.
      setPageState('loading');
      opening.retry();
    },
  };
}
