/*
 * Opens the membership page in the app's web view, passing what the caller supplies along as route
 * parameters.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { AppConfig } from '@/config/AppConfig';

/**
 * Either names the source for analytics or asks to be called back on a chosen plan.
 */
type Opener = { orvanaEventSource?: string } | { isCallback: true; onPlanSelected: () => void };

/** Opens the page about the membership. */
export function useMembershipPage() {
  const navigation = useNavigation<Navigation>();
  return (opener: Opener) =>
    navigation.navigate(AppRoutes.CommonWebView, {
      url: AppConfig.Configuration.ORVANA_CONSULT_URL,
      ...opener,
    });
}
