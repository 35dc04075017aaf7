/*
 * Draws a heading and, beneath it, a strip that scrolls sideways with a rounded tile and a caption
 * for each category. The tiles stand in the order in which the categories arrive: nothing is
 * sorted or fetched here, and no state is kept. A press on a tile pushes the medicine listing of
 * that category onto the navigation stack.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { StackNavigation } from '@/common/navigation';
import type { CategoryTile } from '@/common/pharmacyTypes';
import { AppRoutes } from '@/common/routes';
import { CachedImage } from '@/components/ui/CachedImage';
import { ScrollView } from '@/components/ui/ScrollView';
import { SectionHeaderComponent } from '@/components/ui/SectionHeaderComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { getBannerImageUrl } from '@/helpers/pharmacy/images';
import { generateTestID } from '@/helpers/testId';

/**
 * The category_id is both the React key and what the listing is opened with, so it must differ
 * from tile to tile. A category without a title is announced and opened as 'Products', while its
 * caption stays empty. One without an image_url gets an empty uri and skips getBannerImageUrl.
 */
export function DealsByCategorySection({ categoryData }: { categoryData: readonly CategoryTile[] }) {
  const navigation = useNavigation<StackNavigation>();
  return (
    <View>
      <SectionHeaderComponent sectionTitle="DEALS BY CATEGORY" />
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {categoryData.map(({ category_id, title, image_url: picture }) => (
          <View key={category_id} style={styles.category}>
            <Touchable
              {...generateTestID('button-image')}
              accessibilityLabel={title || 'Products'}
              onPress={() =>
                navigation.push(AppRoutes.MedicineListing, { category_id, title: title || 'Products' })
              }
              style={styles.tile}
            >
              <CachedImage
                source={{ uri: picture ? getBannerImageUrl(picture) : '' }}
                resizeMode="contain"
                style={styles.picture}
              />
            </Touchable>
            <Text style={styles.title}>{title}</Text>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The tile's radius of 38 is half its width of 76, which rounds its ends fully.
 */
const styles = StyleSheet.create({
  strip: { gap: 14, paddingHorizontal: 20 },
  category: { alignItems: 'center', gap: 6, width: 80 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 76,
    height: 71,
    borderRadius: 38,
    backgroundColor: colors.CARD_BG,
  },
  picture: { width: 45, height: 35 },
  title: { ...fonts.IBMPlexSansMedium(12), lineHeight: 16, textAlign: 'center', color: colors.SHERPA_BLUE },
});
