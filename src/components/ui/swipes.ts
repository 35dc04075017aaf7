/*
 * Recognises sideways swipes and reports each as one step.
 */
import { PanResponder } from 'react-native';

/** Points a millisecond. */
const SLOWEST_SWIPE = 0.3;
const WIDEST_DRIFT = 80;

/** Turns pages sideways, one a swipe. */
export const recogniseSwipes = (move: (by: 1 | -1) => void) =>
  PanResponder.create({
    // Taps and mostly vertical drags are not claimed, which leaves them to a scrolling parent.
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 10 && Math.abs(dx) > Math.abs(dy),
    onPanResponderRelease: (_, { vx, dy }) => {
      // A finger moving left has a negative vx and goes forward: vx -0.5 with dy 20 calls move(1).
      if (Math.abs(vx) >= SLOWEST_SWIPE && Math.abs(dy) <= WIDEST_DRIFT) move(vx < 0 ? 1 : -1);
    },
  });
