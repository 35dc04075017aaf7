/*
 * Shows a row of brands and, beneath it, the deals of the chosen one. useBrandDeals holds the
 * choice: a tap hands the brand to select, and the selected id, products and loading flag that
 * come back redraw both the row and the strip.
 */
import { StyleSheet, View } from 'react-native';
import type { OfferBrand } from '@/common/pharmacyTypes';
import { CachedImage } from '@/components/ui/CachedImage';
import { ScrollView } from '@/components/ui/ScrollView';
import { SectionHeaderComponent } from '@/components/ui/SectionHeaderComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { specialOffersScreen } from '@/config/strings/pharmacy';
import { specialOffersImagesThumbnailUrl } from '@/helpers/pharmacy/images';
import { generateTestID } from '@/helpers/testId';
import { DealList } from './DealList';
import { useBrandDeals } from './useBrandDeals';

/** Brands to choose from, and the products that the chosen one has on offer. */
export function DealsByBrandsSection({ brandsData }: { brandsData: readonly OfferBrand[] }) {
  // The row is drawn from the brands that the hook returns and not from brandsData, so the hook
  // has the last word on which appear and in what order.
  const { brands, selected, products, isLoading, select } = useBrandDeals(brandsData);
  // The strip is left out entirely when there are no products. When products and isLoading come
  // together, the cards keep their place and show spinners for pictures, so the page below does
  // not jump.
  return (
    <View>
      <SectionHeaderComponent sectionTitle="TOP DEALS ON FEATURED BRANDS" style={styles.title} />
      <Text style={styles.hint}>{specialOffersScreen.brandDealsSubHeading}</Text>
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {brands.map((brand) => {
          // The defaults keep replaceAll from failing on a missing key and 'undefined' out of the
          // label. The key is the only source of a spoken brand name here: 'daily-care' with the
          // message 'Up to 20% off' is read as 'daily care Up to 20% off'.
          const { id, image, url_key: key = '', promotional_message: message = '' } = brand;
          // Compared by id, so the choice survives if the hook returns new brand objects.
          const isSelected = id === selected;
          return (
            <Touchable
              key={id}
              {...generateTestID('button-dealsByBrand')}
              accessibilityLabel={`${key.replaceAll('-', ' ')} ${message}`}
              isChosen={isSelected}
              onPress={() => select(brand)}
              style={[styles.brand, isSelected && styles.selected]}
            >
              <CachedImage
                source={{ uri: image ? specialOffersImagesThumbnailUrl(image) : '' }}
                resizeMode="contain"
                style={styles.picture}
              />
              <Text style={[styles.message, isSelected && styles.selectedMessage]}>{message}</Text>
            </Touchable>
          );
        })}
      </ScrollView>
      {products.length > 0 && <DealList products={products} isOfBrand isLoading={isLoading} />}
    </View>
  );
}

/**
 * Each brand has a 3-point bottom border in a clear colour, and choosing one only recolours it.
 * Adding the border on selection would change the height and shift the row.
 */
const styles = StyleSheet.create({
  title: { marginBottom: 4 },
  hint: {
    ...fonts.IBMPlexSansMedium(12),
    lineHeight: 17,
    marginHorizontal: 20,
    color: colors.TEXT_LIGHT_BLUE,
  },
  strip: { gap: 12, paddingHorizontal: 20, paddingVertical: 12 },
  brand: { gap: 6, width: 125, paddingBottom: 8, borderBottomWidth: 3, borderBottomColor: colors.CLEAR },
  selected: { borderBottomColor: colors.APP_YELLOW },
  picture: { alignSelf: 'center', width: 117, height: 59 },
  message: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, textAlign: 'center', color: colors.SHERPA_BLUE },
  selectedMessage: { ...fonts.IBMPlexSansBold(12), color: colors.APP_YELLOW },
});
