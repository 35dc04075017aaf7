/*
 * Draws one kind of a list, packages or tests, as a heading, its cards and a control to show more.
 * The section arrives already filtered, sorted and cut to length, and this component keeps no
 * state: pressing the control calls onShowAll, and the owner passes a longer section back. Titles
 * come from the user's bookings where the params point to these, otherwise from the widget.
 */
import { StyleSheet, View } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { DownO } from '@/components/ui/icons/DownO';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnosticsListingPage } from '@/config/strings/labTests';
import { DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE } from '@/config/tables/labTestWords';
import { generateTestID } from '@/helpers/testId';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { ItemCard } from '../cards/ItemCard';
import { PackageCard } from '../cards/PackageCard';
import type { KindSection } from './choose';
import { bookedSection, sectionHeading } from './headings';
import type { ListingParams } from './params';
import { typeText } from './sortFilter/choice';
import type { Listing } from './useListing';

type ListingSectionProps = {
  section: KindSection;
  /**
   * Narrowed to the listed case, so that widget and arePriced can be read here without a check.
   * The caller must have tested kind first.
   */
  listing: Extract<Listing, { kind: 'listed' }>;
  params: ListingParams;
  onShowAll: () => void;
};

/** The packages or the tests of a list. */
export function ListingSection({ section, listing, params, onShowAll }: ListingSectionProps) {
  // count may exceed items.length: with three packages of which two are shown, the heading says
  // (3) and hasMore brings the control.
  const { kind, items, count } = section;
  const { widget, arePriced } = listing;
  const { paysMemberPrices } = useDiagnosticsCart();
  const isOfPackages = kind === 'PACKAGE';
  // Empty unless the list is one of earlier bookings. It then decides both the title and the
  // widget type below, as one such list can hold packages and tests side by side.
  const ofBookings = bookedSection(params);
  const title = ofBookings ?? widget.diagnosticWidgetTitle;
  // One set of props serves both kinds of card, so a change here reaches packages and tests alike.
  // The items stand in it twice, inside data and beside it, and must stay the same in both places.
  const cards = {
    data: {
      diagnosticWidgetTitle: title,
      diagnosticWidgetType: ofBookings ? (isOfPackages ? 'Package' : 'Test') : widget.diagnosticWidgetType,
      diagnosticWidgetData: items,
    },
    diagnosticWidgetData: items,
    isPriceAvailable: arePriced,
    isOrvanaSubscribed: paysMemberPrices,
    isVertical: true,
    showBestSellerTag: true,
    source: DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE.LISTING,
    sourceScreen: AppRoutes.TestListing,
    widgetHeading: title || params.widgetName,
  };
  // An empty section keeps its heading and says that nothing was found, so a filter that leaves no
  // packages does not make their part vanish. The count waits for arePriced. The control's label
  // names the kind, as in "Load More Packages", because two sections may each show a control with
  // the same visible words.
  return (
    <View>
      <Text role="heading" aria-level={2} style={styles.heading}>
        {sectionHeading(params, widget.diagnosticWidgetTitle, kind, !items.length)}
        {arePriced && <Text style={styles.count}> ({count})</Text>}
      </Text>
      {!items.length && (
        <Text style={styles.nothing}>
          {diagnosticsListingPage.listingNoResult.replace('{{itemType}}', typeText(kind))}
        </Text>
      )}
      {items.length > 0 && (isOfPackages ? <PackageCard {...cards} /> : <ItemCard {...cards} />)}
      {section.hasMore && (
        <Touchable
          {...generateTestID(`button-loadMore${typeText(kind)}`)}
          accessibilityLabel={`${diagnosticsListingPage.loadMore} ${typeText(kind)}`}
          onPress={onShowAll}
          style={styles.more}
        >
          <Text style={styles.moreText}>{diagnosticsListingPage.loadMore.toUpperCase()}</Text>
          <DownO style={styles.arrow} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The words of the control are 18 high; minHeight widens what can be touched to 44.
 */
const styles = StyleSheet.create({
  heading: {
    ...fonts.IBMPlexSansBold(14),
    lineHeight: 20,
    marginHorizontal: 16,
    marginTop: 12,
    color: colors.SHERPA_BLUE,
  },
  count: fonts.IBMPlexSansRegular(12),
  nothing: {
    ...fonts.IBMPlexSansMedium(14),
    lineHeight: 20,
    margin: 16,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    gap: 6,
    width: '40%',
    minHeight: 44,
  },
  moreText: { ...fonts.IBMPlexSansBold(13), lineHeight: 18, color: colors.TANGERINE_YELLOW },
  arrow: { width: 12, height: 12 },
});
