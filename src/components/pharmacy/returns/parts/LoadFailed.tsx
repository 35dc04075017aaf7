import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/shared/orders/medicines/Button';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { common } from '@/config/strings/common';

/** In place of what could not be loaded. */
export const LoadFailed = ({ onRetry }: { onRetry: () => void }) => (
  <View role="alert" style={styles.box}>
    <Text style={styles.text}>{common.somethingWentWrong}</Text>
    <Button title="TRY AGAIN" onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  box: { gap: 12, padding: 20 },
  text: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE, textAlign: 'center' },
});
