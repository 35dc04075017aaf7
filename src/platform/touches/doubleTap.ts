/** Milliseconds. */
export const DOUBLE_TAP = 400;
