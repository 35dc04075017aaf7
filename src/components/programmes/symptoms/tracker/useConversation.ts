import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { fetchSymptomReport } from '@/api/symptoms';
import { PubSubTypes } from '@/common/pubSubTypes';
import { inTime } from '@/common/inTime';
import { AppConfig } from '@/config/AppConfig';
import { withQuery } from '@/helpers/links';
import { useNewestWins } from '@/helpers/newestWins';
import { isOwnHost } from '@/helpers/ownHosts';
import { publish } from '@/platform/bus';
import { CommonBugFender } from '@/platform/logging';
import type { PageState } from '@/platform/webPage';
import type { Patient } from '@/providers/appCommonValues';
import { useAuth } from '@/providers/Auth';
import { chatIdIn, reportIn, type Finding } from './model';

/** What the page says when its own cross is pressed. */
const LEAVE = JSON.stringify('back');

type Status =
  | { kind: 'opening' | 'notOpened' }
  | { kind: 'page'; address: string; isLoading: boolean }
  | { kind: 'fetching' | 'noReport'; chatId: string };

/** The questions of the symptom checker, on a page of the web site, and the report to which they lead. */
export function useConversation(patient: Patient | undefined, onReport: (finding: Finding) => void) {
  const { returnAuthToken } = useAuth();
  const openings = useNewestWins();
  const reports = useNewestWins();
  const shown = useRef<string>(undefined);
  const [status, setStatus] = useState<Status>({ kind: 'opening' });

  async function addressFor() {
    const page = AppConfig.Configuration.SYMPTOM_CHECKER;
    const token = await inTime(returnAuthToken(), 'Reading the token');
    if (!token || !isOwnHost(page)) throw new Error('The symptom checker cannot be told who the user is');
    return withQuery(page, {
      patientId: patient?.id ?? '',
      utm_mobile_number: patient?.mobileNumber ?? '',
      utm_token: token,
    });
  }

  const open = () =>
    openings.run(addressFor, {
      onAnswer: (address) => setStatus({ kind: 'page', address, isLoading: true }),
      onFailure(error) {
        void CommonBugFender('SympTrackerUrlErr', error);
        setStatus({ kind: 'notOpened' });
      },
    });
  const start = useEffectEvent(open);
  useEffect(() => start(), []);

  const fetchReport = (chatId: string) =>
    reports.run(() => inTime(fetchSymptomReport(chatId), 'Fetching the report'), {
      onAnswer: ({ data }) => onReport({ chatId, report: reportIn(data) }),
      onFailure(error) {
        void CommonBugFender('SYMPCHK_API_ERR', error);
        setStatus({ kind: 'noReport', chatId });
      },
    });

  return {
    status,
    move({ address, isLoading }: PageState) {
      shown.current = address;
      if (!isLoading) setStatus((known) => (known.kind === 'page' ? { ...known, isLoading } : known));
    },
    hear(message: string) {
      if (status.kind !== 'page' || !isOwnHost(shown.current ?? status.address)) return;
      if (message === LEAVE) return void publish(PubSubTypes.Back);
      const chatId = chatIdIn(message);
      if (chatId) fetchReport(chatId);
    },
    fail: () => setStatus({ kind: 'notOpened' }),
    tryAgain() {
      if (status.kind === 'noReport') {
        setStatus({ kind: 'fetching', chatId: status.chatId });
        fetchReport(status.chatId);
      } else {
        setStatus({ kind: 'opening' });
        open();
      }
    },
  };
}
