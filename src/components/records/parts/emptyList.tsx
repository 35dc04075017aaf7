import { common } from '@/config/strings/common';
import { PhrNoDataComponent } from './PhrNoDataComponent';

/** What stands where there are no records. Somebody who may have some is not told that there are none. */
export function getEmptyListComponent(isLoading: boolean, hasFailed: boolean) {
  if (isLoading) return null;
  return hasFailed ? (
    <PhrNoDataComponent phrErrorIcon noDataText={common.phr_api_error_text} />
  ) : (
    <PhrNoDataComponent />
  );
}
