import { useRoute, type RouteProp } from '@react-navigation/native';
import type { AddRecordParams } from './params';
import { RecordForm } from './RecordForm';

type Route = RouteProp<{ AddRecord: AddRecordParams | undefined }>;

function useParams() {
  const { params = {} } = useRoute<Route>();
  // Another record fills the form anew.
  return { key: `${params.recordType} ${params.selectedRecordID} ${params.documentID}`, params };
}

/** Here a test report is one test with its values. */
export function AddRecord() {
  const { key, params } = useParams();
  return <RecordForm key={key} params={params} hasSeveralTests={false} />;
}

/** The same for reports of several tests. */
export function AddMultiTestRecord() {
  const { key, params } = useParams();
  return <RecordForm key={key} params={params} hasSeveralTests />;
}
