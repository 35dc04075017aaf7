import { useEffect, useEffectEvent } from 'react';
import { onNews } from '@/common/news';
import { useIsInFront } from './useIsInFront';

/** Repeats what has failed once the connection or the application is back, while its page is in front. */
export function useAgainOnNews(hasFailed: boolean, repeat: () => void) {
  const isDue = useIsInFront() && hasFailed;
  const again = useEffectEvent(repeat);
  useEffect(() => (isDue ? onNews(() => again()) : undefined), [isDue]);
}
