import type { Image, ImageProps } from 'expo-image';
import { memo, useEffect, useState } from 'react';
import { onConnectionChanged } from '@/platform/network';
import { NetworkImage } from './NetworkImage';

export type CachedImageProps = Omit<ImageProps, 'resizeMode'> & {
  resizeMode?: keyof typeof fits;
  ref?: React.Ref<Image>;
};

const fits = { contain: 'contain', cover: 'cover', stretch: 'fill', center: 'scale-down' } as const;

const addressOf = (source: CachedImageProps['source']) =>
  source && typeof source === 'object' && 'uri' in source ? source.uri : undefined;

/** A picture of the application or from the network; those from the network are kept on the device. */
export const CachedImage = memo(function CachedImage({ source, resizeMode, ...props }: CachedImageProps) {
  const address = addressOf(source);
  // The address of a picture that could not be loaded. It is asked for again when the connection is back.
  const [broken, setBroken] = useState<string>();
  useEffect(() => {
    if (!broken) return undefined;
    return onConnectionChanged((isConnected) => isConnected && setBroken(undefined));
  }, [broken]);
  const missing = address === '' || (address !== undefined && address === broken);
  return (
    <NetworkImage
      source={missing ? undefined : source}
      contentFit={resizeMode && fits[resizeMode]}
      cachePolicy="memory-disk"
      // Without a text of its own a picture is decoration.
      accessibilityLabel=""
      // A recycled row must not show the person who was there before.
      recyclingKey={address}
      {...props}
      onError={(event) => {
        setBroken(address);
        props.onError?.(event);
      }}
      testID="button-image"
    />
  );
});

export default CachedImage;
