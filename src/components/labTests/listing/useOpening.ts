/*
 * Does the side work of opening the listing: it refreshes the membership for users who come by a
 * deep link, tags the screen, fills the category list of the cart and reports the view.
 */
import { useEffect, useEffectEvent } from 'react';
import { useMembershipRefresh } from '@/components/shared/plans/loads/useMembershipRefresh';
import { diagnostics } from '@/config/strings/labTests';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { fetchDiagnosticWidgets } from '@/helpers/labTests/widgets';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { reportViewed } from './events';
import type { ListingParams } from './params';

/** What the listing needs around it, once when it opens. */
export function useOpening(params: ListingParams, cityId: number) {
  const { categoryList, setCategoryList } = useDiagnosticsCart();
  const city = useAppCommonData().diagnosticServiceabilityData?.city;
  useMembershipRefresh(
    params.movedFrom === diagnostics.deeplink,
    'Diagnositic_Landing_Page_Tests_GetSubscriptionsOfUserByStatus',
  );

  // An effect event reads the current params and city without making them dependencies, so a later
  // change of city neither fetches nor reports again. Categories already in the cart are kept.
  const open = useEffectEvent(() => {
    tagScreenForUxCam(uxCamScreenName.diagTestListingPage);
    if (!categoryList.length) void fetchDiagnosticWidgets(cityId, setCategoryList);
    reportViewed(params, city);
  });
  useEffect(() => open(), []);
}
