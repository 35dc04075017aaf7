import { useEffect, useRef } from 'react';

/** Milliseconds. */
const DOUBLE_TAP = 400;

/**
 * For a button that a press turns into its opposite. Right after it has changed it takes no press: the second
 * tap of a double tap would undo the first.
 */
export function useSteadyPress(state: string, onPress: () => void) {
  const shown = useRef({ state, since: -Infinity });
  useEffect(() => {
    if (shown.current.state !== state) shown.current = { state, since: performance.now() };
  }, [state]);
  return () => {
    if (performance.now() - shown.current.since > DOUBLE_TAP) onPress();
  };
}
