/*
 * Shows the lab-test cart while it is empty: a search bar, a picture with a button to the tests,
 * and below them a list of recommended tests. The city is settled first, since both the
 * recommendations and their prices depend on it. The hook for the empty cart then loads the items,
 * and the screen only chooses between a placeholder, the list and nothing at all.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { EmptyTestCartIcon } from '@/components/ui/icons/EmptyTestCartIcon';
import { ScrollView } from '@/components/ui/ScrollView';
import { SearchBar } from '@/components/ui/SearchBar';
import { renderDiagnosticWidgetShimmer } from '@/components/ui/shimmer/labTests';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { AppConfig } from '@/config/AppConfig';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { diagnostics } from '@/config/strings/labTests';
import { DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE, SEARCH_BAR_SOURCE } from '@/config/tables/labTestWords';
import { DIAGNOSTICS_SEARCH_PAGE_SOURCES } from '@/helpers/analytics/names/sources';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { ItemCard } from '../../cards/ItemCard';
import { useEmptyCart } from './useEmptyCart';

/**
 * The city may come as a number or as text; it is turned into a number before use.
 */
export type EmptyTestsCartParams = { movedFrom?: string; cityId?: number | string };

/** The city where the user is, unless the page before knows better. */
function useCity() {
  // The route can be opened without params, hence the optional reads below.
  const { params } = useRoute<RouteProp<{ cart: EmptyTestsCartParams | undefined }>>();
  // An unknown city gives NaN here, which counts as false in the choice below and so falls
  // through.
  const served = Number(useAppCommonData().diagnosticServiceabilityData?.cityId);
  // A city that comes with a deep link is set to 0, so that it loses to the city that is served.
  const given = params?.movedFrom === diagnostics.deeplink ? 0 : Number(params?.cityId);
  // The first usable city wins. With '7' from the page before and 9 served, the answer is 7; if
  // the same params came by a deep link it is 9; with neither, the default from the settings.
  return given || served || AppConfig.Configuration.DIAGNOSTIC_DEFAULT_CITYID;
}

/** The lab-test cart while it holds nothing, and what could go into it. */
export function EmptyTestsCart() {
  const navigation = useNavigation<Navigation>();
  // Decides which of the prices the cards present, so it is passed on to them as the subscription
  // flag.
  const { paysMemberPrices } = useDiagnosticsCart();
  // What is left in prices is isPriced and havePricesFailed, which go to the cards separately:
  // prices that are still on their way are not the same as prices that failed.
  const { recommended, isLoading, ...prices } = useEmptyCart(useCity());
  // The search bar is static, so a press leads to the search screen, which is told where the user
  // came from.
  const search = () =>
    navigation.navigate(AppRoutes.SearchTestScene, {
      sourcePage: DIAGNOSTICS_SEARCH_PAGE_SOURCES.EMPTY_CART_PAGE,
    });
  // The placeholder stands only while the offer loads. After that the heading and the cards appear
  // together, or neither does when there is nothing to recommend, so no heading stands over an
  // empty list.
  return (
    <View style={viewStyles.container}>
      <Header
        title={diagnosticsCartPage.cart}
        leftIcon="backArrow"
        onPressLeftIcon={() => navigation.goBack()}
      />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <SearchBar
          staticBar
          source={SEARCH_BAR_SOURCE.EMPTY_CART}
          placeholder={diagnosticsCartPage.emptySearchPlaceholder}
          onPressSearch={search}
          containerStyle={styles.search}
        />
        <View style={styles.empty}>
          <EmptyTestCartIcon style={styles.picture} />
          <Text style={styles.title}>{diagnosticsCartPage.emptyCart.toUpperCase()}</Text>
          <Button
            title={diagnosticsCartPage.bookLabTest}
            onPress={() => navigation.navigate(AppRoutes.TESTS)}
            style={styles.button}
          />
        </View>
        {isLoading && renderDiagnosticWidgetShimmer(true)}
        {!isLoading && recommended.length > 0 && (
          <View>
            <Text role="heading" aria-level={2} numberOfLines={1} style={styles.heading}>
              {diagnosticsCartPage.emptyCartRecommendedForYou}
            </Text>
            <ItemCard
              data={recommended}
              diagnosticWidgetData={recommended}
              isPriceAvailable={prices.isPriced}
              havePricesFailed={prices.havePricesFailed}
              isOrvanaSubscribed={paysMemberPrices}
              source={DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE.EMPTY_CART_PAGE}
              sourceScreen={AppRoutes.EmptyTestsCart}
              widgetHeading={diagnosticsCartPage.emptyCartRecommendedForYou}
            />
          </View>
        )}
      </ScrollView>
    </View>
  );
}

/**
 * The bottom padding keeps the last card clear of the end of the scrolled content.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  search: { padding: 16, paddingHorizontal: 20, backgroundColor: colors.WHITE },
  empty: { alignItems: 'center', gap: 20, marginVertical: 32 },
  picture: { width: 160, height: 130, resizeMode: 'contain' },
  title: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  button: { width: '60%' },
  heading: { ...fonts.IBMPlexSansBold(14), lineHeight: 20, marginHorizontal: 20, color: colors.SHERPA_BLUE },
});
