/** Puts the clock forward by which a second tap is told from a double tap: in tests it stands still otherwise. */
export function passTime(milliseconds = 1000) {
  const now = performance.now.bind(performance);
  performance.now = () => now() + milliseconds;
}
