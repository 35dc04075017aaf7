import { createContext, use } from 'react';
import type { EdgeInsets } from 'react-native-safe-area-context';

export const noEdges: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 };

export const WindowEdges = createContext(noEdges);

/**
 * How much of the window the phone keeps for clock, camera and home bar. For what covers the whole window: a screen
 * lies within these edges, and `useSafeAreaInsets` tells it so.
 */
export const useWindowEdges = () => use(WindowEdges);
