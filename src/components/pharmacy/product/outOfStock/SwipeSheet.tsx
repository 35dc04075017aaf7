/*
 * Shows content in an overlay and slides it down when the parent sets isLeaving. A swipe or a tap
 * only asks through onClose; the parent decides, and removes the sheet after onGone.
 */
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Animated, PanResponder, StyleSheet, useWindowDimensions } from 'react-native';
import { Overlay } from '@/components/ui/Overlay';
import { viewStyles } from '@/components/ui/theme';
import { useWindowEdges } from '@/components/ui/windowEdges';

/**
 * How far down a finger must have moved at release: 50 is not enough, 51 is.
 */
const FAR_ENOUGH = 50;
const SLIDE = 500;

type SwipeSheetProps = {
  name: string;
  children: ReactNode;
  /** The sheet slides out, and takes no more taps. */
  isLeaving?: boolean;
  onClose: () => void;
  onGone: () => void;
};

/** Content at the lower edge, which a tap beside it or a swipe down puts away. */
export function SwipeSheet({ name, children, isLeaving = false, onClose, onGone }: SwipeSheetProps) {
  const { bottom } = useWindowEdges();
  const { height } = useWindowDimensions();
  const [translateY] = useState(() => new Animated.Value(0));
  // Counts swipes so that each one triggers the effect below, even when the parent ignored the
  // last.
  const [swipes, setSwipes] = useState(0);
  const [swipe] = useState(() =>
    PanResponder.create({
      // Claims the touch only for a clear downward move, so taps and sideways drags still reach
      // the content: 12 down and 5 across is taken, 12 down and 20 across is not.
      onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > 10 && dy > Math.abs(dx),
      onPanResponderRelease: (_, { dy }) => dy > FAR_ENOUGH && setSwipes((count) => count + 1),
    }),
  );
  // Where a swipe leads may have changed since the sheet came.
  const close = useEffectEvent(() => onClose());
  useEffect(() => {
    if (swipes) close();
  }, [swipes]);
  const leave = useEffectEvent(() =>
    Animated.timing(translateY, { toValue: height, duration: SLIDE, useNativeDriver: true }).start(onGone),
  );
  useEffect(() => {
    if (isLeaving) leave();
  }, [isLeaving]);

  return (
    <Overlay darkness={0.75} name={name} onClose={isLeaving ? undefined : onClose} style={styles.layer}>
      <Animated.View
        {...swipe.panHandlers}
        style={[
          styles.sheet,
          { paddingBottom: 20 + bottom, transform: [{ translateY }] },
          isLeaving && styles.leaving,
        ]}
      >
        {children}
      </Animated.View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  sheet: { ...viewStyles.sheet, gap: 14, padding: 16 },
  leaving: { pointerEvents: 'none' },
});
