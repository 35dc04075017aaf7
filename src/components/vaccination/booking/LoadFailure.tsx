import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

export const LoadFailure = ({ text, onRetry }: { text: string; onRetry: () => void }) => (
  <View role="alert" style={styles.failure}>
    <Text style={styles.text}>{text}</Text>
    <Button title="TRY AGAIN" onPress={onRetry} style={styles.retry} />
  </View>
);

const styles = StyleSheet.create({
  failure: { alignItems: 'center', gap: 12, margin: 20 },
  text: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE, textAlign: 'center' },
  retry: { width: 160 },
});
