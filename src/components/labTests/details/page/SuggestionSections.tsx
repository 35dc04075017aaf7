/*
 * Renders the blocks of suggestions on the details page: a widget of the content service, what is
 * booked with the item, and what is related to it. The booked and related sections get the raw
 * suggestions and let the model choose title and items; while there are none they show a shimmer
 * if the load still runs, else nothing. Their outer view takes the place ref, by which a caller
 * can measure where to scroll. The widget section gets its data ready and has neither shimmer nor
 * ref.
 */
import type { ComponentRef, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { OrangeCartIcon } from '@/components/ui/icons/OrangeCartIcon';
import { RelatedPackageIcon } from '@/components/ui/icons/RelatedPackageIcon';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { renderDiagnosticWidgetTestShimmer } from '@/components/ui/shimmer/labTests';
import { DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE } from '@/config/tables/labTestWords';
import { nameFormater } from '@/helpers/text';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { ItemCard } from '../../cards/ItemCard';
import { PackageCard } from '../../cards/PackageCard';
import { TestDetailsRecommendationCards } from '../suggestions/TestDetailsRecommendationCards';
import type { RankedWidget, Suggestions, TestInfo } from '../types';
import { bookedWith, relatedTo } from './model';

const here = { source: DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE.DETAILS, sourceScreen: AppRoutes.TestDetails };

/**
 * Tells the cards that prices are available without looking at the items, so the widget should
 * have passed widgetsToShow, which wants at least one priced item.
 */
export function WidgetSection({ widget }: { widget: RankedWidget }) {
  const { paysMemberPrices } = useDiagnosticsCart();
  // Compared in lower case, so 'Package' and 'PACKAGE' both get package cards; a missing type gets
  // item cards.
  const isOfPackages = widget.diagnosticWidgetType?.toLowerCase() === 'package';
  const Cards = isOfPackages ? PackageCard : ItemCard;
  return (
    <View>
      <SectionHeader leftText={nameFormater(widget.diagnosticWidgetTitle, 'title') ?? ''} />
      <Cards
        {...here}
        isPriceAvailable
        data={widget}
        diagnosticWidgetData={widget.diagnosticWidgetData}
        isOrvanaSubscribed={paysMemberPrices}
        widgetHeading={widget.diagnosticWidgetTitle}
        itemCtags={isOfPackages ? widget.ctags : undefined}
      />
    </View>
  );
}

type SectionProps = { suggestions: Suggestions; place: Ref<ComponentRef<typeof View>> };

export function BookedSection(props: SectionProps & { testInfo?: TestInfo; widgetTitle?: string }) {
  const { suggestions, testInfo, widgetTitle } = props;
  const { title, items } = bookedWith(suggestions, testInfo);
  // Items come before the loading flag, so a list that is there stays visible during a load. The
  // list can also be empty after an answer: companions [2] of an item that includes 2 leave
  // nothing, and the top booked ones are not tried instead.
  if (!items.length)
    return suggestions.isFrequentlyBookedLoading ? renderDiagnosticWidgetTestShimmer(true) : null;
  // Without collapsable={false} Android may flatten this view away, and there would be nothing to
  // measure.
  return (
    <View ref={props.place} collapsable={false} style={styles.section}>
      <SectionHeader
        leftImage={<OrangeCartIcon style={styles.icon} />}
        leftText={title}
        leftTextStyle={styles.title}
      />
      <TestDetailsRecommendationCards diagnosticWidgetData={items} widgetHeading={widgetTitle} />
    </View>
  );
}

export function RelatedSection({ suggestions, itemName, place }: SectionProps & { itemName: string }) {
  const { paysMemberPrices } = useDiagnosticsCart();
  const { title, items, isMixed } = relatedTo(suggestions, itemName);
  // Only the flag of the packages is asked. Related tests that arrive first are shown at once, and
  // packages later go before them.
  if (!items.length)
    return suggestions.arePackagesLoading ? (
      <>
        {renderDiagnosticWidgetTestShimmer(true)}
        {renderDiagnosticWidgetTestShimmer(true)}
      </>
    ) : null;
  // Items carry a tag only in a mixed list, where the heading does not tell packages from tests.
  return (
    <View ref={place} collapsable={false} style={styles.section}>
      <SectionHeader
        leftImage={<RelatedPackageIcon style={styles.icon} />}
        leftText={title}
        leftTextStyle={styles.title}
      />
      <ItemCard
        {...here}
        isVertical
        isPackage
        showItemTag={isMixed}
        data={items}
        diagnosticWidgetData={items}
        isOrvanaSubscribed={paysMemberPrices}
        widgetHeading={title}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8 },
  icon: { width: 24, height: 24 },
  title: { flex: 1 },
});
