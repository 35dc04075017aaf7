import { Linking } from 'react-native';
import { AppConfig } from '@/config/AppConfig';
import { mayOpenAddress } from '@/helpers/ownHosts';
import { followBanner } from './followBanner';

const findHomeCtaConfig = (id: number) =>
  AppConfig.Configuration.HOME_CTA_CONFIG?.find((entry) => entry.id === id);

/** Does what the operator set for a call to action of home, or else what it does by itself. */
export function getHomeCTAAction(id: number, fallback: () => void) {
  const link = findHomeCtaConfig(id)?.action_deeplink;
  if (link?.startsWith('vudovuderovozi://')) void followBanner({ url: link });
  else if (link && mayOpenAddress(link)) Linking.openURL(link).catch(fallback);
  else fallback();
}
