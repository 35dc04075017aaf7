import { createContext, use } from 'react';
import type { useFocusCycle } from './loads/useFocusCycle';
import type { HomeLoads } from './loads/useHomeLoads';

export type HomeState = HomeLoads & ReturnType<typeof useFocusCycle>;

export const HomeContext = createContext<HomeState | null>(null);

/** Home's own state for its sections: the loads of the page, and what happens on a visit to it. */
export function useHome() {
  const home = use(HomeContext);
  if (!home) throw new Error('useHome needs the home screen above it');
  return home;
}

/** The room below a list by which its end can be scrolled clear of the bar that lies over the foot. */
export const useFootRoom = () => (use(HomeContext)?.medibarData ? 94 : 24);
