import { useEffect, useState, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { SuccessAnimation } from '@/components/ui/icons/SuccessAnimation';
import type { PaymentOutcome } from '../types';

const SIZE = 225;

type RevealProps = PropsWithChildren<{
  /** In milliseconds. */
  after: number;
  status: PaymentOutcome;
}>;

/** Celebrates for a moment before a result page shows, unless the bank has yet to decide. */
export function Reveal({ after, status, children }: RevealProps) {
  const [isRevealed, setIsRevealed] = useState(status === 'pending');
  useEffect(() => {
    const timer = setTimeout(() => setIsRevealed(true), after);
    return () => clearTimeout(timer);
  }, [after]);
  if (isRevealed) return children;
  return (
    <View style={styles.page}>
      <SuccessAnimation style={styles.picture} resizeMode="contain" />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 40 },
  picture: { width: SIZE, height: SIZE },
});
