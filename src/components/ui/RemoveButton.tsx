import { useEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { DOUBLE_TAP } from '@/platform/touches';
import { Touchable, type TouchableProps } from './Touchable';

/** When one of these buttons was last pressed, or last removed its row. */
let lastRemoval = -Infinity;

/**
 * Takes its row out of a list. The next row then moves up under the finger, so after a removal none of these buttons
 * takes a press for a moment: a double tap removes one thing.
 */
export function RemoveButton({ onPress, ...props }: TouchableProps) {
  const wasPressed = useRef(false);
  useEffect(
    () => () => {
      if (wasPressed.current) lastRemoval = performance.now();
    },
    [],
  );

  const press = (event: GestureResponderEvent) => {
    if (performance.now() - lastRemoval < DOUBLE_TAP) return;
    lastRemoval = performance.now();
    wasPressed.current = true;
    onPress?.(event);
  };
  return <Touchable {...props} onPress={press} />;
}
