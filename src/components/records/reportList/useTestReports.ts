/*
 * Loads test reports and health checks and supplies the screen with sections and actions. The
 * entries are kept in two shapes: as loaded, one per test, for the viewer and for dropping a
 * value, and merged by document for the cards and links. Sorting only regroups what is loaded,
 * while a dropped value or a saved form loads the list again. A link opens its report by itself as
 * soon as the report turns up in the list.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { StackNavigation } from '@/common/navigation';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import {
  deletePatientLumyxMedicalRecords_V1,
  getPatientLumyxMedicalRecordsApi,
} from '@/graphql/calls/records';
import type { VeloraClient } from '@/graphql/client/client';
import { useClient } from '@/graphql/client/context';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { phrSortByDate } from '@/helpers/records/recordGroups';
import { useSaving } from '@/helpers/useSaving';
import { showAlert } from '@/platform/alerts';
import { publish } from '@/platform/bus';
import type { AddRecordParams } from '../form/params';
import { addingStarted, linkFollowed } from '../events';
import { isOwn } from '../report/model';
import type { TestReportParams } from '../report/useTestReport';
import { useRecordList } from '../useRecordList';
import { useStoragePermission } from '../useStoragePermission';
import { whomToAskFor, type Whom } from '../whose';
import { dropParameter } from './dropParameter';
import { reportDeleted, reportSeen } from './events';
import {
  idOf,
  reportsIn,
  sectionsOf,
  type ListedReport,
  type ReportEntry,
  type SingleCard,
  type Sorting,
} from './model';
import { useBillDownload } from './useBillDownload';

export type TestReportListParams = {
  /** The reports of the whole family. */
  allProfileClick?: boolean;
  /** Opened from elsewhere: leaving the list leads to the hub. */
  callDataBool?: boolean;
  source?: string;
  /** The report that a link opens. */
  documentId?: string | null;
};

const LINK = 'deeplink';

/**
 * Stands outside the hook because it serves twice: for loading the list, and for checking what is
 * on record after a value was deleted.
 */
async function ask(client: VeloraClient, { patientId, allProfile, mobileNumber }: Whom) {
  const whom = [allProfile, mobileNumber] as const;
  const kinds = ['TEST_REPORT' as const, 'HEALTHCHECK' as const];
  const answer = await getPatientLumyxMedicalRecordsApi(client, patientId, kinds, '', ...whom);
  const { labResults, healthChecks } = answer.getPatientLumyxMedicalRecords_V3 ?? {};
  const entriesOf = (type: ReportEntry['type'], records?: readonly (ListedReport | null)[] | null) =>
    (records ?? []).flatMap((data): ReportEntry[] => (data ? [{ type, data }] : []));
  // Both kinds are sorted together by date, as sectionsOf expects them; appended unsorted, the
  // health checks would all follow the tests.
  return phrSortByDate([
    ...entriesOf('testReports', labResults?.response),
    ...entriesOf('healthCheck', healthChecks?.response),
  ]);
}

/** Test reports and health checks, and what can be done with them. */
export function useTestReports() {
  const navigation = useNavigation<StackNavigation>();
  const { params = {} } = useRoute<RouteProp<{ List: TestReportListParams | undefined }>>();
  const { allProfileClick = false, callDataBool, source, documentId } = params;
  const isLinked = source === LINK;
  const client = useClient();
  const [sorting, setSorting] = useState<Sorting>();
  const list = useRecordList({ screen: 'TestReportScreen', allProfileClick, ask, idOf });
  const { whose, entries, reload } = list;
  const { isBusy: isSaving, run: save } = useSaving(() => handleGraphQlError());
  const { isBusy: isDownloading, download } = useBillDownload(whose);
  // dropParameter must get `entries`, not these: here the tests of a document are folded into
  // `reports`.
  const reports = reportsIn(entries);
  useStoragePermission();

  // Receives the merged report as `data`, while testReport carries all entries as they were
  // loaded.
  function open(report: ListedReport) {
    reportSeen(whose, report, isLinked);
    navigation.navigate(isOwn(report) ? AppRoutes.SelfReportDetailsScreen : AppRoutes.TestReportViewScreen, {
      data: report,
      testReport: entries,
      allProfileClick,
      callDataBool,
    } satisfies TestReportParams);
  }

  const linked =
    isLinked && documentId ? reports.find(({ data }) => data.documentId === documentId)?.data : undefined;
  // Holds the params object itself, not the document id, so a new navigation counts as a new link
  // even to the same report.
  const followed = useRef<TestReportListParams>(undefined);
  const followLink = useEffectEvent(() => {
    // The list is sorted and loaded again while the user works with it. The next link may open another report.
    if (followed.current === params || !linked) return;
    // Noted before navigating, so that a later run with the same params stops at the check above.
    followed.current = params;
    linkFollowed(whose.mobileNumber);
    open(linked);
  });
  // `linked` is a new object after each merging; as a boolean it changes only when the report
  // appears or goes, which keeps the effect from running at every render.
  const isLinkReady = Boolean(linked);
  useEffect(() => {
    if (isLinkReady) followLink();
  }, [isLinkReady, params]);

  const openForm = (route: 'AddRecord' | 'AddMultiTestRecord', more?: AddRecordParams) =>
    navigation.navigate(AppRoutes[route], {
      recordType: 'TEST_REPORT',
      allProfileClick,
      onRecordAdded: reload,
      ...more,
    } satisfies AddRecordParams);

  // Removes a whole report. A merged document passes its own deletion, which takes all its tests
  // by documentId; for anything else undefined is passed, and list.remove has just the record to
  // go by.
  async function dropReport(entry: ReportEntry) {
    const { uhid, documentId: document, testSequence, reports: tests } = entry.data;
    const record = { id: idOf(entry), uhid, documentId: document, testSequence };
    // The third argument is true when the record belongs to no user, for which the text "null"
    // counts as well.
    const deletion = () =>
      deletePatientLumyxMedicalRecords_V1(
        client,
        uhid,
        !uhid || uhid === 'null',
        document,
        whose.mobileNumber,
      );
    // The event is posted only if the removal reports success.
    if (await list.remove(record, 'TEST_REPORT', tests && deletion))
      reportDeleted(whose, entry.data, isLinked);
  }

  // The list is spread first, so the isLoading below replaces its own and also covers saving and
  // downloading.
  return {
    ...list,
    isLoading: list.isLoading || isSaving || isDownloading,
    sections: sectionsOf(reports, sorting),
    sorting,
    setSorting,
    open,

    add() {
      addingStarted('Test Reports');
      openForm('AddMultiTestRecord');
    },

    // A merged document has `reports` and needs the form for many tests; a single report opens
    // AddRecord. `editRecord` carries the uhid.
    edit: ({ entry: { data } }: SingleCard) =>
      openForm(data.reports ? 'AddMultiTestRecord' : 'AddRecord', {
        selectedRecord: data,
        selectedRecordID: data.id,
        documentID: data.documentId,
        documentName: data.documentName,
        editRecord: data.uhid,
        testSequence: data.testSequence,
      }),

    async drop({ entry, parameter }: SingleCard) {
      // Under Parameter Name a whole document may stand among the values. Its card has no
      // parameter, so the entire document is deleted.
      if (!parameter) return dropReport(entry);
      const { mobileNumber } = whose;
      const asking = { client, mobileNumber, ask: () => ask(client, whomToAskFor(whose)) };
      return save('TestReportScreen_DeleteParameter_ADD_PATIENT_LAB_TEST_RECORD_PHR', async () => {
        // Reloading waits for the save; if that throws, the list stays as it was and the failure
        // goes to the handler given to useSaving.
        await dropParameter(asking, entries, parameter);
        reload();
      });
    },

    // Nothing is fetched until OK is pressed.
    askToDownload: (bill: ReportEntry[]) =>
      showAlert(
        'This option will download all reports in this bill.',
        '**This report is a representation from the official Electronic Medical Record of Velora Hospitals',
        [
          { text: 'OK', onPress: () => download(bill) },
          { text: 'Cancel', style: 'cancel' },
        ],
        { cancelable: true },
      ),

    leave() {
      // Opened from elsewhere, the screen returns to the hub, and says it came from a link only if
      // the list is known by then. Otherwise whoever listens for Back decides where to go.
      if (callDataBool)
        return navigation.popTo(
          AppRoutes.HealthRecordsHome,
          isLinked && list.isKnown ? { movedFrom: LINK } : undefined,
        );
      return publish(PubSubTypes.Back);
    },
  };
}
