/*
 * Gives the user ways to go on from a cart with nothing to show: a search bar, a button to add
 * medicines and tabs with rows of products. The sections are taken from the homepage response in
 * the store on the first render and then kept. The title of the selected tab is the other piece of
 * state, and it decides which section is handed to HotSellers.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Button } from '@/components/ui/Button';
import { EmptyCartIcon } from '@/components/ui/icons/EmptyCartIcon';
import { WhiteSearchIcon } from '@/components/ui/icons/WhiteSearchIcon';
import { ScrollView } from '@/components/ui/ScrollView';
import { SectionTitleHeader } from '@/components/ui/SectionTitleHeader';
import { TabsComponent } from '@/components/ui/TabsComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { medicine_cart } from '@/config/strings/pharmacy';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { generateTestID } from '@/helpers/testId';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { HotSellers } from './HotSellers';
import { productSections } from './model';

type EmptyPharmacyCartProps = {
  /** False while nobody can tell what the cart holds. */
  isEmpty: boolean;
  /**
   * Where the button leads is the caller's choice; the search bar navigates by itself.
   */
  onPressAddMedicines: () => void;
};

/** Ways to fill a cart that holds nothing. */
export function EmptyPharmacyCart({ isEmpty, onPressAddMedicines }: EmptyPharmacyCartProps) {
  const navigation = useNavigation<StackNavigation>();
  // The two are used differently: buyAgainProducts stays live and goes along to the search with
  // the next press, while the widget response counts on the first render alone.
  const { medicinePageWidgetApiResponse, buyAgainProducts } = useSelector(pharmacyHomepageSelector);
  // What loads later waits for the next time, so that nothing moves under a finger.
  const [sections] = useState(() => productSections(medicinePageWidgetApiResponse));
  // Tabs are told apart by title, so titles must differ: two sections with the same one would both
  // appear under it. Without sections this is undefined, and neither tabs nor products are
  // rendered.
  const [selected, setSelected] = useState(sections[0]?.title);

  // isEmpty governs just the icon and the message; search, button and tabs are offered either way.
  // Only the selected section is mounted, and its key differs from the last one's, so a change of
  // tab starts a new row at its beginning. The row gets no title because the tab already names it,
  // and no category, which leaves out its "VIEW ALL".
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Touchable
        {...generateTestID('button-searchMedicines')}
        onPress={() =>
          navigation.navigate(AppRoutes.MedicineSearch, {
            alsoBoughtItems: buyAgainProducts,
            navSrcForSearchSuccess: 'Empty Cart',
          })
        }
        style={styles.search}
      >
        <Text numberOfLines={1} style={styles.searchText}>
          {medicine_cart.searchMeds}
        </Text>
        <View style={styles.searchIcon}>
          <WhiteSearchIcon />
        </View>
      </Touchable>
      <View style={styles.message}>
        {isEmpty && (
          <>
            <EmptyCartIcon />
            <Text role="status" style={styles.title}>
              {pharmacyStrings.cartIsEmpty}
            </Text>
          </>
        )}
        <Button title={pharmacyStrings.addMedicines} onPress={onPressAddMedicines} style={styles.button} />
      </View>
      {sections.length > 0 && (
        <>
          <SectionTitleHeader title={medicine_cart.beforeYouLeave} />
          <TabsComponent
            scrollable
            data={sections}
            selectedTab={selected}
            onChange={setSelected}
            style={styles.tabs}
          />
        </>
      )}
      {sections
        .filter(({ title }) => title === selected)
        .map(({ sectionKey, products }) => (
          <HotSellers key={sectionKey} title="" products={products} source="Pharmacy Cart" />
        ))}
    </ScrollView>
  );
}

/**
 * The icon's square is 46 high and sets the height of the search bar, 48 with both borders.
 * `overflow: 'hidden'` clips its yellow corners to the bar's rounded ones. The text takes the
 * width left over, so a long one is cut off and does not push the icon out.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: 24 },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    margin: 20,
    borderWidth: 1,
    borderRadius: 8,
    overflow: 'hidden',
    borderColor: colors.LIGHT_BORDER_COLOR,
    backgroundColor: colors.WHITE,
  },
  searchText: {
    ...fonts.IBMPlexSansMedium(14),
    flex: 1,
    paddingLeft: 12,
    color: colors.HOME_SEARCH_PLACEHOLDER,
  },
  searchIcon: {
    width: 46,
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.APP_YELLOW,
  },
  message: { alignItems: 'center', gap: 16, paddingVertical: 20 },
  title: { ...fonts.IBMPlexSansBold(16), color: colors.SHERPA_BLUE },
  button: { width: 200 },
  tabs: { marginTop: 4 },
});
