import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { inTime } from '@/common/inTime';
import { replaced } from '@/helpers/stackActions';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { diagnostics } from '@/config/strings/labTests';
import { getPatientLumyxMedicalRecordsApi } from '@/graphql/calls/records';
import type { VeloraClient } from '@/graphql/client/client';
import { useClient } from '@/graphql/client/context';
import { GET_DIAGNOSTICS_ORDER_BY_DISPLAY_ID } from '@/graphql/documents/labTests/orders';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { navigateToHome } from '@/helpers/navigation';
import { useNewestWins } from '@/helpers/newestWins';
import { reportOfVisit } from '@/helpers/records/visitReport';
import { CommonBugFender } from '@/platform/logging';
import { useWhose, type Whose } from '../whose';
import type { HealthRecord } from './model';

const LIMIT = 30_000;

/** Why there is no report to show, and whether the list of orders helps. */
type Obstacle = { reason: string; hasOrders?: boolean };

const obstacles = {
  ofSomebodyElse: { reason: diagnostics.incorrectUserReport },
  seeOrders: { reason: diagnostics.unableToFetchReport, hasOrders: true },
  notReady: { reason: diagnostics.responseUnavailableForReport },
} satisfies Record<string, Obstacle>;

async function findOrder(client: VeloraClient, displayId: string) {
  const asked = client.query({
    query: GET_DIAGNOSTICS_ORDER_BY_DISPLAY_ID,
    variables: { displayId: Number(displayId) },
  });
  const { data } = await inTime(asked, 'Looking for the order', LIMIT);
  return data.getDiagnosticOrderDetailsByDisplayID?.ordersList;
}

async function findReport(client: VeloraClient, whose: Whose, displayId: string) {
  const order = await findOrder(client, displayId).catch(
    (error: unknown) => void CommonBugFender('RecordDetails_fetchDiagnosticOrderDetails_try_PHR', error),
  );
  if (!order) return obstacles.seeOrders;
  const { patientId, visitNo } = order;
  if (!whose.family.some(({ id }) => id === patientId)) return obstacles.ofSomebodyElse;
  if (!visitNo) return obstacles.seeOrders;
  const whom = [whose.isAll, whose.mobileNumber] as const;
  const asked = getPatientLumyxMedicalRecordsApi(client, patientId, ['TEST_REPORT'], '', ...whom);
  const answer = await inTime(asked, 'Looking for the report', LIMIT);
  const record = reportOfVisit(answer, visitNo);
  return record ? { record } : obstacles.notReady;
}

/** The report of the lab-test order that a link names. */
export function useLinkedReport(displayId: string | undefined, allProfileClick: boolean) {
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const whose = useWhose(allProfileClick);
  const { showVelAlert, hideVelAlert } = useUIElements();
  const { run } = useNewestWins();
  const [state, setState] = useState<'loading' | 'failed' | 'ended'>(displayId ? 'loading' : 'ended');
  const [record, setRecord] = useState<HealthRecord>();

  const tell = ({ reason, hasOrders }: Obstacle) =>
    showVelAlert({
      title: common.uhOh,
      description: reason,
      unDismissable: true,
      onPressOk() {
        hideVelAlert();
        if (hasOrders) navigation.dispatch(replaced(AppRoutes.YourOrdersTest));
        else navigateToHome();
      },
    });

  const load = () =>
    run(() => findReport(client, whose, displayId ?? ''), {
      onAnswer(answer) {
        setState('ended');
        if ('record' in answer) setRecord(answer.record);
        else tell(answer);
      },
      onFailure(error) {
        setState('failed');
        void CommonBugFender('OrderedTestStatus_fetchTestReportsData_PHR', error);
        handleGraphQlError(error);
      },
    });
  const start = useEffectEvent(load);
  // Whoever comes by a link may be here before their family is.
  const isReady = Boolean(displayId) && whose.family.length > 0;
  useEffect(() => {
    if (isReady) start();
  }, [isReady]);

  function loadAgain() {
    setState('loading');
    load();
  }

  return { state, record, loadAgain };
}
