import { useEffect, useState, type PropsWithChildren } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SuccessAnimation } from '@/components/ui/icons/SuccessAnimation';
import { colors } from '@/components/ui/theme';
import type { PaymentOutcome } from '../types';

const SIZE = 225;

type Celebrated = {
  /** In milliseconds. */
  after: number;
  status: PaymentOutcome;
};
type RevealProps = PropsWithChildren<
  Celebrated & {
    /** What the page shows is not there yet. */
    isLoading?: boolean;
  }
>;

/** Celebrates for a moment before a result page shows, unless the bank has yet to decide. */
export function Reveal({ isLoading, children, ...celebrated }: RevealProps) {
  const { isRevealed, celebration } = useCelebration(celebrated);
  return isRevealed && !isLoading ? children : celebration;
}

/** For pages that begin their work while they celebrate. */
export function useCelebration({ after, status }: Celebrated) {
  const [isCelebrating] = useState(status !== 'pending');
  const [isRevealed, setIsRevealed] = useState(!isCelebrating);
  useEffect(() => {
    const timer = setTimeout(() => setIsRevealed(true), after);
    return () => clearTimeout(timer);
  }, [after]);
  const celebration = (
    <View style={styles.page}>
      {isCelebrating ? (
        <SuccessAnimation style={styles.picture} resizeMode="contain" />
      ) : (
        <ActivityIndicator accessibilityLabel="Loading your order" color={colors.SHERPA_BLUE} />
      )}
    </View>
  );
  return { isRevealed, celebration };
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 40 },
  picture: { width: SIZE, height: SIZE },
});
