/*
 * Shows the list that the route params describe, with its trail, filters, cart bar and a possible
 * request for a rating. TestListing turns the params into a key, Page waits for a city, and
 * Content loads the list for that city and draws it according to listing.kind. The state of the
 * cart summary lies in Page, since the header opens it and the bar at the foot changes it too.
 * Choices of sorting and filtering live below the key and end with it.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { Breadcrumb } from '@/components/ui/Breadcrumb';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { colors } from '@/components/ui/theme';
import { diagnosticsListingPage } from '@/config/strings/labTests';
import { PAGE_ID_TYPE } from '@/config/tables/callToOrder';
import {
  DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE as ADDED_FROM,
  DIAGNOSTIC_PATIENT_SELECTION_PAGE_VIEWED_SOURCE as VIEWED_FROM,
  TEST_LISTING_HEADER_SOURCE,
} from '@/config/tables/labTestWords';
import { CALL_TO_ORDER_CTA_PAGE_ID } from '@/graphql/enums/labTests';
import { useAppCommonData } from '@/providers/AppCommonData';
import { isOfCategory, widgetIn } from '../cards/model';
import { NoTestsCard } from '../NoTestsCard';
import { RatingRequest } from '../orders/ratingRequest/RatingRequest';
import { useOrderToRate } from '../orders/ratingRequest/useOrderToRate';
import { ExpressSlotStrip } from '../place/ExpressSlotStrip';
import { useLabTestCity } from '../place/useLabTestCity';
import { TestListingHeader } from './header/TestListingHeader';
import { headerText } from './headings';
import { ListingCartBar, useRoomBelow } from './ListingCartBar';
import { ListingSection } from './ListingSection';
import { useListingParams, type ListingParams } from './params';
import { SortFilterSheets } from './sortFilter/SortFilterSheets';
import { TestSortFilterBar } from './sortFilter/TestSortFilterBar';
import { useTestListing } from './useTestListing';

/** The tests and packages behind a title: of a section, a category, a link or earlier bookings. */
export function TestListing() {
  const params = useListingParams();
  // A link to another list opens it in this same page, which then begins anew.
  const title = widgetIn(params.data)?.diagnosticWidgetTitle;
  // If two lists differ in widgetName alone, the key differs too and the whole page is mounted
  // afresh. The city is no part of it, so a new location leaves the user's choices standing.
  return <Page key={`${params.movedFrom}, ${title}, ${params.widgetName}`} params={params} />;
}

function Page({ params }: { params: ListingParams }) {
  // While this is empty a spinner stands in for Content, whose hooks can therefore count on a
  // city. Should it become empty again, Content is unmounted and loses its state.
  const cityId = useLabTestCity(params.cityId);
  const [isSummaryOpen, showSummary] = useState(false);
  return (
    <View style={styles.page}>
      <TestListingHeader
        headerText={headerText(params)}
        movedFrom={TEST_LISTING_HEADER_SOURCE.LISTING}
        showRightView
        onCartIconPress={() => showSummary(true)}
        isCovered={isSummaryOpen}
      />
      {cityId ? (
        <Content params={params} cityId={cityId} isSummaryOpen={isSummaryOpen} showSummary={showSummary} />
      ) : (
        <Spinner />
      )}
    </View>
  );
}

/** The button to order by telephone must not lie on the last tests. */
const CALL_ROOM = 100;

type ContentProps = {
  params: ListingParams;
  /**
   * Not 0, as Page tests it for truth before it passes it on.
   */
  cityId: number;
  isSummaryOpen: boolean;
  showSummary: (isOpen: boolean) => void;
};

function Content({ params, cityId, isSummaryOpen, showSummary }: ContentProps) {
  const { diagnosticServiceabilityData, diagnosticLocation } = useAppCommonData();
  const { listing, trail, choice } = useTestListing(params, cityId);
  const { orderToRate, endRating } = useOrderToRate();
  // Set by scrolling and also by the bar itself through onChangeCallState. Scrolling sets true
  // again and again, which React ignores once it is true.
  const [isCallSmall, shrinkCall] = useState(false);
  const { height } = useWindowDimensions();
  // With a cart the room follows the window: at a height of 800 it is 160, and 288 where a word on
  // the membership lies on the cart. Being a hook, it is called before it is known whether there
  // is a list.
  const room = useRoomBelow(cityId, {
    withoutCart: CALL_ROOM,
    underCart: 0.2 * height,
    underNudge: 0.36 * height,
  });
  // Picks both sources of the bar together, so that what is added to the cart and what is viewed
  // are told of the same kind of page.
  const isCategory = isOfCategory(params.data);
  // A missing list gets a card in place of trail and cards; while loading, the trail is there
  // already and the spinner is laid beside the body. The sheets and the cart bar do not depend on
  // the list, so the cart stays within reach in all three cases. The strip on express slots needs
  // both a location and what is known of its service. The bar gets a section name just from a
  // listed widget, as the other kinds have none to offer.
  return (
    <>
      <View style={styles.body}>
        {diagnosticServiceabilityData && diagnosticLocation && (
          <ExpressSlotStrip
            serviceabilityObject={diagnosticServiceabilityData}
            selectedAddress={diagnosticLocation}
          />
        )}
        {listing.kind !== 'missing' && <Breadcrumb links={trail} containerStyle={styles.trail} />}
        {listing.kind === 'missing' && <NoTestsCard />}
        {listing.kind === 'listed' && (
          <ScrollView
            testID="testListing"
            onScroll={() => shrinkCall(true)}
            scrollEventThrottle={100}
            contentContainerStyle={{ paddingBottom: room }}
          >
            <TestSortFilterBar
              {...choice.bar}
              filterHeading={diagnosticsListingPage.filtersAndSort}
              showSortIcon
            />
            {choice.sections.map((section) => (
              <ListingSection
                key={section.kind}
                section={section}
                listing={listing}
                params={params}
                onShowAll={() => choice.showAll(section)}
              />
            ))}
          </ScrollView>
        )}
        <SortFilterSheets {...choice.sheets} />
        <ListingCartBar
          cityId={cityId}
          source={AppRoutes.TestListing}
          pageId={PAGE_ID_TYPE.LISTING_PAGE}
          callToOrderId={CALL_TO_ORDER_CTA_PAGE_ID.TESTLISTING}
          openCartSummary={isSummaryOpen}
          openCallCTA={isCallSmall}
          addToCartSource={isCategory ? ADDED_FROM.CATEGORY : ADDED_FROM.LISTING}
          pageViewedSource={isCategory ? VIEWED_FROM.CATEGORY_LISTING : VIEWED_FROM.LISTING}
          sectionName={listing.kind === 'listed' ? listing.widget.diagnosticWidgetTitle : undefined}
          onChangeCallState={shrinkCall}
          onChangeShowCartSummaryState={showSummary}
        />
        {orderToRate && <RatingRequest order={orderToRate} onEnd={endRating} />}
      </View>
      <Spinner visible={listing.kind === 'loading'} />
    </>
  );
}

/**
 * flex on both page and body bounds the height of the list, which otherwise would grow with its
 * cards instead of scrolling.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.WHITE },
  body: { flex: 1, backgroundColor: colors.CARD_BG },
  trail: { marginHorizontal: 16 },
});
