/*
 * Picks one of three ways to a report. A document's address opens at once; otherwise a visit
 * number starts a search in the health records, run as order work because it has to wait; with
 * neither, the home of the health records opens. A search that finds nothing ends in an alert.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { inTime } from '@/common/inTime';
import type { Maybe } from '@/common/maybe';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { diagnostics } from '@/config/strings/labTests';
import { getPatientLumyxMedicalRecordsApi } from '@/graphql/calls/records';
import { useClient } from '@/graphql/client/context';
import { reportOfVisit } from '@/helpers/records/visitReport';
import { useCurrentPatient } from '@/providers/patients';
import { useOrderWork } from './useOrderWork';

type Reported = { labReportURL?: Maybe<string>; visitNo?: Maybe<string>; patientId?: Maybe<string> };

/** Opens the report of an order: the document, or else what the health records have of the visit. */
export function useOrderReport(issue: string) {
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const currentId = useCurrentPatient()?.id;
  const { showVelAlert } = useUIElements();
  const run = useOrderWork();

  async function openRecord({ patientId, visitNo }: Reported) {
    // The order's own patient comes first, as it may be for another member of the family; the
    // current patient steps in if that id is missing or empty.
    const asked = getPatientLumyxMedicalRecordsApi(
      client,
      patientId || currentId,
      ['TEST_REPORT'],
      'Diagnostics',
    );
    const answer = await inTime(asked, 'Looking for the report');
    // Stands before both outcomes, so neither the record nor the alert appears once the user has
    // left the page.
    if (!navigation.isFocused()) return;
    const data = reportOfVisit(answer, visitNo ?? '');
    // Finding no report is not an error, so the user is told here and the work itself counts as
    // done.
    if (data) navigation.navigate(AppRoutes.HealthRecordDetails, { data, labResults: true });
    else showVelAlert({ title: common.uhOh, description: diagnostics.responseUnavailableForReport });
  }

  return (order: Reported) => {
    const { labReportURL: uri, visitNo } = order;
    // The document wins even if there is a visit number too, which saves the request. An empty
    // address counts as none.
    if (uri) navigation.navigate(AppRoutes.TestPdfRender, { uri, order });
    else if (visitNo) void run(issue, () => openRecord(order));
    else navigation.navigate(AppRoutes.HealthRecordsHome);
  };
}
