import type { RefObject } from 'react';

const PAUSE = 300;

/** Brings what a choice has added at the end of a page into sight. */
export const scrollToEndLater = (page: RefObject<{ scrollToEnd: () => void } | null>) =>
  void setTimeout(() => page.current?.scrollToEnd(), PAUSE);
