/** Where the screen is narrower than this, words shrink with it. */
const FULL_WIDTH = 390;
/** No phone is narrower: it is the page of somebody who has enlarged it to read it. */
const SMALLEST_WIDTH = 320;

export const fittedSize = (size: number, screenWidth: number) =>
  screenWidth < SMALLEST_WIDTH ? size : size * Math.min(1, screenWidth / FULL_WIDTH);
