import { Children, isValidElement, useEffect, type ReactNode } from 'react';
import { AccessibilityInfo } from 'react-native';
import { target } from '@/platform/os';

export type NewsRole = 'alert' | 'status';

const wordsIn = (content: ReactNode): string =>
  Children.toArray(content)
    .map((part) => (isValidElement<{ children?: ReactNode }>(part) ? wordsIn(part.props.children) : part))
    .filter(Boolean)
    .join(' ');

/** Has what is drawn read out when it appears or changes. */
export function useNews(role: NewsRole, content: ReactNode) {
  const isUrgent = role === 'alert';
  const words = target === 'ios' ? wordsIn(content) : '';
  useEffect(() => {
    // iPhones know no live regions.
    if (words) AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: !isUrgent });
  }, [words, isUrgent]);
  return { 'aria-live': isUrgent ? 'assertive' : 'polite' } as const;
}
