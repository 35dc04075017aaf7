/*
 * Passes the loaded reasons to its children and shows a spinner or a card for trying again until
 * there are any.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FailureCard } from '@/components/ui/FailureCard';
import { Spinner } from '@/components/ui/Spinner';
import { colors } from '@/components/ui/theme';
import type { Reasons } from './loads';
import type { useReasons } from './useReasons';

type LoadedReasonsProps = {
  reasons: ReturnType<typeof useReasons>;
  children: (reasons: Reasons) => ReactNode;
};

export function LoadedReasons({ reasons: { state, answer, retry }, children }: LoadedReasonsProps) {
  // An answer wins over `state`, so reasons at hand stay visible whatever a later load does.
  // Without one, each state but "loading" shows the failure card.
  if (answer) return children(answer);
  return (
    <View style={styles.box}>
      {state === 'loading' ? (
        <Spinner backgroundColor={colors.CLEAR} />
      ) : (
        <FailureCard
          text="The reasons could not be loaded."
          onPress={retry}
          style={{ marginHorizontal: 0 }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ box: { gap: 12, minHeight: 120, paddingHorizontal: 16 } });
