/** How far the light slides, how long that takes, and how long it rests before. */
export const SHINE = { distance: 300, lasts: 1000, rests: 1500, times: 1000 };
