import { useEffect, useEffectEvent, useState } from 'react';
import { getIndividualLabTestPdfApi } from '@/graphql/calls/records';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { filesOf, isOfHospital, type Report } from './model';

/** The hospital's document of a report that came without a file; empty until it is known. */
export function useHospitalFile(report: Report | undefined, patientId = '') {
  const client = useClient();
  const { run } = useNewestWins();
  const [answer, setAnswer] = useState<{ report: Report; url: string }>();
  const load = useEffectEvent((asked: Report) =>
    run(() => getIndividualLabTestPdfApi(client, patientId, asked.id ?? '', asked.testSequence ?? ''), {
      onAnswer: (url) => url && setAnswer({ report: asked, url }),
      // Whoever wants the document is told at the download; the findings are there without it.
      onFailure: (error) => void CommonBugFender('HealthRecordDetails_downloadPDFTestReport_PHR', error),
    }),
  );
  const isMissing = Boolean(report && patientId && isOfHospital(report) && !filesOf(report).length);
  useEffect(() => {
    if (report && isMissing) load(report);
  }, [report, isMissing]);
  return answer && answer.report === report ? [{ fileName: 'Report.pdf', file_Url: answer.url }] : [];
}
