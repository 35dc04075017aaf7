/*
 * Shows a heading and one button for each outcome a simulated payment can have, and hands the
 * chosen outcome to onPressStatus. It keeps no state and sends nothing itself.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import type { SimulatedOutcome } from './processes';

const TITLE = 'Please select the status of the transaction';

/**
 * Pairs what the button says with the value that is sent: Failure stands for FAILED. The outcome
 * is also the key, so it must not occur twice.
 */
const outcomes: [title: string, outcome: SimulatedOutcome][] = [
  ['Success', 'SUCCESS'],
  ['Failure', 'FAILED'],
  ['Pending', 'PENDING'],
];

type Props = { onPressStatus: (outcome: SimulatedOutcome) => void };

export const MockPaymentStatusSelectionContainer = ({ onPressStatus }: Props) => (
  <View style={styles.body}>
    <Text role="heading" aria-level={1} style={styles.title}>
      {TITLE}
    </Text>
    {outcomes.map(([title, outcome]) => (
      <Button key={outcome} title={title} onPress={() => onPressStatus(outcome)} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  body: { flex: 1, justifyContent: 'center', gap: 16, padding: 24 },
  title: { ...fonts.IBMPlexSansBold(18), marginBottom: 8, color: colors.SHERPA_BLUE, textAlign: 'center' },
});
