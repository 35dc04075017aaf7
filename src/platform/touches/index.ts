/** A tap so many milliseconds and points from the last one is the second of a double tap. */
const SOON = 400;
const NEAR = 40;

/** Where and when a finger was, as phones and browsers tell it. Keys and screen readers press without a place. */
type Tap = { pageX?: number; pageY?: number; detail?: number; timestamp?: number; timeStamp?: number };

let last = { on: '', x: NaN, y: NaN, at: NaN, goneAt: NaN };

/**
 * Whether the second tap of a double tap has come down on something else than the first: a row that moved up, a page
 * that opened, a button that turned into its opposite. `on` names what was tapped, and its state.
 */
export function isStrayTap(on: string, tap: Tap) {
  const { pageX: x = 0, pageY: y = 0 } = tap;
  if (tap.detail === 0 || (!x && !y)) return false;
  // Not the time by now: a busy phone gets round to a tap much later.
  const at = tap.timestamp ?? tap.timeStamp ?? NaN;
  const isSoon = at - last.at < SOON || performance.now() - last.goneAt < SOON;
  if (isSoon && Math.hypot(x - last.x, y - last.y) < NEAR && on !== last.on) return true;
  last = { on, x, y, at, goneAt: NaN };
  return false;
}

/**
 * Tells that something has gone or changed. A tap at its place right after that was still meant for it, however long ago
 * the first one was.
 */
export function tellGone(on: string) {
  if (on === last.on) last.goneAt = performance.now();
}
