import type { ComponentProps } from 'react';
import { Image } from 'react-native';
import { target } from '@/platform/os';

export function SplashLogo({ style, ...props }: ComponentProps<typeof Image>) {
  return (
    <Image
      source={require('@/images/velora_logo.webp')}
      resizeMode="contain"
      accessibilityLabel="Velora"
      {...props}
      style={style ?? { width: 152, height: 117, marginTop: target === 'android' ? 12 : 0 }}
    />
  );
}
