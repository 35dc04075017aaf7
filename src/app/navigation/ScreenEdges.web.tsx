import type { PropsWithChildren } from 'react';

/** A browser keeps its own bars outside of the page. */
export const ScreenEdges = ({ children }: PropsWithChildren) => children;
