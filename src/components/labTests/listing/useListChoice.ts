/*
 * Takes the listing that `useListing` gives and works out the sections to show, together with the
 * properties of the filter bar and the sheets. The listing first becomes an offer by kind, then
 * `sectionsOf` narrows it by the choice held in `useSortFilter` and by the number of cards shown
 * of each kind. The choice and the sizes are separate states, so clearing has to reset both. Each
 * change of the choice is reported with the number of matches.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { TEST_LISTING_CARD_TYPE } from '@/config/tables/labTestWords';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { isOfCategory, widgetIn } from '../cards/model';
import { FIRST_SHOWN, listsOf, sectionsOf } from './choose';
import { reportChosen } from './events';
import { isRecommended } from './names';
import type { ListingParams } from './params';
import { isFiltered, nothingChosen, type ItemType } from './sortFilter/choice';
import { useSortFilter } from './sortFilter/useSortFilter';
import type { Listing } from './useListing';

/** Narrows and sorts what the page lists, and shows it bit by bit. */
export function useListChoice(listing: Listing, params: ListingParams) {
  const { data, widgetName } = params;
  const patient = useCurrentPatient();
  const { isDiagnosticOrvanaSubscription: isMember, paysMemberPrices } = useDiagnosticsCart();
  const { choice, lastAction, bar, sheets } = useSortFilter({ dealsAreSorted: true });
  const [sizes, setSizes] = useState(FIRST_SHOWN);

  const cardType = isOfCategory(data) ? undefined : widgetIn(data)?.diagnosticWidgetCardType;
  const offer = listsOf({
    items: listing.kind === 'listed' ? listing.items : [],
    first: listing.kind === 'listed' ? listing.widget.diagnosticWidgetData?.[0] : undefined,
    arePriced: listing.kind === 'listed' && listing.arePriced,
    cardType,
    isRecommended: isRecommended(widgetName),
    countsTests:
      listing.kind === 'listed' && isRecommended(listing.widget.diagnosticWidgetTitle || widgetName),
  });
  // A widget of one kind of cards shows as the content service has it.
  const isFixed = cardType === TEST_LISTING_CARD_TYPE.PACKAGE || cardType === TEST_LISTING_CARD_TYPE.TEST;
  // Worked out from the choice even when `isFixed` shows the unfiltered sections, because the
  // report below counts these matches.
  const matching = sectionsOf(offer, choice, sizes, paysMemberPrices);
  const sections = isFixed ? sectionsOf(offer, nothingChosen, sizes, paysMemberPrices) : matching;
  // A sort counts beside the filters. This value replaces the bar's own `showClearAll`, so a sort
  // alone also offers the clearing.
  const isChosen = isFiltered(choice) || Boolean(choice.selectedSortOptions);

  const report = useEffectEvent(() => {
    if (!isChosen) return;
    const resultCount = matching.reduce((sum, { count }) => sum + count, 0);
    void reportChosen({ patient, isMember }, params, { choice, lastAction, resultCount });
  });
  // Confirmed as it was, a choice changes nothing.
  const { selectedType, selectedCategory, selectedDeal, selectedSortOptions } = choice;
  // The parts are the dependencies, as `choice` itself is a new object after every confirmation.
  // The run on mount reports nothing while nothing is chosen.
  useEffect(() => report(), [selectedType, selectedCategory, selectedDeal, selectedSortOptions]);

  return {
    sections,
    showAll: ({ kind, count }: { kind: ItemType; count: number }) => setSizes({ ...sizes, [kind]: count }),
    bar: {
      ...bar,
      showClearAll: isChosen,
      hideCategory: isOfCategory(data),
      hideType: !offer.PACKAGE.length || !offer.TEST.length,
      onPressGlobalClearAll() {
        bar.onPressGlobalClearAll();
        setSizes(FIRST_SHOWN);
      },
    },
    sheets,
  };
}
