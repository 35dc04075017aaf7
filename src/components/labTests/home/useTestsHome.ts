import { createContext, use } from 'react';
import type { TestsHome } from './types';

export const TestsHomeContext = createContext<TestsHome | null>(null);

/** What the lab-test home knows, in any of its parts. */
export function useTestsHome() {
  const home = use(TestsHomeContext);
  if (!home) throw new Error('useTestsHome needs the lab-test home above it');
  return home;
}
