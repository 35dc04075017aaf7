/*
 * Shows the message of an error in a red band that is marked as an alert for screen readers.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

export function ReturnErrorBanner({ errorMessage }: { errorMessage: string }) {
  // With no message nothing is drawn, so the margin of the band takes no room either.
  if (!errorMessage) return null;
  return (
    <Text role="alert" style={styles.band}>
      <Text style={styles.label}>Error: </Text>
      {errorMessage}
    </Text>
  );
}

const styles = StyleSheet.create({
  band: {
    ...fonts.IBMPlexSansMedium(13),
    lineHeight: 19,
    margin: 20,
    padding: 12,
    borderLeftWidth: 5,
    borderLeftColor: colors.INPUT_FAILURE_TEXT,
    color: colors.INPUT_FAILURE_TEXT,
    backgroundColor: colors.LIGHT_RED,
  },
  label: { ...fonts.IBMPlexSansBold(13) },
});
