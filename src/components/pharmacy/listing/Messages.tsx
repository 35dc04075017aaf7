import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { News } from '@/components/ui/News';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { failures } from '@/config/strings/failures';

const Indicator = () => (
  <ActivityIndicator size="large" color={colors.APP_GREEN} accessibilityLabel="Loading" />
);

export const Waiting = () => (
  <View style={styles.block}>
    <Indicator />
  </View>
);

type FailedProps = { onRetry: () => void };

export const Failed = ({ onRetry }: FailedProps) => (
  <News role="alert" style={styles.block}>
    <Text style={styles.heading}>{common.uhOh}</Text>
    <Text style={styles.text}>{failures.genericError}</Text>
    <Button title="TRY AGAIN" onPress={onRetry} style={styles.retry} />
  </News>
);

type NextPageProps = FailedProps & { state: 'idle' | 'loading' | 'failed' };

/** Below the last product. */
export function NextPage({ state, onRetry }: NextPageProps) {
  if (state === 'idle') return null;
  return state === 'loading' ? <Waiting /> : <Failed onRetry={onRetry} />;
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 10, paddingVertical: 32, paddingHorizontal: 24 },
  heading: { ...fonts.IBMPlexSansSemiBold(16), color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, textAlign: 'center', color: colors.SHERPA_BLUE },
  retry: { width: 160, marginTop: 6 },
});
