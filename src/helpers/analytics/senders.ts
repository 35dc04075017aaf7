import { CommonBugFender } from '@/helpers/logging';
import { cleverTap, firebaseAnalytics, type Attributes } from '@/platform/analytics';
import { attribution } from '@/platform/attribution';
import type { AppsFlyerEvent, CleverTapEvent, FirebaseEvent } from './names';

/**
 * The services drop false-like values, so these go out as texts. The caller's map holds them too, unless it
 * is frozen.
 */
function prepare(attributes: Attributes) {
  const prepared = Object.isFrozen(attributes) ? { ...attributes } : attributes;
  for (const [key, value] of Object.entries(prepared)) if (!value) prepared[key] = String(value);
  return prepared;
}

export function postCleverTapEvent(name: CleverTapEvent, attributes: Attributes) {
  try {
    void cleverTap.event(name, prepare(attributes));
  } catch (error) {
    void CommonBugFender('helperFunctions_postCleverTapEvent', error);
  }
}

/** One purchase, with a map for each product. */
export function postCleverTapChargedEvent(details: Attributes, items: Attributes[]) {
  try {
    void cleverTap.charged(details, items);
  } catch (error) {
    void CommonBugFender('clevertap_charged_event_error', error);
  }
}

export function postFirebaseEvent(name: FirebaseEvent, parameters?: Attributes) {
  try {
    void firebaseAnalytics.event(name, parameters);
  } catch {
    // An event that cannot be sent is lost.
  }
}

export function postAppsFlyerEvent(name: AppsFlyerEvent, attributes: Attributes) {
  try {
    void attribution.event(name, prepare(attributes));
  } catch {
    // As above.
  }
}
