/*
 * Puts together the page of earlier bookings: header, patient choice, rows of tests and the cart
 * bar. `usePreviousOrders` loads the data and returns the rows ready to draw, already without
 * empty ones. Choosing a patient goes back into that hook and changes what it loads. This
 * component itself holds just two flags, for the open cart summary and the small call button, and
 * shares them between the parts that need them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { Breadcrumb } from '@/components/ui/Breadcrumb';
import { ScrollView } from '@/components/ui/ScrollView';
import { SectionName } from '@/components/ui/SectionName';
import { Separator } from '@/components/ui/Separator';
import { renderDiagnosticWidgetShimmer } from '@/components/ui/shimmer/labTests';
import { Spinner } from '@/components/ui/Spinner';
import { colors, fonts } from '@/components/ui/theme';
import { diagnostics } from '@/config/strings/labTests';
import { PAGE_ID_TYPE } from '@/config/tables/callToOrder';
import {
  DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE,
  DIAGNOSTIC_PATIENT_SELECTION_PAGE_VIEWED_SOURCE,
} from '@/config/tables/labTestWords';
import { CALL_TO_ORDER_CTA_PAGE_ID } from '@/graphql/enums/labTests';
import { navigateToHome } from '@/helpers/navigation';
import { TestListingHeader } from '../../listing/header/TestListingHeader';
import { ListingCartBar, useRoomBelow } from '../../listing/ListingCartBar';
import { NoTestsCard } from '../../NoTestsCard';
import { BookedRow } from './BookedRow';
import { PatientChoice } from './PatientChoice';
import { usePreviousOrders } from './usePreviousOrders';

/**
 * The last entry is this page itself and therefore has no `onPress`.
 */
const trail = [
  { title: 'Home', onPress: () => navigateToHome() },
  { title: diagnostics.previousOrderPageHeading },
];

/** The lab tests that the family has booked before, to be booked again. */
export function TestPreviousOrders() {
  // Kept here because three places depend on it: the hook leaves the back key alone while the
  // summary is open, the header is told that it is covered, and the cart bar both shows and
  // changes it.
  const [isSummaryOpen, showSummary] = useState(false);
  const page = usePreviousOrders(isSummaryOpen);
  const { cityId, patient, rows, isLoading, areSuggestionsLoading } = page;
  // Becomes the bottom padding of the scrolled rows, so that the last one can be moved clear of
  // what lies over the list.
  const room = useRoomBelow(cityId, { withoutCart: 0, underCart: 60, underNudge: 120 });
  // Scrolling only ever sets this to true, at most about every 100 ms; setting it back is left to
  // the cart bar through `onChangeCallState`.
  const [isCallSmall, shrinkCall] = useState(false);
  // A failed load of bookings replaces the patient choice and the rows, but not the cart bar,
  // which needs only a city. The text about missing orders waits for both loads: with no bookings
  // and suggestions still on their way, the shimmer shows instead. Suggestions that arrive first
  // are drawn while the spinner still runs for the bookings.
  return (
    <View style={styles.page}>
      <TestListingHeader
        headerText={diagnostics.previousOrderPageHeader.toUpperCase()}
        isCovered={isSummaryOpen}
      />
      <View style={styles.body}>
        {page.hasFailed ? (
          <NoTestsCard />
        ) : (
          <>
            <Breadcrumb links={trail} containerStyle={styles.trail} />
            <SectionName leftText={diagnostics.previousOrderPageHeading} leftTextStyle={styles.heading} />
            <PatientChoice selected={patient} onChoose={page.choosePatient} />
            <Separator />
            <ScrollView
              onScroll={() => shrinkCall(true)}
              scrollEventThrottle={100}
              contentContainerStyle={[styles.rows, { paddingBottom: room }]}
            >
              {rows.map((row) => (
                <BookedRow key={row.listName} row={row} />
              ))}
              {areSuggestionsLoading && renderDiagnosticWidgetShimmer(true)}
              {!rows.length && !isLoading && !areSuggestionsLoading && (
                <NoTestsCard text="Unable to fetch previous orders right now" />
              )}
            </ScrollView>
          </>
        )}
        {!!cityId && (
          <ListingCartBar
            cityId={cityId}
            source={AppRoutes.TestPreviousOrders}
            pageId={PAGE_ID_TYPE.PREVIOUS_ORDER}
            callToOrderId={CALL_TO_ORDER_CTA_PAGE_ID.TESTPREVIOUSORDER}
            openCartSummary={isSummaryOpen}
            openCallCTA={isCallSmall}
            addToCartSource={DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE.LISTING}
            pageViewedSource={DIAGNOSTIC_PATIENT_SELECTION_PAGE_VIEWED_SOURCE.LISTING}
            sectionName=""
            onChangeCallState={shrinkCall}
            onChangeShowCartSummaryState={showSummary}
          />
        )}
      </View>
      <Spinner visible={isLoading} />
    </View>
  );
}

/**
 * `flexGrow` in `rows` stretches the scrolled content to at least the height of the list, even
 * with few or no rows.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.WHITE },
  body: { flex: 1, backgroundColor: colors.CARD_BG },
  trail: { marginHorizontal: 20 },
  heading: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20 },
  rows: { flexGrow: 1, gap: 16, paddingTop: 16 },
});
