/*
 * Lists the pharmacy's brands one letter at a time. The full list is loaded once and filtered on
 * each render by the letter held in state, so changing tabs needs no new request. Pressing a row
 * logs the event and hands the brand to useCategoryPages, which opens its page.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CategoryTile } from '@/common/pharmacyTypes';
import { AppRoutes } from '@/common/routes';
import { Card } from '@/components/ui/Card';
import { FlatList, type FlatListRef } from '@/components/ui/FlatList';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { Spinner } from '@/components/ui/Spinner';
import { TabsComponent } from '@/components/ui/TabsComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { CommonLogEvent } from '@/platform/logging';
import { MedicineListingHeader } from '../../listing/toolbar/MedicineListingHeader';
import { useCategoryPages } from '../../search/useCategoryPages';
import { brandsUnder, letters } from './model';
import { useAllBrands } from './useAllBrands';

/**
 * Built once outside the component, so the tabs get the same array on every render.
 */
const tabs = letters.map((title) => ({ title }));

/** Every brand of the pharmacy, by its first letter. */
export function ShopByBrand() {
  // Without an answer the list is empty. Only 'loading' shows the spinner, so a load that ends
  // without brands leads to the tabs and the "No data Found!" card.
  const { state, answer: brands = [] } = useAllBrands();
  const [letter, setLetter] = useState('A');
  const list = useRef<FlatListRef<CategoryTile>>(null);
  const { open } = useCategoryPages('SHOP BY BRAND', '');

  // The same list stays mounted for all letters and would keep its offset, leaving the user
  // partway down the new letter. The ref is null until the list is mounted, hence the optional
  // call.
  function choose(title: string) {
    setLetter(title);
    list.current?.scrollToOffset({ offset: 0, animated: true });
  }

  // Row keys join category_id and url_key because brandsUnder lets a brand through with just one
  // of them; either alone could be missing and give several rows the same key.
  return (
    <View style={viewStyles.container}>
      <MedicineListingHeader
        movedFrom="brandPages"
        navSrcForSearchSuccess="shopByBrand"
        headerTitle="SHOP BY BRAND"
      />
      {state === 'loading' ? (
        <Spinner />
      ) : (
        <>
          <TabsComponent
            data={tabs}
            selectedTab={letter}
            onChange={choose}
            scrollable
            selectedTitleStyle={styles.selected}
          />
          <FlatList
            ref={list}
            data={brandsUnder(brands, letter)}
            keyExtractor={({ category_id, url_key }) => `${category_id} ${url_key}`}
            renderItem={({ item, index }) => (
              <BrandRow
                title={item.title}
                onPress={() => {
                  // Not awaited, so opening the brand does not wait for the log.
                  void CommonLogEvent(AppRoutes.ShopByBrand, 'Naviagte to search by brand view');
                  open(item, index);
                }}
              />
            )}
            ListEmptyComponent={<Card heading="Uh oh! :(" description="No data Found!" />}
          />
        </>
      )}
    </View>
  );
}

const BrandRow = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable
    {...generateTestID('button-brand')}
    accessibilityLabel={title}
    onPress={onPress}
    style={styles.row}
  >
    <Text style={styles.title}>{title}</Text>
    <ArrowRight />
  </Touchable>
);

/**
 * The title takes the free width, so a long name wraps instead of pushing the arrow out; a minimum
 * height lets the row grow with it.
 */
const styles = StyleSheet.create({
  selected: fonts.IBMPlexSansSemiBold(16),
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 52,
    marginHorizontal: 20,
  },
  title: { ...fonts.IBMPlexSansMedium(15), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
});
