import { Button } from '@/components/ui/Button';
import { common } from '@/config/strings/common';
import { general } from '@/config/strings/general';
import { PhrNoDataComponent } from './PhrNoDataComponent';

/** What a list of records shows while it has none; somebody who may have records is not told that there are none. */
export function getEmptyListComponent(isLoading: boolean, hasFailed: boolean, loadAgain?: () => void) {
  if (isLoading) return null;
  if (!hasFailed) return <PhrNoDataComponent />;
  return (
    <>
      <PhrNoDataComponent phrErrorIcon noDataText={common.phr_api_error_text} />
      {loadAgain && <Button title={general.retry.toUpperCase()} onPress={loadAgain} style={retry} />}
    </>
  );
}

const retry = { alignSelf: 'center', width: 160, marginVertical: 20 } as const;
