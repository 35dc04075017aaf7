/*
 * Draws the logo 152 by 117, scaled to fit without cropping.
 */
import { Picture } from '@/components/ui/Picture';

export const SplashLogo = () => (
  <Picture
    source={require('@/images/velora_logo.webp')}
    resizeMode="contain"
    accessibilityLabel="Velora"
    style={{ width: 152, height: 117 }}
  />
);
