import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { OUTAGE_STATUS } from '@/config/tables/paymentMethods';

type OutagePromptProps = {
  outageStatus?: string | null;
  /** The beginning of the sentence: which banks or apps fail. */
  msg?: string | null;
};

/** The note on a way to pay that often fails now, or always. */
export function OutagePrompt({ outageStatus, msg }: OutagePromptProps) {
  const isDown = outageStatus === OUTAGE_STATUS.DOWN;
  if (!isDown && outageStatus !== OUTAGE_STATUS.FLUCTUATE) return null;
  const failures = msg ? `${msg} experiencing high failures.` : 'Experiencing high failures.';
  const text = isDown ? `${failures} Please try other payment method.` : failures;
  return <Text style={styles.text}>{text}</Text>;
}

const styles = StyleSheet.create({
  text: { ...fonts.IBMPlexSansMedium(12), lineHeight: 16, color: colors.RED },
});
