/** Where the screen is narrower than this, words shrink with it. */
const FULL_WIDTH = 390;

export const fittedSize = (size: number, screenWidth: number) => size * Math.min(1, screenWidth / FULL_WIDTH);
