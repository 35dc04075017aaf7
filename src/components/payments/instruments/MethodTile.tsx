/*
 * Draws one payment method as a pressable tile, its logo above its name. Whether the method is
 * down is asked once, and the answer both blocks the press and dims the tile. A frame around the
 * logo is optional and brings a wider tile and a slightly larger logo.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { PaymentMethod } from '@/components/shared/payment/types';
import CachedImage from '@/components/ui/CachedImage';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { isDown } from './outages';

type MethodTileProps = {
  testID: string;
  method: PaymentMethod;
  /** The logo stands in a box of its own. */
  isFramed?: boolean;
  onPress: () => void;
  /**
   * Applied last, so it overrides the tile's own styles, even the dimming.
   */
  style?: StyleProp<ViewStyle>;
};

/** A bank or an app as a logo with its name below; one that is down cannot be chosen. */
export function MethodTile({ testID, method, isFramed, onPress, style }: MethodTileProps) {
  // Only a method that is down is blocked; the tile shows no sign of a lesser outage.
  const isUnusable = isDown(method);
  return (
    <Touchable
      {...generateTestID(testID)}
      disabled={isUnusable}
      opacity={0.5}
      onPress={onPress}
      style={[styles.tile, isFramed && styles.wide, isUnusable && styles.dimmed, style]}
    >
      <View style={isFramed && styles.frame}>
        <CachedImage
          source={{ uri: method.image_url ?? '' }}
          resizeMode="contain"
          style={isFramed ? styles.framedLogo : styles.logo}
        />
      </View>
      <Text numberOfLines={2} style={styles.name}>
        {method.payment_method_name}
      </Text>
    </Touchable>
  );
}

/**
 * Framed sizes fit together: a 64 wide tile leaves 8 on either side of the 48 frame, whose 1 wide
 * borders leave 46 inside for the 37 logo.
 */
const styles = StyleSheet.create({
  tile: { width: 60, alignItems: 'center', gap: 6 },
  wide: { width: 64 },
  dimmed: { opacity: 0.5 },
  frame: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.D4_GRAY,
  },
  logo: { width: 35, height: 35 },
  framedLogo: { width: 37, height: 37 },
  name: { ...fonts.IBMPlexSansMedium(12), lineHeight: 16, textAlign: 'center', color: colors.SHERPA_BLUE },
});
