import { StyleSheet, View } from 'react-native';
import { EmptyState } from '@/components/ui/EmptyState';
import { FailureCard } from '@/components/ui/FailureCard';
import { PhrNoDataIcon } from '@/components/ui/icons/PhrNoDataIcon';
import { common } from '@/config/strings/common';

export const NO_RECORD = 'There is no record to show';

/** What stands where there are no records. Somebody who may have some is not told that there are none. */
export function getEmptyListComponent(
  isLoading: boolean,
  hasFailed: boolean,
  loadAgain?: () => void,
  words: { title: string; text?: string } = { title: NO_RECORD },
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
      {...words}
    />
  );
}

const styles = StyleSheet.create({
  disc: { borderRadius: 60, overflow: 'hidden' },
  picture: { width: 120, height: 120 },
});
