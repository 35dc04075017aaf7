/*
 * Shows a doctor's round photo, or a placeholder without an address, and marks doctors with a
 * price for members by a ring and a logo.
 */
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { DoctorPlaceholderImage } from '@/components/ui/icons/DoctorPlaceholderImage';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';

/**
 * A bundled picture is a number to React Native, so it is passed as the source directly, unlike
 * the photo with its uri.
 */
const ring = require('@/images/consult/doctor_ring.webp') as number;

type DoctorPhotoProps = {
  address?: string | null;
  /** Members pay less or get something back: a ring tells so. */
  hasMemberPrice: boolean;
  /**
   * Turns off the logo alone; the ring still follows hasMemberPrice.
   */
  hasLogo?: boolean;
};

export function DoctorPhoto({ address, hasMemberPrice, hasLogo = true }: DoctorPhotoProps) {
  return (
    <View style={styles.column}>
      <View style={styles.frame}>
        {hasMemberPrice && <CachedImage source={ring} style={StyleSheet.absoluteFill} />}
        {address ? (
          <CachedImage source={{ uri: address }} resizeMode="cover" style={styles.photo} />
        ) : (
          <DoctorPlaceholderImage style={styles.photo} />
        )}
      </View>
      {hasMemberPrice && hasLogo && <OrvanaLogo style={styles.logo} />}
    </View>
  );
}

/**
 * The frame of 73 leaves 3.5 points around the photo of 66, which is where the ring shows. The
 * radius is half the photo's size, and the negative margin pulls the logo up over the frame's
 * edge.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  frame: { width: 73, height: 73, alignItems: 'center', justifyContent: 'center' },
  photo: { width: 66, height: 66, borderRadius: 33 },
  logo: { width: 40, height: 24, marginTop: -8 },
});
