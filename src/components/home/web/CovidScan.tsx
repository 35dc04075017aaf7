import { useRoute, type RouteProp } from '@react-navigation/native';
import { SitePage } from '@/components/shared/sitePages/SitePage';
import { usePageAddress } from '@/components/shared/sitePages/usePageAddress';

export type CovidScanParams = { covidUrl?: string; requestMicroPhonePermission?: boolean };

/** Articles, checks and programmes of the web site, for the signed-in user. */
export function CovidScan() {
  const { params } = useRoute<RouteProp<{ CovidScan: CovidScanParams | undefined }>>();
  const { address } = usePageAddress(params?.covidUrl);
  return (
    <SitePage
      address={address}
      userAgent="mobile_app"
      needsMicrophone={params?.requestMicroPhonePermission}
    />
  );
}
