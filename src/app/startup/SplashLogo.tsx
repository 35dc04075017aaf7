import { Image } from 'react-native';

export const SplashLogo = () => (
  <Image
    source={require('@/images/velora_logo.webp')}
    resizeMode="contain"
    accessibilityLabel="Velora"
    style={{ width: 152, height: 117 }}
  />
);
