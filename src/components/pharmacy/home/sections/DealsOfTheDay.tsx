/*
 * Lays the deals out as a sideways strip under the section's title. Tapping one posts a category
 * click and then opens the listing of its category.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { CachedImage } from '@/components/ui/CachedImage';
import { ScrollView } from '@/components/ui/ScrollView';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { postCategoryClickedEvent } from '../../productCards/hotSellers/events';
import { pictureOfWidth } from './pictureOfWidth';
import type { Deal } from './model';

/** Offers as wide pictures, each of which opens its medicines. */
export function DealsOfTheDay({ title, deals }: { title: string; deals: readonly Deal[] }) {
  const navigation = useNavigation<Navigation>();
  const { width } = useWindowDimensions();
  // Stands after the hooks, whose order must not change between renders, and drops the heading
  // together with the empty strip.
  if (!deals.length) return null;

  function open({ category_id }: Deal) {
    postCategoryClickedEvent(category_id, 'Banner', title, 'Home');
    // A deal carries only a picture and a category, so the listing takes the title of the whole
    // section.
    navigation.navigate(AppRoutes.MedicineListing, { category_id, title });
  }

  // Each picture takes 0.86 of the window so that the next one peeks in: at a width of 400 it is
  // 344 wide, and after the padding of 20 and the gap of 12 there remain 24 of its neighbour. An
  // empty title is filtered out of the label, which then reads "offer 2 of 3" without a leading
  // comma.
  return (
    <View style={styles.section}>
      <SectionHeader leftText={title} />
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {deals.map((deal, index) => (
          <Touchable
            key={index}
            {...generateTestID('button-deals')}
            accessibilityLabel={[title, `offer ${index + 1} of ${deals.length}`].filter(Boolean).join(', ')}
            onPress={() => open(deal)}
          >
            <CachedImage
              source={{ uri: pictureOfWidth(deal.image_url, width) }}
              resizeMode="contain"
              style={{ width: 0.86 * width, height: 144 }}
            />
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 10 },
  strip: { gap: 12, paddingHorizontal: 20, paddingTop: 10 },
});
