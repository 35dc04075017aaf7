/*
 * Blocks that stand for products which are not there: a spinner during a load, and a card with a
 * retry after a failure. NextPage chooses between them by the state of the next page.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { FailureCard } from '@/components/ui/FailureCard';
import { colors } from '@/components/ui/theme';
import { common } from '@/config/strings/common';

const Indicator = () => (
  <ActivityIndicator size="large" color={colors.APP_GREEN} accessibilityLabel="Loading" />
);

export const Waiting = () => (
  <View style={styles.block}>
    <Indicator />
  </View>
);

type FailedProps = { onRetry: () => void };

export const Failed = ({ onRetry }: FailedProps) => <FailureCard heading={common.uhOh} onPress={onRetry} />;

type NextPageProps = FailedProps & { state: 'idle' | 'loading' | 'failed' };

/** Below the last product. */
export function NextPage({ state, onRetry }: NextPageProps) {
  // Returns before the choice below, which would take any state but 'loading' for a failure.
  if (state === 'idle') return null;
  return state === 'loading' ? <Waiting /> : <Failed onRetry={onRetry} />;
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 10, paddingVertical: 32, paddingHorizontal: 24 },
});
