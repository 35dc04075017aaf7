import { createContext, use } from 'react';
import type { useFocusCycle } from './loads/useFocusCycle';
import type { HomeLoads } from './loads/useHomeLoads';

export type HomeState = HomeLoads & ReturnType<typeof useFocusCycle>;

export const HomeContext = createContext<HomeState | null>(null);

/** What the sections of the page show of the user beyond what the whole application knows. */
export function useHome() {
  const home = use(HomeContext);
  if (!home) throw new Error('useHome needs the home screen above it');
  return home;
}
