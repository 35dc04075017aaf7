import { StyleSheet, View } from 'react-native';
import { general } from '@/config/strings/general';
import { generateTestID } from '@/helpers/testId';
import { Button } from './Button';
import { Text } from './Text';
import { colors, fonts, viewStyles } from './theme';

/** Says that something could not be loaded. */
export const RetryCard = ({ onPressRetry }: { onPressRetry?: () => void }) => (
  <View style={styles.card}>
    <Text {...generateTestID(general.genericError)} role="alert" style={styles.text}>
      {general.genericError}
    </Text>
    {onPressRetry && (
      <Button title={general.retry.toUpperCase()} onPress={onPressRetry} style={styles.button} />
    )}
  </View>
);

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, alignItems: 'center', gap: 16, margin: 16, padding: 16 },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, textAlign: 'center', color: colors.SHERPA_BLUE },
  button: { width: '60%' },
});
