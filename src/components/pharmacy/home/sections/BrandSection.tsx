/*
 * Shows a heading and a sideways strip of logo cards. Tapping a card hands the brand and its place
 * in the strip to the `open` of `useCategoryPages`, while "VIEW ALL" navigates to the brand page
 * directly.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import type { CategoryTile } from '@/common/pharmacyTypes';
import { AppRoutes } from '@/common/routes';
import { CachedImage } from '@/components/ui/CachedImage';
import { ScrollView } from '@/components/ui/ScrollView';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { colors, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { useCategoryPages } from '../../search/useCategoryPages';
import { pictureOfWidth } from './pictureOfWidth';

/**
 * `brandsData` may be missing or null, because the caller reads it by key from page data that may
 * not have come.
 */
type BrandSectionProps = { title: string; brandsData?: readonly CategoryTile[] | null };

/** Brands by their logos. */
export function BrandSection({ title, brandsData: brands }: BrandSectionProps) {
  // Both hooks stand above the early return, since React needs the same hooks in the same order at
  // every render, with brands or without.
  const navigation = useNavigation<Navigation>();
  const { open } = useCategoryPages(title, '');
  // Undefined, null and an empty list all end here, so no heading is left standing over an empty
  // strip.
  if (!brands?.length) return null;
  return (
    <View>
      <SectionHeader
        leftText={title}
        rightText="VIEW ALL"
        rightTextStyle={styles.viewAll}
        onPressRightText={() => navigation.navigate(AppRoutes.ShopByBrand)}
      />
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {brands.map((brand, index) => (
          <Touchable
            key={brand.category_id}
            {...generateTestID('button-brand')}
            accessibilityLabel={brand.title || 'Products'}
            onPress={() => open(brand, index)}
            style={styles.card}
          >
            <CachedImage
              source={{ uri: pictureOfWidth(brand.image_url ?? '', 100) }}
              resizeMode="contain"
              style={styles.logo}
            />
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The cards have a fixed size and the logos are fitted with `contain`, so logos of different
 * proportions line up without being cropped or stretched. The category id is the key of a card and
 * must be unique within the strip.
 */
const styles = StyleSheet.create({
  viewAll: { color: colors.TANGERINE_YELLOW },
  strip: { gap: 12, paddingHorizontal: 20, paddingTop: 12, paddingBottom: 16 },
  card: {
    ...viewStyles.cardViewStyle,
    alignItems: 'center',
    justifyContent: 'center',
    width: 152,
    height: 68,
  },
  logo: { width: 80, height: 45 },
});
