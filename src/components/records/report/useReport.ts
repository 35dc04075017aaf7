import { useEffect, useEffectEvent, useState } from 'react';
import { getPatientLumyxMedicalRecordsApi } from '@/graphql/calls/records';
import { useClient } from '@/graphql/client/context';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useWhose, whomToAskFor } from '../whose';
import { reportIn, testsOf, type LabTest, type Report } from './model';

type Answer = { report?: Report; tests: readonly LabTest[] };

type Asked = {
  /** The report, where the caller has it, and all that it knows besides. */
  data?: Report;
  testReport?: readonly { data?: Report | null }[];
  /** Else the document from which it came. */
  healthrecordId?: string;
  allProfileClick: boolean;
};

/** A report with the tests among which its values have their history. */
export function useReport({ data, testReport = [{ data }], healthrecordId, allProfileClick }: Asked) {
  const client = useClient();
  const { patientId, allProfile, mobileNumber } = whomToAskFor(useWhose(allProfileClick));
  const { run } = useNewestWins();
  const [state, setState] = useState<'loading' | 'failed' | 'ended'>(
    healthrecordId && !data ? 'loading' : 'ended',
  );
  const [answer, setAnswer] = useState<Answer>({
    report: data,
    tests: testReport.flatMap((entry) => (entry.data ? testsOf(entry.data) : [])),
  });

  const load = () =>
    run(
      () =>
        getPatientLumyxMedicalRecordsApi(client, patientId, ['TEST_REPORT'], '', allProfile, mobileNumber),
      {
        onAnswer({ getPatientLumyxMedicalRecords_V3: records }) {
          const tests = (records?.labResults?.response ?? []).flatMap((test) => test ?? []);
          const report = reportIn(tests, healthrecordId ?? '');
          setAnswer({ report, tests });
          setState(report ? 'ended' : 'failed');
        },
        onFailure(error) {
          setState('failed');
          void CommonBugFender('HealthRecordsHome_fetchTestData_PHR', error);
          handleGraphQlError(error);
        },
      },
    );
  const start = useEffectEvent(load);
  const isReady = Boolean(healthrecordId && !data && patientId);
  useEffect(() => {
    if (isReady) start();
  }, [isReady]);

  return {
    ...answer,
    state,
    loadAgain() {
      setState('loading');
      load();
    },
    /** Shows another report in its place. */
    show: (report: Report) => setAnswer({ ...answer, report }),
  };
}
