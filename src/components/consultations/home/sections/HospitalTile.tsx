/*
 * Draws one hospital as a pressable row with a picture or icon, its name, its address and, where
 * known, its distance. The parent decides the width, whether the tile is compact and what a press
 * does. The compact form is lower, has a smaller picture and leaves out the distance.
 */
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { HospitalIcon } from '@/components/ui/icons/HospitalIcon';
import { LocationBlue } from '@/components/ui/icons/LocationBlue';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import type { GET_HOSPITAL_BY_LOCATION } from '@/graphql/documents/consultations/discovery';
import type { ResultOf } from '@/graphql/graphql';
import { getHospitalLocation } from '@/helpers/consultations/hospitals';
import { generateTestID } from '@/helpers/testId';

type Hospitals = NonNullable<ResultOf<typeof GET_HOSPITAL_BY_LOCATION>['getHospitalByLocation']>['hospitals'];
/**
 * A hospital with the nulls of the query's list and entries ruled out, shared with the card that
 * lays out the tiles.
 */
export type Hospital = NonNullable<NonNullable<Hospitals>[number]>;

type HospitalTileProps = { hospital: Hospital; width: number; isCompact: boolean; onPress: () => void };

export function HospitalTile({ hospital, width, isCompact, onPress }: HospitalTileProps) {
  const { name, imageUrl, distance } = hospital;
  // The visible line uses this as it comes, while the label trims it, so that an address of
  // nothing but spaces is dropped instead of being read as an empty part.
  const address = getHospitalLocation(hospital);
  // There is no distance until the user has given a place.
  const way = !isCompact && distance != null && distance >= 0 ? `${distance} km away` : '';
  // A distance of 0 still reads "0 km away", whereas a missing or negative one gives no text. The
  // `!!` before `way` matters: an empty string left as a direct child of a View can raise an error
  // in React Native, while false draws nothing.
  return (
    <Touchable
      {...generateTestID('button-hospitalCard')}
      accessibilityLabel={[name, address.trim(), way].filter(Boolean).join(', ')}
      opacity={0.5}
      onPress={onPress}
      style={[styles.tile, isCompact && styles.compact, { width }]}
    >
      <View style={[styles.picture, isCompact && styles.smallPicture]}>
        {imageUrl ? (
          <CachedImage source={{ uri: imageUrl }} resizeMode="cover" style={StyleSheet.absoluteFill} />
        ) : (
          <HospitalIcon style={styles.icon} />
        )}
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text numberOfLines={1} style={styles.address}>
          {address}
        </Text>
        {!!way && (
          <View style={styles.way}>
            <LocationBlue style={styles.pin} />
            <Text style={styles.address}>{way}</Text>
          </View>
        )}
      </View>
    </Touchable>
  );
}

/**
 * The picture has to fit the tile's fixed height: 70 within 90, or 50 within 68 when compact.
 * `compact` and `smallPicture` work only because they come after the base styles in the arrays.
 * The icon is sized in percent and so follows either picture size.
 */
const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 90,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.BORDER_COLOR,
    backgroundColor: colors.WHITE,
  },
  compact: { height: 68 },
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    width: 70,
    height: 70,
    borderRadius: 6,
  },
  smallPicture: { width: 50, height: 50 },
  icon: { width: '100%', height: '100%' },
  texts: { flex: 1, gap: 2 },
  name: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.LIGHT_BLUE },
  address: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: colors.SHADE_GREY },
  way: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  pin: { width: 12, height: 12 },
});
