import { useEffect, useRef } from 'react';
import type { NewsRole } from './useNews';

/** Has screen readers read the element out when it appears or changes. */
export function useNews(role: NewsRole) {
  const place = useRef<never>(null);
  useEffect(() => {
    // Browsers tell changes of a status, but not the one that comes with its words.
    const page = document as Document & { ariaNotify?: (text: string) => void };
    const words = (place.current as HTMLElement | null)?.innerText;
    if (role === 'status' && words) page.ariaNotify?.(words);
  }, [role]);
  return { ref: place, 'aria-live': role === 'alert' ? 'assertive' : 'polite' } as const;
}
