/*
 * Draws the round doctor photo, or a placeholder when there is no address, in a fixed area behind
 * the scrolling page. It keeps no scroll state of its own: opacity and vertical shift are both
 * derived from the animated value passed in.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { DoctorPlaceholderImage } from '@/components/ui/icons/DoctorPlaceholderImage';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { colors } from '@/components/ui/theme';

/**
 * Exported because the page pads its content by the same amount; the first section then starts
 * just below the photo.
 */
export const PHOTO_AREA = 160;
const SCROLL = [0, 180];

type HeaderPhotoProps = { address?: string | null; hasMemberPrice: boolean; scrolled: Animated.Value };

/** Lies behind the page, which scrolls over it while it fades. */
export function HeaderPhoto({ address, hasMemberPrice, scrolled }: HeaderPhotoProps) {
  // Maps the scroll offset to a style value. At 90, half of the 0 to 180 range, opacity is 0.5 and
  // the shift is -52.5. Clamping holds the end values, so pulling down past the top neither
  // enlarges the shift nor moves the photo down.
  const follow = (outputRange: number[]) =>
    scrolled.interpolate({ inputRange: SCROLL, outputRange, extrapolate: 'clamp' });
  return (
    <Animated.View
      pointerEvents="none"
      style={[styles.area, { opacity: follow([1, 0]), transform: [{ translateY: follow([0, -105]) }] }]}
    >
      {address ? (
        <View>
          <CachedImage source={{ uri: address }} resizeMode="cover" style={styles.photo} />
          {hasMemberPrice && <OrvanaLogo style={styles.logo} />}
        </View>
      ) : (
        <DoctorPlaceholderImage style={styles.photo} />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: PHOTO_AREA,
    alignItems: 'center',
    justifyContent: 'center',
  },
  photo: { width: 140, height: 140, borderRadius: 70, backgroundColor: colors.WHITE },
  logo: { position: 'absolute', right: 0, bottom: 6, width: 44, height: 26 },
});
