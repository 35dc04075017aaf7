import {
  StackActions,
  useIsFocused,
  useNavigation,
  useRoute,
  type RouteProp,
} from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { useBackPress } from '@/components/ui/useBackPress';
import { navigateToHome } from '@/helpers/navigation';
import { useRecordDownload } from '../download/useRecordDownload';
import { useStoragePermission } from '../useStoragePermission';
import { ownerOf, useWhose } from '../whose';
import { categoryOf, filesOf, type HealthRecord } from './model';
import { useLinkedReport } from './useLinkedReport';

export type HealthRecordParams = {
  data?: HealthRecord;
  /** A report that was opened from its lab-test order. */
  labResults?: boolean;
  hospitalization?: boolean;
  medicalBill?: boolean;
  medicalInsurance?: boolean;
  healthCondition?: boolean;
  /** Names the kind of health condition. */
  healthHeaderTitle?: string;
  /** The record comes from a list of the whole family. */
  allProfileClick?: boolean;
  movedFrom?: string;
  /** The number of the lab-test order whose report a link asks for. */
  id?: string;
};

/** The record that the page shows, and what can be done with it. */
export function useHealthRecord() {
  const navigation = useNavigation<Navigation>();
  const { params = {} } = useRoute<RouteProp<{ Record: HealthRecordParams | undefined }>>();
  const { labResults = false, allProfileClick = false } = params;
  const isLinked = params.movedFrom === 'deeplink';
  const linked = useLinkedReport(isLinked ? params.id : undefined, allProfileClick);
  const whose = useWhose(allProfileClick);
  const { isBusy, download } = useRecordDownload(whose);
  const record = linked.record ?? params.data ?? {};
  const category = categoryOf(params);
  const files = filesOf(record);

  const leave = () => (isLinked ? navigateToHome() : navigation.goBack());
  useBackPress(useIsFocused(), leave);
  useStoragePermission();

  return {
    record,
    category,
    files,
    owner: ownerOf(whose, record),
    state: linked.state,
    isBusy,
    canDownload: files.length > 0 || labResults,
    leave,
    /** Closes the list, too, from which the record was opened. */
    leaveList: () => navigation.dispatch(StackActions.pop(2)),
    download() {
      const { prefix, source } = category;
      download({ record, files, prefix, source, withLabReport: labResults });
    },
  };
}
