/*
 * In a browser, hands the children on without any wrapper.
 */
import type { PropsWithChildren } from 'react';

export function NativeFrame({ children }: PropsWithChildren) {
  return children;
}
