import {
  StackActions,
  useIsFocused,
  useNavigation,
  useRoute,
  type RouteProp,
} from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import type { ParameterExplanation } from '@/api/contentTypes';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { publish } from '@/platform/bus';
import { useRecordDownload } from '../download/useRecordDownload';
import { useStoragePermission } from '../useStoragePermission';
import { idsOf, ownerOf, useWhose } from '../whose';
import { explanationOpened } from './events';
import { reportOf, type Point } from './history/model';
import { useHistory } from './history/useHistory';
import { filesOf, isOfHospital, type LabTest, type Report } from './model';
import { useExplanations } from './useExplanations';
import { useHospitalFile } from './useHospitalFile';
import { useReport } from './useReport';

export type TestReportParams = {
  data?: Report;
  /** All reports of the list from which this one was opened. */
  testReport?: readonly { data?: Report | null }[];
  /** The document whose report is to be loaded. */
  healthrecordId?: string;
  allProfileClick?: boolean;
  /** The list below loads again by itself, and need not be told by `onPressBack`. */
  callDataBool?: boolean;
  onPressBack?: () => void;
};

/** A test report, and what can be done with it. */
export function useTestReport() {
  const navigation = useNavigation<Navigation>();
  const { name, params = {} } = useRoute<RouteProp<{ [route: string]: TestReportParams | undefined }>>();
  const isOwnPage = name === AppRoutes.SelfReportDetailsScreen;
  const { allProfileClick = false, callDataBool, onPressBack } = params;
  const whose = useWhose(allProfileClick);
  const { report: found, isGiven, tests, state, show } = useReport({ ...params, allProfileClick });
  // Only what users wrote down shows a single test in a card of its own.
  const report =
    !isOwnPage && found?.reports?.length === 1
      ? { ...found, ...found.reports[0], reports: undefined }
      : found;
  const owner = report && ownerOf(whose, report);
  const uhid = report?.uhid ?? owner?.uhid;
  const { explanations, isExplaining } = useExplanations(isGiven || isOwnPage ? report : undefined);
  const history = useHistory(uhid, allProfileClick);
  const hospitalFile = useHospitalFile(report, owner?.id);
  const { isBusy, download } = useRecordDownload(whose);
  const files = report ? [...filesOf(report), ...hospitalFile] : [];

  function leave() {
    if (!callDataBool) onPressBack?.();
    publish(PubSubTypes.Back);
  }
  useBackPress(useIsFocused(), leave);
  useStoragePermission();

  function fetchFiles(isShared: boolean) {
    if (!report) return;
    download({
      record: { ...report, fileUrl: files[0]?.file_Url },
      files,
      prefix: 'TestReport_',
      source: 'Test Reports',
      archiveSource: 'Test Report Screen View',
      withLabReport: isOfHospital(report) && !files.length,
      withoutBlanks: true,
      isShared,
    });
  }

  return {
    report,
    /** The page is the one of reports that users wrote down. */
    isOwnPage,
    owner,
    files,
    state,
    explanations,
    history,
    isBusy: isBusy || history.isBusy || isExplaining,
    leave,
    leaveList: () => navigation.dispatch(StackActions.pop(2)),
    download: () => fetchFiles(false),
    // A health check is kept for the user, not passed on.
    share: () => fetchFiles(!report?.healthCheckDate),

    explain({ title, desc, content }: ParameterExplanation, { labTestName }: LabTest) {
      explanationOpened(title, labTestName, allProfileClick);
      navigation.navigate(AppRoutes.InformativeContent, { relatedFAQ: content, desc, title });
    },

    /** Opens the report in which a value of the history stands. */
    choose({ at }: Point) {
      const { testName, tapped } = history.history ?? {};
      history.close();
      const uhids = idsOf(whose, report?.uhid);
      const chosen = reportOf(tests, { testName, loincCode: tapped?.loincCode, uhids, at });
      // Reports that users wrote down list whole documents, not the values of one day.
      if (chosen) show(isOwnPage ? { ...chosen, labTestResults: [] } : chosen);
    },
  };
}
