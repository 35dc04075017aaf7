/*
 * Shows an alert bar with a fixed message and a retry button; it keeps no state, so the parent
 * does the loading in `onRetry` and decides when the bar goes away.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

/** In place of the next step: nobody shall order without seeing to where. */
export const AddressesMissing = ({ onRetry }: { onRetry: () => void }) => (
  <View role="alert" style={styles.bar}>
    <Text style={styles.text}>Your addresses could not be loaded.</Text>
    <Button title="TRY AGAIN" onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  bar: { gap: 12, padding: 20, backgroundColor: colors.WHITE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE, textAlign: 'center' },
});
