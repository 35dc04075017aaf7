import type { PropsWithChildren } from 'react';

/** On phones screen readers go to a new screen by themselves. */
export const ScreenFocus = ({ children }: PropsWithChildren<{ isShown: boolean }>) => children;
