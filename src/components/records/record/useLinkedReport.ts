/*
 * Finds the report for a link that names only a lab-test order. The order is fetched first, its
 * patient is compared with the chosen profile, and its visit number then picks the report from the
 * patient's records. If a step yields nothing, the result is an obstacle, which the hook tells in
 * an alert before it leaves the page. Without a link the hook stays idle and reports itself as
 * loaded.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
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
import { reportOfVisit } from '@/helpers/records/visitReport';
import { useLoad } from '@/helpers/useLoad';
import { CommonBugFender } from '@/platform/logging';
import { useWhose, type Whose } from '../whose';

/** Why there is no report to show, and whether the list of orders helps. */
type Obstacle = { reason: string; hasOrders?: boolean };

const obstacles = {
  ofSomebodyElse: { reason: diagnostics.incorrectUserReport },
  seeOrders: { reason: diagnostics.unableToFetchReport, hasOrders: true },
  notReady: { reason: diagnostics.responseUnavailableForReport },
} satisfies Record<string, Obstacle>;

/**
 * The link carries the number as text, while the query is given a number.
 */
async function findOrder(client: VeloraClient, displayId: string) {
  const { data } = await client.query({
    query: GET_DIAGNOSTICS_ORDER_BY_DISPLAY_ID,
    variables: { displayId: Number(displayId) },
  });
  return data.getDiagnosticOrderDetailsByDisplayID?.ordersList;
}

/**
 * Gives either `{ record }` or an obstacle, and callers tell them apart by the `record` key. A
 * failed request for the records is thrown on purpose, so that it reaches `onFailure`.
 */
async function findReport(client: VeloraClient, whose: Whose, displayId: string) {
  // A failed query is logged and becomes undefined, so it ends like an unknown order and points to
  // the list of orders.
  const order = await findOrder(client, displayId).catch(
    (error: unknown) => void CommonBugFender('RecordDetails_fetchDiagnosticOrderDetails_try_PHR', error),
  );
  if (!order) return obstacles.seeOrders;
  const { patientId, visitNo } = order;
  // Comes before the visit number is looked at and before records are fetched, so an order of
  // somebody else gives the same answer whether or not it has a visit.
  if (patientId !== whose.chosen?.id) return obstacles.ofSomebodyElse;
  if (!visitNo) return obstacles.seeOrders;
  const whom = [whose.isAll, whose.mobileNumber] as const;
  const answer = await getPatientLumyxMedicalRecordsApi(client, patientId, ['TEST_REPORT'], '', ...whom);
  const record = reportOfVisit(answer, visitNo);
  return record ? { record } : obstacles.notReady;
}

/** The report of the lab-test order that a link names. */
export function useLinkedReport(displayId: string | undefined, allProfileClick: boolean) {
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const whose = useWhose(allProfileClick);
  const { showVelAlert, hideVelAlert } = useUIElements();

  // The alert can only be left with its button, which also leaves the page, since there is no
  // report to stay for.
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

  // A link may open the page before the family's profiles are loaded.
  const isReady = whose.family.length > 0;
  // The key stays empty until there are both a number and the family. `findReport` needs the
  // chosen profile; without it an order of one's own would look like somebody else's.
  const { state, answer } = useLoad(
    'OrderedTestStatus_fetchTestReportsData_PHR',
    () => findReport(client, whose, displayId ?? ''),
    {
      key: (isReady && displayId) || '',
      // A found record needs no action here, as it is returned below.
      onAnswer(found) {
        if (!('record' in found)) tell(found);
      },
      // A failed order query does not arrive here, because `findReport` catches it.
      onFailure: (error) => handleGraphQlError(error),
    },
  );

  // Without a link the state is "loaded", which keeps the spinner off a record that was handed
  // over directly. An obstacle leaves `record` undefined.
  return {
    state: displayId ? state : 'loaded',
    record: answer && 'record' in answer ? answer.record : undefined,
  };
}
