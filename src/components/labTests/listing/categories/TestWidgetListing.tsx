/*
 * Shows the categories of one lab-test section as a grid of tiles, each opening the test listing
 * for its category. The params and the city go into `useCategories`, which yields the section, its
 * title and a load state; these decide between the grid, a card that says nothing was found or the
 * load failed, and the spinner. The scroll position reaches the call-to-order panel through one
 * shared flag.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { generateTestID } from '@/helpers/testId';
import { nameFormater } from '@/helpers/text';
import { TestListingHeader } from '../header/TestListingHeader';
import { NoTestsCard } from '../../NoTestsCard';
import { PageCallToOrder } from '../../callToOrder/PageCallToOrder';
import { useLabTestCity } from '../../place/useLabTestCity';
import { itemsOf, TILES_IN_ROW } from '../../home/sections/model';
import { CategoryPicture } from '../../home/sections/WidgetCard';
import { useCategories, useCategoriesParams } from './useCategories';

/** All categories of a section of the lab tests, such as organs or health concerns. */
export function TestWidgetListing() {
  const navigation = useNavigation<Navigation>();
  const params = useCategoriesParams();
  // Without a city a link has nothing to load by, and the call-to-order panel below stays away.
  const cityId = useLabTestCity(params.cityId);
  const { widget, title, state, isFromLink } = useCategories(params, cityId);
  // The first scroll event makes the panel small. Scrolling back up does not enlarge it again;
  // only the panel can, through the setter it gets as `resize`.
  const [isCallSmall, setIsCallSmall] = useState(false);
  // Takes the raw title of the category, not the formatted one on the tile. After a link the
  // listing is told that it was opened from the lab-test home, so the link itself is not passed on
  // as its origin.
  const open = (widgetName?: string) =>
    navigation.navigate(AppRoutes.TestListing, {
      widgetName,
      movedFrom: isFromLink ? AppRoutes.Tests : AppRoutes.TestWidgetListing,
      // Given so that the listing knows that `widgetName` is the name of a category.
      data: widget,
      cityId,
    });
  // `loaded` without a widget means that no section fits the name, which differs from `failed`:
  // the first keeps the card's default text, the second says that something went wrong.
  return (
    <View style={styles.page}>
      <TestListingHeader headerText={nameFormater(title, 'upper')} />
      <View style={styles.body}>
        {state === 'loaded' && !widget && <NoTestsCard />}
        {state === 'failed' && <NoTestsCard text={common.somethingWentWrong} />}
        {widget && (
          <ScrollView
            onScroll={() => setIsCallSmall(true)}
            scrollEventThrottle={100}
            contentContainerStyle={styles.grid}
          >
            {itemsOf(widget).map(({ itemTitle, itemIcon }, index) => {
              // Only for display and the accessibility label. `onPress` keeps `itemTitle`, since
              // the listing gets the name as the section spells it.
              const name = nameFormater(itemTitle);
              // The key is the tile's position, so two categories with the same title do not
              // clash.
              return (
                <Touchable
                  key={index}
                  {...generateTestID('button-category')}
                  accessibilityLabel={name}
                  onPress={() => open(itemTitle)}
                  style={styles.cell}
                >
                  <CategoryPicture address={itemIcon} width={40} />
                  <Text numberOfLines={2} ellipsizeMode="tail" style={styles.name}>
                    {name}
                  </Text>
                </Touchable>
              );
            })}
          </ScrollView>
        )}
        {!!cityId && (
          <PageCallToOrder
            pageId="TESTLISTING"
            cityId={cityId}
            sectionName={params.data?.diagnosticWidgetTitle || params.widgetName}
            isSmall={isCallSmall}
            resize={setIsCallSmall}
          />
        )}
      </View>
      <Spinner visible={state === 'loading'} />
    </View>
  );
}

/**
 * The cell width comes from the number of tiles in a row: four would give 25% each. Padding and
 * border count within that width, so a row fills exactly; a gap or margin between cells would push
 * the last one onto the next row.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.WHITE },
  body: { flex: 1 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingBottom: 80 },
  cell: {
    alignItems: 'center',
    gap: 6,
    width: `${100 / TILES_IN_ROW}%`,
    paddingHorizontal: 4,
    paddingVertical: 12,
    borderWidth: 0.5,
    borderColor: colors.LIGHT_PALE_GREY,
  },
  name: { ...fonts.IBMPlexSansMedium(12), lineHeight: 16, textAlign: 'center', color: colors.SHERPA_BLUE },
});
