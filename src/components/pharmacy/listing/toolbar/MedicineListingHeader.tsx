/*
 * Draws the bar of the medicine pages, with a way back, a title or logo, a search button and the
 * cart link. The arrow and the logo share one handler, so both lead to the same place. The search
 * button hands the products to buy again, read from the store, and the caller's
 * `navSrcForSearchSuccess` to the search screen as route parameters. The cart link gets no props,
 * so its badge counts medicines only.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Header } from '@/components/ui/Header';
import { SearchIcon } from '@/components/ui/icons/SearchIcon';
import { VeloraPharmacyLogo } from '@/components/ui/icons/VeloraPharmacyLogo';
import { fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';
import { takeToHomePage } from '@/helpers/navigation';
import { generateTestID } from '@/helpers/testId';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { CartLink } from './CartLink';

type MedicineListingHeaderProps = {
  movedFrom?: string;
  /** How events name the page from which a search begins. */
  navSrcForSearchSuccess?: string;
  headerTitle?: string;
  /** Shows the pharmacy's logo as the title. */
  showVeloraPharmacyLogo?: boolean;
};

/** Above every page on which medicines are looked for. */
export function MedicineListingHeader(props: MedicineListingHeaderProps) {
  const { movedFrom, navSrcForSearchSuccess, headerTitle, showVeloraPharmacyLogo } = props;
  const navigation = useNavigation<StackNavigation>();
  const { buyAgainProducts } = useSelector(pharmacyHomepageSelector);
  const isEnlarged = useIsEnlarged();

  // Goes home in two cases: after 'registration', even if an earlier screen is on the stack, and
  // where the stack has nothing to go back to. With any other `movedFrom` and a screen beneath, it
  // just returns to that screen.
  function goBack() {
    if (movedFrom === 'registration' || !navigation.canGoBack()) takeToHomePage();
    else navigation.goBack();
  }

  return (
    <Header
      container={styles.bar}
      leftIcon="backArrow"
      onPressLeftIcon={goBack}
      titleComponent={
        showVeloraPharmacyLogo && (
          <Touchable
            {...generateTestID('button-pharmacyLogo')}
            accessibilityLabel="Velora Pharmacy, back"
            onPress={goBack}
            style={!isEnlarged && styles.shifted}
          >
            <VeloraPharmacyLogo resizeMode="contain" style={styles.logo} />
          </Touchable>
        )
      }
      title={headerTitle}
      titleStyle={styles.title}
      rightComponent={
        <View style={styles.buttons}>
          <Touchable
            {...generateTestID('button-search')}
            accessibilityLabel="Search medicines"
            onPress={() =>
              navigation.navigate(AppRoutes.MedicineSearch, {
                alsoBoughtItems: buyAgainProducts,
                navSrcForSearchSuccess,
              })
            }
          >
            <SearchIcon />
          </Touchable>
          <CartLink />
        </View>
      }
    />
  );
}

/**
 * The card style is spread first, so that the zero radius and border after it win. `shifted` draws
 * the logo 70 to the left of its place without moving its neighbours, and is left out on an
 * enlarged page.
 */
const styles = StyleSheet.create({
  // Its shadow falls on the page.
  bar: { ...viewStyles.cardViewStyle, zIndex: 1, borderRadius: 0, borderBottomWidth: 0 },
  title: fonts.IBMPlexSansSemiBold(14),
  shifted: { left: -70 },
  logo: { width: 53, height: 40 },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 20 },
});
