import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { generateTestID } from '@/helpers/testId';

type DownloadRowProps = { title: string; isBusy: boolean; onPress: () => void };

/** A document that can be fetched. */
export const DownloadRow = ({ title, isBusy, onPress }: DownloadRowProps) => (
  <View style={styles.row}>
    <Text {...generateTestID(title)} style={styles.title}>
      {title}
    </Text>
    <TextButton
      title={common.viewDownload}
      testID={title}
      accessibilityLabel={`${common.viewDownload}: ${title}`}
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={onPress}
      style={isBusy && viewStyles.disabled}
    />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 12,
    minHeight: 44,
  },
  title: { ...fonts.IBMPlexSansMedium(14), flex: 1, minWidth: 90, color: colors.SHERPA_BLUE },
});
