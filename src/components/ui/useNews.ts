import { useEffect, type ReactNode } from 'react';
import { AccessibilityInfo } from 'react-native';
import { target } from '@/platform/os';
import { wordsIn } from './wordsIn';

export type NewsRole = 'alert' | 'status';

/** Has screen readers read the content out when it appears or changes. */
export function useNews(role: NewsRole, content: ReactNode) {
  const isUrgent = role === 'alert';
  const words = target === 'ios' ? wordsIn(content) : '';
  useEffect(() => {
    // iPhones know no live regions.
    if (words) AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: !isUrgent });
  }, [words, isUrgent]);
  return { 'aria-live': isUrgent ? 'assertive' : 'polite' } as const;
}
