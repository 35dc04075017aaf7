import { onSignOut } from '@/common/session';

const HALF_MINUTE = 30_000;
const open = new Map<string, number>();
onSignOut(() => open.clear());

/**
 * Several parts of a page may fail together: what an open alert says is not said again.
 * A phone may take a dialog away and tell nobody, so no alert silences others for longer than half a minute.
 */
export function sayOnce(text: string, show: (closed: () => void) => void) {
  if (Date.now() - (open.get(text) ?? 0) < HALF_MINUTE) return;
  open.set(text, Date.now());
  show(() => open.delete(text));
}
