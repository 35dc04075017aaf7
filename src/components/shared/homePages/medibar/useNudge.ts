/*
 * Gives the function that opens a nudge: a link that names a screen is navigated to directly, any
 * other goes to followLink, and then the tap is reported.
 */
import type { Navigation } from '@/common/navigation';
import { useCurrentPatient } from '@/providers/patients';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { nameOf } from '@/helpers/analytics/people';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { followLink } from './followLink';
import { routeOf, type Nudge } from './model';

export function useNudge(navigation: Navigation, navSrc: string) {
  const patient = useCurrentPatient();

  async function follow(link: string) {
    const route = routeOf(link);
    if (route) navigation.navigate(route.name, route.params);
    else await followLink(link);
  }

  // A nudge without a link does nothing and reports nothing. The event comes after the await, so
  // an error thrown on the way leaves no click behind; an address that Linking fails to open is
  // still reported, as followLink swallows that error.
  return async function openNudge({ deeplink, title, buttonTitle }: Nudge) {
    if (!deeplink) return;
    try {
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
