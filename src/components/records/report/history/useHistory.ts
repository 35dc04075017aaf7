/*
 * Asks the server how one result of a report was measured at other times, and keeps the answer for
 * a chart. A tap goes through `open` to `run`, which also gives the busy flag; `show` then
 * queries, turns the answer into points and stores them with the test and the tapped result.
 * `history` holds at least one point whenever it is set, and `close` empties it again.
 */
import { useState } from 'react';
import { inTime } from '@/common/inTime';
import { withoutFailure } from '@/graphql/calls/records';
import { useClient } from '@/graphql/client/context';
import { GET_VISUALIZATION_DATA } from '@/graphql/documents/records/reading';
import { useSaving } from '@/helpers/useSaving';
import { tellReportFailure } from '../../reportFailure';
import { useWhose } from '../../whose';
import { historyAsked, historyShown } from '../events';
import type { Result } from '../model';
import { pointsOf, type Point } from './model';

type Text = string | null | undefined;

export type History = { testName: Text; tapped: Result; points: Point[] };

/** How a value of a report was before and after. */
export function useHistory(uhid: Text, all: boolean) {
  const client = useClient();
  const { profile } = useWhose();
  const [history, setHistory] = useState<History>();
  const { isBusy, run } = useSaving(tellReportFailure);

  async function show(testName: Text, tapped: Result) {
    const { parameterName, loincCode, unit } = tapped;
    const told = { parameterName, testName, loincCode, all };
    historyAsked({ ...told, uhid: profile?.uhid || uhid });
    const asked = client.query({
      query: GET_VISUALIZATION_DATA,
      variables: {
        uhid: uhid || 'null',
        serviceName: testName ?? '',
        parameterName: parameterName ?? '',
        loincCode: loincCode ?? '',
        parameterUnit: unit ?? '',
      },
    });
    const { data } = await inTime(asked, 'Asking for earlier values');
    const measured = withoutFailure(data.getVisualizationData)?.response ?? [];
    // An empty answer ends before `historyShown`, so that event stands for values that came back,
    // though perhaps for none that can be drawn.
    if (!measured.length) return;
    historyShown(told);
    // The unit is that of the tapped result: after a tap on a value in '%', one in 'mmol/mol' is
    // left out.
    const points = pointsOf(measured, unit);
    // Words cannot be drawn.
    if (points.length) setHistory({ testName, tapped, points });
  }

  return {
    history,
    isBusy,
    open: (testName: Text, tapped: Result) =>
      void run('HealthRecordDetails_downloadPDFTestReport_PHR', () => show(testName, tapped)),
    close: () => setHistory(undefined),
  };
}
