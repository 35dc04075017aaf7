/** On screens narrower than this, text shrinks with the screen. */
const FULL_WIDTH = 390;
/** No phone is narrower than this: a user has enlarged the page to read it, so its text must not shrink. */
const SMALLEST_WIDTH = 320;

export const fittedSize = (size: number, screenWidth: number) =>
  screenWidth < SMALLEST_WIDTH ? size : size * Math.min(1, screenWidth / FULL_WIDTH);
