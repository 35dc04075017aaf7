/*
 * Takes a touch for a drag when the row's `scrollLeft` differs between its start and its end. A
 * cancelled touch ends the hold without counting as a drag.
 */
import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import type { Drag } from './useDrag';

const offsetOf = ({ currentTarget }: GestureResponderEvent) =>
  (currentTarget as unknown as Element).scrollLeft;

/** Browsers tell of touches and of scrolling, but not of dragging. */
export function useDrag({ onHold, onDrag }: Drag) {
  const start = useRef(0);
  return {
    onTouchStart(event: GestureResponderEvent) {
      start.current = offsetOf(event);
      onHold?.(true);
    },
    onTouchEnd(event: GestureResponderEvent) {
      onHold?.(false);
      // A touch from 0 to 80 is a drag, a tap that leaves the row at 80 is not.
      if (offsetOf(event) !== start.current) onDrag?.();
    },
    onTouchCancel: () => onHold?.(false),
  };
}
