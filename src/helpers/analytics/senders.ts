import { CommonBugFender } from '@/platform/logging';
import { cleverTap, firebaseAnalytics, type Attributes } from '@/platform/analytics';
import { attribution } from '@/platform/attribution';
import type { AppsFlyerEvent, CleverTapEvent, FirebaseEvent } from './names';

/** An event that cannot be put together disturbs nobody; with an issue id the failure is recorded. */
export function attempt(send: () => void, issueId?: string) {
  try {
    send();
  } catch (error) {
    if (issueId) void CommonBugFender(issueId, error);
  }
}

/** The map itself, or a copy of one that came out of the store and cannot be changed. */
export const writable = (attributes: Attributes) =>
  Object.isFrozen(attributes) ? { ...attributes } : attributes;

/** The services drop false-like values, so these go out as texts. Changes the caller's map. */
function prepare(attributes: Attributes) {
  const prepared = writable(attributes);
  for (const [key, value] of Object.entries(prepared)) if (!value) prepared[key] = String(value);
  return prepared;
}

export const postCleverTapEvent = (name: CleverTapEvent, attributes: Attributes) =>
  attempt(() => void cleverTap.event(name, prepare(attributes)), 'helperFunctions_postCleverTapEvent');

/** One purchase, with a map for each product. */
export const postCleverTapChargedEvent = (details: Attributes, items: Attributes[]) =>
  attempt(() => void cleverTap.charged(details, items), 'clevertap_charged_event_error');

export const postFirebaseEvent = (name: FirebaseEvent, parameters?: Attributes) =>
  attempt(() => void firebaseAnalytics.event(name, parameters));

export const postAppsFlyerEvent = (name: AppsFlyerEvent, attributes: Attributes) =>
  attempt(() => void attribution.event(name, prepare(attributes)));
