/*
 * Tells of a failed load in an alert and offers one button to ask again. It keeps no state: the
 * caller gives the words and the request, and has to stop drawing it once a new attempt begins.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { News } from '@/components/ui/News';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

export const LoadFailure = ({ text, onRetry }: { text: string; onRetry: () => void }) => (
  <News role="alert" style={styles.failure}>
    <Text style={styles.text}>{text}</Text>
    <Button title="TRY AGAIN" onPress={onRetry} style={styles.retry} />
  </News>
);

const styles = StyleSheet.create({
  failure: { alignItems: 'center', gap: 12, margin: 20 },
  text: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE, textAlign: 'center' },
  retry: { width: 160 },
});
