import type { LocationDetails } from '@/helpers/address';

/** The functions by which the screen that has opened the picker acts on its outcome. */
export type PickerCallbacks = {
  goBackCallback?: (place: LocationDetails) => void;
  postEventClickSelectLocation?: (name: string) => void;
  /** The user left without a place, and none was known before. */
  onClickBack?: () => void;
};

// Parameters of a route must be plain data, so the functions wait here and the route carries their key.
const waiting = new Map<string, PickerCallbacks>();
let last = 0;

/** Keeps the functions, and returns the key by which the picker finds them. */
export function keepCallbacks(callbacks: PickerCallbacks) {
  const key = String(++last);
  waiting.set(key, callbacks);
  return key;
}

/** The functions under a key; none after a restart, when the screen that gave them is gone, too. */
export const callbacksFor = (key?: string): PickerCallbacks => waiting.get(key ?? '') ?? {};

export const forgetCallbacks = (key?: string) => void waiting.delete(key ?? '');
