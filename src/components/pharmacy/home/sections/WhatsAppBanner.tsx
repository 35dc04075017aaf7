/*
 * Mounts the chat banner if the configuration allows it, and reports its position to the page.
 */
import { View } from 'react-native';
import { useConfiguration } from '@/config/useConfiguration';
import { WhatsappRedirectionBanner } from './WhatsappRedirectionBanner';

type WhatsAppBannerProps = {
  /** Called at every layout with whether something stands above the banner. */
  setShowWhatsappRedirectionIcon: (isShown: boolean) => void;
};

export function WhatsAppBanner({ setShowWhatsappRedirectionIcon }: WhatsAppBannerProps) {
  // With the banner switched off no view is laid out, so the callback is not called from here at
  // all.
  if (!useConfiguration().WHATSAPP_TO_ORDER.bannerVisibility) return null;
  return (
    <View onLayout={({ nativeEvent }) => setShowWhatsappRedirectionIcon(nativeEvent.layout.y > 0)}>
      <WhatsappRedirectionBanner />
    </View>
  );
}
