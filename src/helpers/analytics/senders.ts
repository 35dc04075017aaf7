import { cleverTap, firebaseAnalytics, type Attributes } from '@/platform/analytics';
import { attribution } from '@/platform/attribution';
import { CommonBugFender } from '@/helpers/logging';

/** The services drop false-like values, so these go out as texts. Changes the caller's map. */
function prepare(attributes: Attributes) {
  for (const [key, value] of Object.entries(attributes)) if (!value) attributes[key] = String(value);
  return attributes;
}

export function postCleverTapEvent(name: string, attributes: Attributes) {
  try {
    void cleverTap.event(name, prepare(attributes));
  } catch (error) {
    void CommonBugFender('helperFunctions_postCleverTapEvent', error);
  }
}

export function postFirebaseEvent(name: string, parameters?: Attributes) {
  try {
    void firebaseAnalytics.event(name, parameters);
  } catch {
    // An event that cannot be sent is lost.
  }
}

export function postAppsFlyerEvent(name: string, attributes: Attributes) {
  try {
    void attribution.event(name, prepare(attributes));
  } catch {
    // As above.
  }
}
