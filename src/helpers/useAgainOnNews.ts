import { useEffect, useEffectEvent, useRef } from 'react';
import { newsCount, onNews } from '@/common/news';
import { useIsInFront } from './useIsInFront';

/**
 * Repeats what has failed once the connection or the application is back, while its page is in front: also for what has
 * come back while another page was.
 */
export function useAgainOnNews(hasFailed: boolean, repeat: () => void) {
  const isDue = useIsInFront() && hasFailed;
  /** The news that the last attempt has taken into account. */
  const known = useRef(0);
  const again = useEffectEvent(() => {
    known.current = newsCount();
    repeat();
  });
  useEffect(() => {
    known.current = newsCount();
  }, [hasFailed]);
  useEffect(() => {
    if (!isDue) return undefined;
    if (known.current !== newsCount()) again();
    return onNews(() => again());
  }, [isDue]);
}
