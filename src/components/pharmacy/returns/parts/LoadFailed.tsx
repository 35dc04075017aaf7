/*
 * Tells the user that loading went wrong and offers another try. It keeps no state and starts
 * nothing by itself, so the caller has to load again in `onRetry` and take this view away.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/components/shared/orders/medicines/Button';
import { News } from '@/components/ui/News';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { common } from '@/config/strings/common';

/** In place of what could not be loaded. */
export const LoadFailed = ({ onRetry }: { onRetry: () => void }) => (
  <News role="alert" style={styles.box}>
    <Text style={styles.text}>{common.somethingWentWrong}</Text>
    <Button title="TRY AGAIN" onPress={onRetry} />
  </News>
);

const styles = StyleSheet.create({
  box: { gap: 12, padding: 20 },
  text: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE, textAlign: 'center' },
});
