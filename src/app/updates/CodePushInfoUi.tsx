import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, getTextStyle } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { generateTestID } from '@/helpers/testId';
import { restartApp, type DownloadProgress, type SyncStatus } from '@/platform/updates';

export type CodePushInfo = { syncStatus?: SyncStatus; downloadProgress?: DownloadProgress };

const megabytes = (bytes: number) => (bytes / 1_048_576).toFixed(2);

function titleOf({ syncStatus, downloadProgress }: CodePushInfo) {
  if (syncStatus === 'UPDATE_INSTALLED') return "We've finished downloading an update";
  if (syncStatus !== 'DOWNLOADING_PACKAGE') return undefined;
  const progress = downloadProgress
    ? `${megabytes(downloadProgress.receivedBytes)} / ${megabytes(downloadProgress.totalBytes)} MB`
    : '';
  return `Downloading updates... ${progress}`;
}

/** How far a script update has come. */
export function CodePushInfoUi({ codePushInfo }: { codePushInfo: CodePushInfo }) {
  const { bottom } = useWindowEdges();
  const title = titleOf(codePushInfo);
  if (!title) return null;
  return (
    <View style={[styles.row, { minHeight: 44 + bottom, paddingBottom: bottom }]}>
      <Text style={styles.title}>{title}</Text>
      {codePushInfo.syncStatus === 'UPDATE_INSTALLED' && (
        <Touchable {...generateTestID('button-RESTART')} onPress={() => void restartApp()}>
          <Text style={styles.action}>RESTART</Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    backgroundColor: colors.WHITE,
  },
  title: { ...getTextStyle('M', 14, colors.LIGHT_BLUE), flexShrink: 1 },
  action: getTextStyle('M', 14, colors.APP_YELLOW),
});
