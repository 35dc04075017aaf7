import { useState } from 'react';
import { Animated, StyleSheet, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { getBannerImageUrl } from '@/helpers/pharmacy/images';

const HEIGHT = 140;
const offsets = [-HEIGHT, 0, HEIGHT, HEIGHT + 1];

/** How far a list has been scrolled, as long as its banner can be seen. */
export function useBannerScroll() {
  const [offset] = useState(() => new Animated.Value(0));
  return {
    offset,
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { y } = nativeEvent.contentOffset;
      if (y <= HEIGHT) offset.setValue(y);
    },
  };
}

type ListingBannerProps = { picture: string; offset: Animated.Value };

/** Grows while the list is pulled down, and lags behind while it is scrolled up. */
export function ListingBanner({ picture, offset }: ListingBannerProps) {
  const translateY = offset.interpolate({
    inputRange: offsets,
    outputRange: [-HEIGHT / 2, 0, HEIGHT * 0.75, HEIGHT * 0.75],
  });
  const scale = offset.interpolate({ inputRange: offsets, outputRange: [2, 1, 0.5, 0.5] });
  return (
    <Animated.View style={[styles.banner, { transform: [{ translateY }, { scale }] }]}>
      <CachedImage source={{ uri: getBannerImageUrl(picture) }} resizeMode="cover" style={styles.picture} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  banner: { height: HEIGHT },
  picture: { width: '100%', height: '100%' },
});
