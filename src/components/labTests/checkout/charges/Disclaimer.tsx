/*
 * Shows the cancellation text from the settings, partly in bold.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { AppConfig } from '@/config/AppConfig';

/** Until when the booking can be cancelled. The settings mark what is bold. */
export function Disclaimer() {
  // The same marker opens and closes the bold part, so two markers give three pieces. Without a
  // marker the whole text lands in the first piece and nothing is bold.
  const [before, bold, after] = AppConfig.Configuration.DIAGNOSTIC_REVIEW_ORDER_DISCLAIMER_TEXT.split('<b>');
  return (
    <Text testID="disclaimer" style={styles.text}>
      {before} {!!bold && <Text style={styles.bold}>{bold}</Text>}
      {after}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  bold: { ...fonts.IBMPlexSansBold(12) },
});
