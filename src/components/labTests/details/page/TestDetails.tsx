/*
 * Puts the details page together around one item. The outer component reads the route params,
 * finds the city and draws the header; the inner one is mounted only when there is a city, so its
 * loads have a city id from the start. There useTestDetails builds one page object, which the
 * content and the bottom bar share, so both work on the same item and cart. Whether the telephone
 * button is small is kept in the inner component, because scrolling in one child changes it for
 * another.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { Breadcrumb } from '@/components/ui/Breadcrumb';
import { renderDiagnosticTestDetailShimmer } from '@/components/ui/shimmer/labTests';
import { colors } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { diagnostics, diagnosticsDetails } from '@/config/strings/labTests';
import { TEST_LISTING_HEADER_SOURCE } from '@/config/tables/labTestWords';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { TestListingHeader } from '../../listing/header/TestListingHeader';
import { leaveFor } from '../../listing/header/useHeaderWays';
import { NoTestsCard } from '../../NoTestsCard';
import { orderInChange } from '../../orderInChange';
import { RatingRequest } from '../../orders/ratingRequest/RatingRequest';
import { useOrderToRate } from '../../orders/ratingRequest/useOrderToRate';
import { ExpressSlotStrip } from '../../place/ExpressSlotStrip';
import { useLabTestCity } from '../../place/useLabTestCity';
import { givenItemId, useDetailsParams, type TestDetailsParams } from '../data/params';
import { useTrail } from '../data/useTrail';
import { BottomBar } from './BottomBar';
import { CallToOrder } from './CallToOrder';
import { DetailsContent } from './DetailsContent';
import { useTestDetails } from './useTestDetails';

/** A lab test or a package: what it tells, what it costs and how it comes into the cart. */
export function TestDetails() {
  const params = useDetailsParams();
  const { comingFrom } = params;
  // No city yet means a shimmer below the header, and nothing of the item is loaded until there is
  // one.
  const cityId = useLabTestCity(params.cityId);
  const order = orderInChange(useDiagnosticsCart());
  const isFocused = useIsFocused();
  // A stack keeps covered screens mounted, so without isFocused this page would also catch the
  // back press meant for a screen above it. Only a user from the empty cart is led back by
  // leaveFor here.
  useBackPress(isFocused && comingFrom === AppRoutes.EmptyTestsCart, () => leaveFor(comingFrom));
  return (
    <View style={styles.page}>
      <TestListingHeader
        headerText={order ? diagnostics.modifyHeader : 'TEST PACKAGE DETAIL'}
        movedFrom={TEST_LISTING_HEADER_SOURCE.TEST_DETAILS}
        forBackPressMovedFrom={comingFrom}
      />
      {cityId ? (
        // A link to another item can arrive while the page is open.
        <Details key={givenItemId(params) ?? params.itemName} params={params} cityId={cityId} />
      ) : (
        renderDiagnosticTestDetailShimmer()
      )}
    </View>
  );
}

type DetailsProps = { params: TestDetailsParams; cityId: number };

/**
 * Its key is the given id, else the name. Going from item 101 to 102 mounts it anew, and the small
 * button and opened texts start afresh; going from one city to another keeps the mount and passes
 * the new cityId through.
 */
function Details({ params, cityId }: DetailsProps) {
  const { diagnosticServiceabilityData, diagnosticLocation } = useAppCommonData();
  // Comes before the trail and the rating, which need the name and the id that it finds.
  const page = useTestDetails(params, cityId);
  const trail = useTrail(params.comingFrom, page.itemName);
  const { orderToRate, endRating } = useOrderToRate(page.itemId);
  // Scrolling only ever makes the button small; CallToOrder gets the setter to change it back.
  const [isCallSmall, setIsCallSmall] = useState(false);
  const { height } = useWindowDimensions();

  // Stands after the hooks, so that each render calls the same ones even when the item becomes
  // available later. The header of the outer component stays.
  if (page.isUnavailable) return <NoTestsCard text={diagnosticsDetails.detailsUnavailable} />;
  // The strip needs both the serviceability and the address, and the trail at least one link. The
  // rating pop-up takes half the window less 70: 330 on a height of 800.
  return (
    <View style={styles.body}>
      {diagnosticServiceabilityData && diagnosticLocation && (
        <ExpressSlotStrip
          serviceabilityObject={diagnosticServiceabilityData}
          selectedAddress={diagnosticLocation}
        />
      )}
      {trail.length > 0 && <Breadcrumb links={trail} containerStyle={styles.trail} />}
      <DetailsContent page={page} onScroll={() => setIsCallSmall(true)} />
      <CallToOrder
        params={params}
        itemId={page.itemId}
        itemName={page.itemName}
        cityId={cityId}
        isSmall={isCallSmall}
        resize={setIsCallSmall}
      />
      <BottomBar page={page} />
      {orderToRate && <RatingRequest order={orderToRate} onEnd={endRating} popUpHeight={height / 2 - 70} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.WHITE },
  body: { flex: 1 },
  trail: { marginHorizontal: 16 },
});
