/*
 * Reads an address from the route, has the user's token and number added to it, and hands it to
 * the shared site page. Until the token request has ended, that address is undefined.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { SitePage } from '@/components/shared/sitePages/SitePage';
import { useSignedInAddress } from './useSignedInAddress';

export type CovidScanParams = { covidUrl?: string; requestMicroPhonePermission?: boolean };

/** Articles, checks and programmes of the web site, for the signed-in user. */
export function CovidScan() {
  const { params } = useRoute<RouteProp<{ CovidScan: CovidScanParams | undefined }>>();
  return (
    <SitePage
      address={useSignedInAddress(params?.covidUrl)}
      userAgent="mobile_app"
      needsMicrophone={params?.requestMicroPhonePermission}
    />
  );
}
