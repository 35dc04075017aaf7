/*
 * Shows a titled strip of category tiles that scrolls sideways. A press hands the category and its
 * position to `useCategoryPages`, which opens the page and reports through `opening` which tile is
 * busy. That tile then shows a spinner in place of its picture.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { CategoryTile } from '@/common/pharmacyTypes';
import { CachedImage } from '@/components/ui/CachedImage';
import { ScrollView } from '@/components/ui/ScrollView';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { productsThumbnailUrl } from '@/helpers/pharmacy/images';
import { generateTestID } from '@/helpers/testId';
import { useCategoryPages } from './useCategoryPages';

type CategoriesProps = { title: string; categories?: readonly CategoryTile[] | null };

/** Categories side by side. Each opens its brand page, if it has one, or its medicines. */
export function Categories({ title: heading, categories }: CategoriesProps) {
  // Called before the early return below, because hooks have to run in the same order on every
  // render, also when there are no categories yet.
  const { open, opening } = useCategoryPages(heading);
  // Leaves out the heading as well, for null, undefined and an empty list alike.
  if (!categories?.length) return null;

  // `opening` is compared with the index by `===`, so the first tile, at 0, can be busy too. The
  // key joins id and title, so tiles that share just one of them stay distinct. A category without
  // a picture keeps its empty box, which holds the titles in line.
  return (
    <View>
      <SectionHeader leftText={heading} />
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {categories.map((category, index) => (
          <Touchable
            key={`${category.category_id} ${category.title}`}
            {...generateTestID('button-Category')}
            accessibilityLabel={category.title || 'Products'}
            aria-busy={opening === index}
            onPress={() => open(category, index)}
            style={styles.card}
          >
            <View style={styles.picture}>
              {opening === index ? (
                <ActivityIndicator size="large" color="#FC9916" />
              ) : (
                !!category.image_url && (
                  <CachedImage
                    source={{ uri: `${productsThumbnailUrl(category.image_url)}?imwidth=100` }}
                    resizeMode="contain"
                    style={StyleSheet.absoluteFill}
                  />
                )
              )}
            </View>
            <Text numberOfLines={2} style={styles.title}>
              {category.title}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Of a card's 156, the padding takes 24, the picture 40 and the gap 10, which leaves 82 for the
 * title if the shared card style adds no border. Two title lines of 18 fit the height of 68.
 */
const styles = StyleSheet.create({
  strip: { gap: 12, paddingHorizontal: 20, paddingTop: 12, paddingBottom: 16 },
  card: {
    ...viewStyles.cardViewStyle,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    width: 156,
    height: 68,
    paddingHorizontal: 12,
    borderRadius: 12,
  },
  picture: { width: 40, height: 40, justifyContent: 'center' },
  title: { ...fonts.IBMPlexSansMedium(14), flex: 1, lineHeight: 18, color: colors.LIGHT_BLUE },
});
