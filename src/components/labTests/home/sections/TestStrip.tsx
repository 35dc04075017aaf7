/*
 * Draws one section as a strip of cards under a title, and shimmers while the offer or its prices
 * load. The section gives the items, the offer says how far loading and pricing have come, and the
 * type of the section decides between package and item cards. A section with nothing to show takes
 * no room at all.
 */
import { StyleSheet, View } from 'react-native';
import { AppRoutes } from '@/common/routes';
import {
  renderDiagnosticWidgetHeadingShimmer,
  renderDiagnosticWidgetShimmer,
} from '@/components/ui/shimmer/labTests';
import { diagnosticCategoryTitle } from '@/config/strings/labTests';
import { DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE } from '@/config/tables/labTestWords';
import { ItemCard } from '../../cards/ItemCard';
import { isPriced, itemsToShow } from '../../cards/model';
import { PackageCard } from '../../cards/PackageCard';
import { itemsOf, kindOf } from './model';
import { SectionTitle } from './SectionTitle';
import type { Section } from './types';
import type { Offer } from './useOffer';
import { useSectionWays } from './useSectionWays';

/**
 * Limits just the cards: of 12 packages 10 are drawn, while the link to the whole list still goes
 * by 12.
 */
const MOST_PACKAGES = 10;
/**
 * With 2 items the title has no link to the list, with 3 it has one.
 */
const MOST_WITHOUT_LIST = 2;

/** Tests or packages in a row that scrolls sideways. */
export function TestStrip({ section, offer }: { section: Section; offer: Offer }) {
  const { openItems } = useSectionWays(section);
  const isOfPackages = kindOf(section) === diagnosticCategoryTitle.package;
  if (offer.isLoading) return renderDiagnosticWidgetShimmer(true);

  const items = itemsOf(section);
  // `itemsToShow` serves only as a test for emptiness here; the cards get the unfiltered items
  // together with the flags on prices.
  if (!itemsToShow(items, offer.areSectionsPriced).length) return null;
  const cards = {
    data: section,
    isPriceAvailable: offer.areSectionsPriced,
    havePricesFailed: offer.havePricesFailed,
    isOrvanaSubscribed: offer.isMember,
    source: DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE.HOME,
    sourceScreen: AppRoutes.Tests,
    widgetHeading: section.diagnosticWidgetTitle,
    itemCtags: section.ctags,
  };
  // Once prices have stopped loading, the title needs at least one priced item. Without one the
  // cards stand alone, so tests remain visible when their prices failed.
  return (
    <View>
      {offer.arePricesLoading ? (
        <View style={styles.heading}>{renderDiagnosticWidgetHeadingShimmer()}</View>
      ) : (
        items.some(isPriced) && (
          <SectionTitle
            title={section.diagnosticWidgetTitle}
            onViewAll={items.length > MOST_WITHOUT_LIST ? openItems : undefined}
          />
        )
      )}
      {isOfPackages ? (
        <PackageCard {...cards} diagnosticWidgetData={items.slice(0, MOST_PACKAGES)} />
      ) : (
        <ItemCard {...cards} diagnosticWidgetData={items} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ heading: { marginHorizontal: 20 } });
