import { useEffect, useRef } from 'react';
import { DOUBLE_TAP } from '@/platform/touches';

/**
 * For a button that a press turns into its opposite, or moves away from under the finger. Right after the state has
 * changed it takes no press: the second tap of a double tap would undo the first, or act on what came in its place.
 */
export function useSteadyPress<Given extends unknown[]>(
  state: string,
  onPress: (...given: Given) => void,
  /** Whether the button has just appeared where the user was tapping. */
  isNew = false,
) {
  const shown = useRef({ state: isNew ? undefined : state, since: -Infinity });
  useEffect(() => {
    if (shown.current.state !== state) shown.current = { state, since: performance.now() };
  }, [state]);
  return (...given: Given) => {
    if (performance.now() - shown.current.since > DOUBLE_TAP) onPress(...given);
  };
}
