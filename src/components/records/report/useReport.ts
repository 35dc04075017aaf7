import { useState } from 'react';
import { getPatientLumyxMedicalRecordsApi } from '@/graphql/calls/records';
import { useClient } from '@/graphql/client/context';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';
import { useWhose, whomToAskFor } from '../whose';
import { reportIn, testsOf, type Report } from './model';

type Asked = {
  /** The report, if the page was opened with it, and below it all other reports that came along. */
  data?: Report;
  testReport?: readonly { data?: Report | null }[];
  /** Without a report: the document whose report is to be loaded. */
  healthrecordId?: string;
  allProfileClick: boolean;
};

/** A report with the tests among which its values have their history. */
export function useReport({ data, testReport = [{ data }], healthrecordId, allProfileClick }: Asked) {
  const client = useClient();
  const whose = useWhose(allProfileClick);
  const { patientId, allProfile, mobileNumber } = whomToAskFor(whose);
  const [shown, show] = useState(data);
  const soughtId = data ? undefined : healthrecordId;

  async function seek(id: string) {
    const answer = await getPatientLumyxMedicalRecordsApi(
      client,
      patientId,
      ['TEST_REPORT'],
      '',
      allProfile,
      mobileNumber,
    );
    const { labResults } = answer.getPatientLumyxMedicalRecords_V3 ?? {};
    const tests = (labResults?.response ?? []).flatMap((test) => test ?? []);
    return { report: reportIn(tests, id), tests };
  }
  const found = useLoad('HealthRecordsHome_fetchTestData_PHR', () => seek(soughtId ?? ''), {
    key: patientId && soughtId ? soughtId : '',
    onFailure(error) {
      if (whose.profile) handleGraphQlError(error);
    },
  });

  const isMissing = found.state === 'loaded' && !found.answer.report;

  return {
    report: shown ?? found.answer?.report,
    /** The page was handed the report, and did not look for it. */
    isGiven: Boolean(shown),
    tests: soughtId
      ? (found.answer?.tests ?? [])
      : testReport.flatMap((entry) => (entry.data ? testsOf(entry.data) : [])),
    state: soughtId && (isMissing ? 'failed' : found.state),
    /** Shows another report in its place. */
    show,
  };
}
