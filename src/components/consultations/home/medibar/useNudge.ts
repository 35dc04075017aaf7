/*
 * Gives the handler that follows the link of a nudge and then posts the click to CleverTap. A link
 * is tried as a route first, then as an own link, and last as an address that mayOpenAddress has
 * to accept.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { Linking } from 'react-native';
import { useCurrentPatient } from '@/providers/patients';
import { StorageKeys } from '@/common/storageKeys';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { nameOf } from '@/helpers/analytics/people';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { navigateBannerCTAActions } from '@/helpers/home/bannerActions';
import { mayOpenAddress } from '@/helpers/ownHosts';
import { storage } from '@/platform/storage';
import { store } from '@/store/store';
import { isOwnLink, routeOf, type Nudge } from './model';

export type Navigation = Pick<NavigationProp<ParamListBase>, 'navigate'>;

export function useNudge(navigation: Navigation, navSrc: string) {
  const patient = useCurrentPatient();

  async function follow(link: string) {
    const route = routeOf(link);
    if (route) return navigation.navigate(route.name, route.params);
    if (isOwnLink(link)) {
      // A failed read counts as null, so the link is still followed.
      const isOrvanaMember = await storage.get(StorageKeys.isOrvanaMember).catch(() => null);
      const { isOrvanaMembershipExpired } = store.getState().orvanaMembership;
      return navigateBannerCTAActions({ url: link }, { isOrvanaMember, isOrvanaMembershipExpired });
    }
    // openURL is not awaited, so its failure is swallowed here and does not reach openNudge. A
    // link that mayOpenAddress refuses opens nothing, but the click is still posted.
    if (mayOpenAddress(link)) Linking.openURL(link).catch(() => {});
  }

  return async function openNudge({ deeplink, title, buttonTitle }: Nudge) {
    if (!deeplink) return;
    try {
      // Has to come before the event: if following the link throws, no click is posted.
      await follow(deeplink);
      postCleverTapEvent(CleverTapEventName.MEDIBAR_EVENT_CLICKED, {
        'Patient name': nameOf(patient),
        'Patient UHID': patient?.uhid,
        'Patient gender': patient?.gender,
        'Mobile Number': patient?.mobileNumber,
        'Customer ID': patient?.id,
        'Page name': navSrc,
        title,
        deeplink,
        CTA: buttonTitle,
      });
    } catch {
      // The bar stays, and can be tapped again.
    }
  };
}
