/*
 * Lays out the scrolling part of the page: price card, inclusions, jump bar, description,
 * suggestions and questions. Price and content load apart, so each has its own placeholders and
 * the price card can appear while the rest is still loading. The scroll object owns the refs: it
 * gets the scroller, the content, the price area and the places of the sections, which the jump
 * bar uses as targets. Views that carry such a ref are marked as not collapsable, because a view
 * dropped from the native tree could not be measured.
 */
import { StyleSheet, View } from 'react-native';
import { FAQComponent } from '@/components/shared/plans/faq/FAQComponent';
import { OrangeFAQIcon } from '@/components/ui/icons/OrangeFAQIcon';
import { ScrollView } from '@/components/ui/ScrollView';
import {
  renderDiagnosticTestDetailShimmer,
  renderTestDetailFaqShimmer,
  renderTestDetailHorizontalOptionShimmer,
} from '@/components/ui/shimmer/labTests';
import { diagnosticsDetails } from '@/config/strings/labTests';
import { osName } from '@/platform/os';
import { TestDetailsAbout } from '../blocks/TestDetailsAbout';
import { TestDetailsHeaderCard } from '../blocks/TestDetailsHeaderCard';
import { TestDetailsInclusions } from '../blocks/TestDetailsInclusions';
import { JumpBar } from './JumpBar';
import { jumpsOf, widgetsToShow } from './model';
import { BookedSection, RelatedSection, WidgetSection } from './SuggestionSections';
import type { TestDetailsPage } from './useTestDetails';

/**
 * Gives the placeholder rows a list to draw from while the real options are unknown.
 */
const TWO = [0, 1];

/**
 * The caller's onScroll runs in addition to the page's own scroll handling and gets no event.
 */
type DetailsContentProps = { page: TestDetailsPage; onScroll: () => void };

/** The item from its price to what people ask about it. */
export function DetailsContent({ page, onScroll }: DetailsContentProps) {
  // Content can still be undefined once loading has ended, so the sections below check for their
  // own data instead of relying on that state.
  const { content, testInfo, itemName, suggestions, scroll, view } = page;
  // Worked out before the content is there, since the placeholder of the jump bar uses it too. The
  // real bar appears only with two or more targets, as a single one would leave nothing to choose.
  const jumps = jumpsOf(suggestions, testInfo, content);
  // The first entry of the overview is preferred. If it is missing or empty, the description that
  // came with the price is used, and with neither the section is left out.
  const description = content?.diagnosticOverview?.[0]?.value || testInfo?.testDescription;
  return (
    <ScrollView
      ref={scroll.scroller}
      bounces={false}
      keyboardDismissMode="on-drag"
      scrollEventThrottle={16}
      onScroll={() => {
        // The page's own handler goes first, so its scroll state is dealt with before the caller
        // hears of the movement.
        scroll.onScroll();
        onScroll();
      }}
    >
      <View ref={scroll.content} collapsable={false} style={styles.content}>
        {page.isPriceLoading && renderDiagnosticTestDetailShimmer()}
        {testInfo && (
          <TestDetailsHeaderCard
            itemName={itemName}
            content={content}
            reportTat={page.reportTat}
            testInfo={testInfo}
            isOrvanaSubscribed={page.paysMemberPrices}
            priceArea={scroll.priceArea}
          />
        )}
        {page.isContentLoading ? (
          <>
            {renderDiagnosticTestDetailShimmer()}
            {renderTestDetailHorizontalOptionShimmer(jumps)}
            {renderDiagnosticTestDetailShimmer()}
            {renderDiagnosticTestDetailShimmer()}
            {renderTestDetailHorizontalOptionShimmer(TWO)}
            {renderTestDetailHorizontalOptionShimmer(TWO)}
            {renderTestDetailFaqShimmer()}
          </>
        ) : (
          <>
            {!!content?.diagnosticInclusionName?.length && (
              <TestDetailsInclusions
                content={content}
                parameterExpandedArray={view.openTests}
                onPressInclusion={view.toggleTest}
                onPressViewAll={view.reportViewAll}
              />
            )}
            {jumps.length > 1 && <JumpBar jumps={jumps} onJump={scroll.jumpTo} />}
            {!!description && (
              <TestDetailsAbout
                showDescription={description}
                readMore={view.isAboutShort}
                onPressReadMore={view.toggleAbout}
                content={content}
                testInfo={testInfo}
              />
            )}
            {!!content?.diagnosticWidgetsData?.length &&
              widgetsToShow(suggestions.widgets).map((widget, at) => (
                <WidgetSection key={`${at} ${widget.diagnosticWidgetTitle}`} widget={widget} />
              ))}
            <BookedSection
              suggestions={suggestions}
              testInfo={testInfo}
              widgetTitle={page.params.widgetTitle}
              place={scroll.placeSection('booked')}
            />
            <RelatedSection
              suggestions={suggestions}
              itemName={itemName}
              place={scroll.placeSection('related')}
            />
            {!!content?.diagnosticFAQs?.length && (
              <View ref={scroll.placeSection('questions')} collapsable={false}>
                <FAQComponent
                  source="diagnostics"
                  data={content.diagnosticFAQs}
                  headingText={diagnosticsDetails.frequentlyAsked}
                  faqIcon={<OrangeFAQIcon style={styles.icon} />}
                />
              </View>
            )}
          </>
        )}
      </View>
    </ScrollView>
  );
}

/**
 * The space at the bottom differs by platform and lets the last section scroll clear of the end of
 * the screen.
 */
const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 8, paddingBottom: osName === 'ios' ? 60 : 70 },
  icon: { width: 24, height: 24 },
});
