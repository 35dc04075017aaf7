/*
 * Lays out the top of the lab-test home: logo, collection address, cart and account button in one
 * bar, with the search field below. The address block gets its props unchanged, while the cart
 * button combines the cart provider's contents with the page's own context. That context supplies
 * both the city and the way to open the summary, so the header has to stand inside
 * `TestsHomeContext`, as it does in `Tests`.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { AccountButton } from '@/components/ui/AccountButton';
import { Badge } from '@/components/ui/Badge';
import { CartIcon } from '@/components/ui/icons/CartIcon';
import { SearchBar } from '@/components/ui/SearchBar';
import { colors } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { VeloraLogo } from '@/components/ui/VeloraLogo';
import { goTo } from '@/helpers/goTo';
import { calculateDiagnosticCartItems } from '@/helpers/labTests/patients';
import { generateTestID } from '@/helpers/testId';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { cartLabel } from '@/providers/carts';
import { useTestsHome } from '../useTestsHome';
import { LocationBlock, type LocationBlockProps } from './LocationBlock';

/** Where the samples are collected, what is in the cart, and the way to search. */
export function TestsHeader(location: LocationBlockProps) {
  const navigation = useNavigation<Navigation>();
  const { cityId, showSummary } = useTestsHome();
  const { cartItems, patientCartItems } = useDiagnosticsCart();
  // Both lists go into the count. The one number drives the spoken label, the badge and where a
  // tap leads, so these three cannot disagree.
  const count = calculateDiagnosticCartItems(cartItems, patientCartItems).length;

  // With items in the cart the user stays on this page and the summary opens over it; at 0 the tap
  // navigates to the empty cart, which is told the origin and the city.
  const openCart = () =>
    count ? showSummary(true) : navigation.navigate(AppRoutes.EmptyTestsCart, { movedFrom: 'TESTS', cityId });

  return (
    <>
      <View style={styles.bar}>
        <Touchable
          {...generateTestID('button-logo')}
          accessibilityLabel="Velorahub"
          onPress={() => goTo({ name: AppRoutes.TabBar })}
        >
          <VeloraLogo resizeMode="contain" style={styles.logo} />
        </Touchable>
        <View style={styles.location}>
          <LocationBlock {...location} />
        </View>
        <Touchable
          {...generateTestID('button-cart')}
          accessibilityLabel={cartLabel(count)}
          onPress={openCart}
        >
          <CartIcon />
          {count > 0 && <Badge label={count} testID="count" />}
        </Touchable>
        <AccountButton />
      </View>
      <SearchBar
        staticBar
        textTestID="packages"
        onPressSearch={() => navigation.navigate(AppRoutes.SearchTestScene, { sourcePage: 'Home page' })}
        containerStyle={styles.search}
      />
    </>
  );
}

/**
 * The address takes the width the other controls leave, but not less than 90. When even that does
 * not fit, the bar wraps onto another line, and `minHeight` rather than a fixed height lets it
 * grow. Bar and search share the horizontal padding of 16, which keeps their edges aligned.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: 12,
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 6,
    backgroundColor: colors.WHITE,
  },
  logo: { width: 57, height: 37 },
  location: { flex: 1, minWidth: 90 },
  search: { paddingHorizontal: 16, paddingBottom: 12, backgroundColor: colors.WHITE },
});
