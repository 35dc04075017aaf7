/*
 * Sends the listing's events: the one on list or grid view goes to CleverTap alone, a viewed
 * category to CleverTap, AppsFlyer and Firebase, each with its own shallow copy of the attributes.
 */
import { postAppsFlyerEvent, postCleverTapEvent, postFirebaseEvent } from '@/helpers/analytics/senders';
import type { Attributes } from '@/platform/analytics';

export const MedicineListingEvents = {
  categoryListGridView: (attributes: Attributes) => postCleverTapEvent('Listing view', attributes),

  categoryPageViewed(attributes: Attributes) {
    postCleverTapEvent('Pharmacy Category Viewed', { ...attributes });
    postAppsFlyerEvent('CategoryPageViewed', { ...attributes });
    postFirebaseEvent('CategoryPageViewed', { ...attributes });
  },
};
