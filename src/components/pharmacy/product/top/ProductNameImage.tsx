/*
 * Shows the head of the product page: visit statistics, name, badge, pictures and the prescription
 * note. It works before the details have arrived, with placeholders in the places of the name and
 * the pictures. The image paths are turned into full addresses once per render, and the same list
 * feeds both the picture row and the full-screen slider, so the two show the same pictures in the
 * same order.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import type { ProductDetails } from '@/common/pharmacyTypes';
import { AppRoutes } from '@/common/routes';
import { Growth } from '@/components/ui/icons/Growth';
import { MedicineIcon } from '@/components/ui/icons/MedicineIcon';
import { Separator } from '@/components/ui/Separator';
import { renderImageCarouselShimmer, renderPDPComponentsShimmer } from '@/components/ui/shimmer/pharmacy';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { getBannerImageUrl } from '@/helpers/pharmacy/images';
import { imageClicked } from '../events';
import { PictureRow } from './PictureRow';
import { PrescriptionNote } from './PrescriptionNote';

/**
 * Missing details mean that the product is still to come; an empty userVisitsStat hides the
 * statistics block.
 */
type ProductNameImageProps = {
  details?: ProductDetails;
  /** How many people looked at the product or bought it, in words. */
  userVisitsStat: string;
};

/** What the product is called and looks like. */
export function ProductNameImage({ details, userVisitsStat }: ProductNameImageProps) {
  const navigation = useNavigation<Navigation>();
  // An empty name keeps the name placeholder on screen, even when the details are there.
  const name = details?.name ?? '';
  // Empty paths are dropped before addresses are built. Otherwise they would count as pictures,
  // and the icon for a product without any would not appear.
  const addresses = (details?.image ?? []).filter(Boolean).map((path) => getBannerImageUrl(path));

  function openPictures() {
    // Narrows the type for the calls below. The picture row needs at least one address, which can
    // come from details alone.
    if (!details) return;
    imageClicked(details);
    // The slider gets the whole list and no starting index, since PictureRow does not pass on
    // which page was pressed.
    navigation.navigate(AppRoutes.ImageSliderScreen, { images: addresses, heading: name });
  }

  // The picture area has three cases: a placeholder without details, an icon when the details hold
  // no usable image, and the row otherwise. The prescription flag goes through Number, so 1 and
  // "1" both count, while undefined becomes NaN and does not.
  return (
    <View style={styles.area}>
      {!!userVisitsStat && (
        <View>
          <Separator />
          <View style={styles.visits}>
            <Growth style={styles.growth} />
            <Text style={styles.visitsText}>{userVisitsStat}</Text>
          </View>
          <View style={styles.dashes} />
        </View>
      )}
      {name ? (
        <Text role="heading" aria-level={1} style={styles.name}>
          {name}
        </Text>
      ) : (
        renderPDPComponentsShimmer(styles.namePlaceholder)
      )}
      {!!details?.merchandising && (
        <View style={styles.badge}>
          <Text style={styles.badgeText}>{"Velora's Choice"}</Text>
        </View>
      )}
      {!details && renderImageCarouselShimmer(styles.picturePlaceholder)}
      {details && !addresses.length && <MedicineIcon style={styles.noPicture} />}
      {addresses.length > 0 && <PictureRow addresses={addresses} name={name} onPress={openPictures} />}
      {Number(details?.is_prescription_required) === 1 && <PrescriptionNote />}
    </View>
  );
}

/**
 * The area has no horizontal padding because the picture pages are as wide as the window; the
 * name, badge and statistics bring their own insets.
 */
const styles = StyleSheet.create({
  area: { gap: 10, paddingVertical: 12 },
  visits: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: 8, paddingHorizontal: 16 },
  growth: { width: 16, height: 16, resizeMode: 'contain' },
  visitsText: { ...fonts.IBMPlexSansMedium(12), flexShrink: 1, color: colors.SHERPA_BLUE },
  dashes: { borderTopWidth: 1, borderStyle: 'dashed', borderColor: colors.D4_GRAY },
  name: { ...fonts.IBMPlexSansSemiBold(18), lineHeight: 24, marginHorizontal: 16, color: colors.SHERPA_BLUE },
  namePlaceholder: { width: '80%', height: 24, marginHorizontal: 16 },
  badge: {
    alignSelf: 'flex-start',
    marginLeft: 16,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 3,
    backgroundColor: colors.SHERPA_BLUE,
  },
  badgeText: { ...fonts.IBMPlexSansMedium(11), color: colors.WHITE },
  picturePlaceholder: { alignSelf: 'center', width: 200, height: 160, marginBottom: 8 },
  noPicture: { alignSelf: 'center', width: 100, height: 120, resizeMode: 'contain' },
});
