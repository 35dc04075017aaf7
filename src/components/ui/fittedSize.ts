import { SMALLEST_WIDTH } from './useIsEnlarged';

/** On screens narrower than this, text shrinks with the screen. */
const FULL_WIDTH = 390;

/** What a user has enlarged to read it must not shrink. */
export const fittedSize = (size: number, screenWidth: number) =>
  screenWidth < SMALLEST_WIDTH ? size : size * Math.min(1, screenWidth / FULL_WIDTH);
