/**
 * Milliseconds, shared by both versions of `useShine`; a slide must end before the next begins.
 */
export const SHINE_EVERY = 3100;
export const SHINE_LASTS = 2000;
