import { useState, type ReactNode } from 'react';
import { PanResponder, StyleSheet, View } from 'react-native';
import { Overlay } from '@/components/ui/Overlay';
import { viewStyles } from '@/components/ui/theme';
import { useWindowEdges } from '@/components/ui/windowEdges';

const FAR_ENOUGH = 50;

type SwipeSheetProps = { name: string; children: ReactNode; onClose: () => void };

/** Content at the lower edge, which a tap beside it or a swipe down puts away. */
export function SwipeSheet({ name, children, onClose }: SwipeSheetProps) {
  const { bottom } = useWindowEdges();
  const [swipe] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > 10 && dy > Math.abs(dx),
      onPanResponderRelease: (_, { dy }) => dy > FAR_ENOUGH && onClose(),
    }),
  );
  return (
    <Overlay darkness={0.75} name={name} onClose={onClose} style={styles.layer}>
      <View {...swipe.panHandlers} style={[styles.sheet, { paddingBottom: 20 + bottom }]}>
        {children}
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  sheet: {
    ...viewStyles.sheet,
    gap: 14,
    padding: 16,
  },
});
