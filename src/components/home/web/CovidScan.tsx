import { useRoute, type RouteProp } from '@react-navigation/native';
import { usePageAddress } from '@/components/membership/webView/usePageAddress';
import { SitePage } from './SitePage';

type CovidScanParams = { covidUrl?: string; requestMicroPhonePermission?: boolean };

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
