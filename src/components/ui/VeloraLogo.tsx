import { memo } from 'react';
import { CachedImage, type CachedImageProps } from './CachedImage';

export const VeloraLogo = memo(function VeloraLogo({ style, ...props }: CachedImageProps) {
  return (
    <CachedImage
      source={require('@/images/velora_logo.webp')}
      {...props}
      style={[{ width: 77, height: 57 }, style]}
    />
  );
});
