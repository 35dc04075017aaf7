/*
 * Draws one doctor as a pressable tile with a round photo, the name and the speciality. It holds
 * no state: the parent passes the doctor and decides what a press does, and only the width comes
 * from the window. Without a photo a small dot takes its place, so the texts stay aligned from
 * tile to tile.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { EllipseBulletPoint } from '@/components/ui/icons/EllipseBulletPoint';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { ConsultedDoctor } from './events';

/**
 * isOnWhite makes the tile itself white; otherwise it gets the tinted background.
 */
type DoctorTileProps = { doctor: ConsultedDoctor; isOnWhite: boolean; onPress: () => void };

export function DoctorTile({ doctor, isOnWhite, onPress }: DoctorTileProps) {
  // The hook follows rotation and resizing. In a window 390 wide a tile takes 390 / 2 - 25 = 170;
  // with the list's padding of 16 and gaps of 10 a third tile starts at 376, so its edge shows
  // that the row scrolls.
  const { width } = useWindowDimensions();
  const { fullName, thumbnailUrl, specialty } = doctor;
  return (
    <Touchable
      {...generateTestID('button-doctorCard')}
      accessibilityLabel={[fullName, specialty?.name].filter(Boolean).join(', ')}
      opacity={0.5}
      onPress={onPress}
      style={[
        styles.tile,
        { width: width / 2 - 25, backgroundColor: isOnWhite ? colors.WHITE : colors.ICE_BERG_FLAT },
      ]}
    >
      <View style={styles.photo}>
        {thumbnailUrl ? (
          <CachedImage source={{ uri: thumbnailUrl }} resizeMode="cover" style={StyleSheet.absoluteFill} />
        ) : (
          <EllipseBulletPoint style={styles.dot} />
        )}
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {fullName}
        </Text>
        <Text numberOfLines={1} style={styles.speciality}>
          {specialty?.name}
        </Text>
      </View>
    </Touchable>
  );
}

/**
 * The photo's radius is half its side, which makes the circle, and overflow clips the image that
 * fills it. The two text lines need 18 + 16 = 34 of the fixed height of 58, so a change of line
 * height must keep within that.
 */
const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 58,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.BORDER_COLOR,
  },
  photo: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    width: 40,
    height: 40,
    borderRadius: 20,
  },
  dot: { width: 8, height: 8 },
  texts: { flex: 1 },
  name: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 18, color: colors.LIGHT_BLUE },
  speciality: { ...fonts.IBMPlexSansRegular(11), lineHeight: 16, color: colors.SHADE_GREY },
});
