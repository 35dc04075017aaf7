import { StyleSheet, View } from 'react-native';
import { EmptyState } from '@/components/ui/EmptyState';
import { FailureCard } from '@/components/ui/FailureCard';
import { PhrNoDataIcon } from '@/components/ui/icons/PhrNoDataIcon';
import { common } from '@/config/strings/common';

export const NO_RECORDS = 'No data available !!!';

/**
 * What a list of records shows while it has none; somebody who may have records is not told that there are none.
 * `addText` is on the button that adds one.
 */
export function getEmptyListComponent(
  isLoading: boolean,
  hasFailed: boolean,
  loadAgain?: () => void,
  addText?: string,
) {
  if (isLoading) return null;
  if (hasFailed) return <FailureCard text={common.phr_api_error_text} onPress={loadAgain} />;
  return (
    <EmptyState
      picture={
        <View style={styles.disc}>
          <PhrNoDataIcon style={styles.picture} />
        </View>
      }
      title={NO_RECORDS}
      text={addText && `Tap ${addText} to keep one here.`}
    />
  );
}

const styles = StyleSheet.create({
  disc: { borderRadius: 60, overflow: 'hidden' },
  picture: { width: 120, height: 120 },
});
