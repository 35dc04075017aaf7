/*
 * Gathers what the details page shows and does into one object. The item is loaded first, since
 * its id and its prices decide which suggestions are asked for and what can be reported.
 * Suggestions and scrolling are set up before the cart, whose callback uses both after an item is
 * added. Reports of viewing and of adding build their facts with the same function, from the
 * values of the current render.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useMembershipRefresh } from '@/components/shared/plans/loads/useMembershipRefresh';
import { useWaiting } from '@/components/ui/useWaiting';
import { diagnostics } from '@/config/strings/labTests';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyOrvanaAttributesSelector } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import { reportAdded, reportViewed, type PageFacts } from '../data/events';
import { unsold } from '../data/model';
import { givenItemId, type TestDetailsParams } from '../data/params';
import { useDetailsCart } from '../data/useDetailsCart';
import { useReportTat } from '../data/useReportTat';
import { useTestItem } from '../data/useTestItem';
import { useSuggestions } from '../suggestions/useSuggestions';
import type { TestInfo } from '../types';
import { useDetailsScroll } from './useDetailsScroll';

/** All that the page shows of its item, and does with it. */
export function useTestDetails(params: TestDetailsParams, cityId: number) {
  useMembershipRefresh(
    params.movedFrom === diagnostics.deeplink,
    'TestDetails_GetSubscriptionsOfUserByStatus',
  );
  const item = useTestItem(params, cityId);
  const { itemId, content, testInfo } = item;
  // The first answer ends it: what comes later has a place of its own.
  useWaiting(!item.isUnavailable && item.isContentLoading && item.isPriceLoading);
  const reportTat = useReportTat(itemId, cityId, params.comingFrom);
  // A package that a link has named stands alone; a single test has others beside it.
  const isSingle = testInfo?.inclusions?.length === 1;
  // A given id is used at once. A name from a link has to wait for testInfo, and passes an id only
  // if there is exactly one inclusion; with none or three it stays undefined.
  const suggestions = useSuggestions({
    itemId: givenItemId(params) ?? (isSingle ? itemId : undefined),
    cityId,
  });
  const scroll = useDetailsScroll();
  // Joined by || so that an empty name also falls through to the next source. The name from the
  // link, perhaps a slug like 'complete-blood-count-cbc', comes last and gives way to a loaded
  // one.
  const itemName =
    params.testDetails?.ItemName ||
    content?.diagnosticItemName ||
    testInfo?.ItemName ||
    params.itemName ||
    '';

  const patient = useCurrentPatient();
  const { isDiagnosticOrvanaSubscription: isMember, paysMemberPrices } = useDiagnosticsCart();
  const { diagnosticServiceabilityData } = useAppCommonData();
  // Takes the info as an argument, because a view can be reported for an item without one. The
  // membership is read from the store without subscribing, so a change there does not render the
  // page.
  const factsOf = (info: TestInfo): PageFacts => ({
    params,
    testInfo: info,
    content,
    itemName,
    patient,
    isMember,
    city: diagnosticServiceabilityData?.city,
    membership: pharmacyOrvanaAttributesSelector(store.getState()),
    relatedPackageCount: suggestions.relatedPackages.length,
    hasSuggestions: suggestions.relatedPackages.length > 0 || suggestions.frequentlyBooked.length > 0,
  });
  // Only the item's own companions move the page after adding; top booked tests alone do not.
  // jumpTo does nothing where the section is not placed.
  const cart = useDetailsCart(params, item, (info) => {
    if (suggestions.frequentlyBooked.length) scroll.jumpTo('booked');
    reportAdded(factsOf(info));
  });

  useEffect(() => tagScreenForUxCam(uxCamScreenName.diagTestPage), []);
  // As an effect event it sees the latest facts, while suggestions or a patient that arrive later
  // do not send the report again.
  const reportOpened = useEffectEvent((info: TestInfo) => reportViewed(factsOf(info)));
  const isKnown = Boolean(content);
  // Waits for both content and a price. Later changes of the content do not count, only its being
  // there; a new testInfo or another deal reports once more.
  useEffect(() => {
    if (isKnown && testInfo?.price) reportOpened(testInfo);
  }, [isKnown, testInfo, params.dealId]);

  // Without testInfo the view is reported with unsold(itemId), so opening the description of an
  // unpriced test is told too.
  return {
    params,
    cityId,
    ...item,
    itemName,
    reportTat,
    suggestions,
    scroll,
    cart,
    paysMemberPrices,
    view: useView((viewed) => reportViewed(factsOf(testInfo ?? unsold(itemId)), viewed)),
  };
}

/**
 * Follows the returned object, so components that take the page need no type kept in step by hand.
 */
export type TestDetailsPage = ReturnType<typeof useTestDetails>;

/** What the user has opened of the description and of the list of tests. */
function useView(report: (viewed: Parameters<typeof reportViewed>[1]) => void) {
  const [isAboutShort, setIsAboutShort] = useState(true);
  const [openTests, setOpenTests] = useState<readonly number[]>([]);
  return {
    isAboutShort,
    // Reports before the flip and only on opening: isAboutShort still holds the state before the
    // press.
    toggleAbout() {
      if (isAboutShort) report({ isAboutViewed: true });
      setIsAboutShort(!isAboutShort);
    },
    openTests,
    // Works on positions in the list: with 0 and 2 open, pressing 2 leaves 0, and pressing 1 gives
    // 0, 2, 1. The updater form lets two quick presses build on each other.
    toggleTest: (position: number) =>
      setOpenTests((open) =>
        open.includes(position) ? open.filter((one) => one !== position) : [...open, position],
      ),
    // Changes nothing here and only passes the press on to the report.
    reportViewAll: (viewAll: string, count?: number) => report({ viewAll, count }),
  };
}
