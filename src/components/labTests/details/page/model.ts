import type { LabTestDetails } from '@/api/contentTypes';
import { AppConfig } from '@/config/AppConfig';
import { diagnosticsDetails } from '@/config/strings/labTests';
import { CALL_TO_ORDER_CTA_PAGE_ID } from '@/graphql/enums/labTests';
import { showDiagnosticCTA } from '@/helpers/labTests/callToOrder';
import type { ItemId } from '@/helpers/labTests/types';
import { idOf, isPriced } from '../../cards/model';
import type { TestItems } from '../../cards/types';
import type { RankedWidget, Suggestions, TestInfo } from '../types';

const SHOWN = 4;

/** What others book with the item, else what is booked most. Nothing that the item contains. */
export function bookedWith({ frequentlyBooked, topBooked }: Suggestions, testInfo?: TestInfo) {
  const titles = AppConfig.Configuration.DIAGNOSITCS_WIDGET_TITLES;
  const isOfItem = frequentlyBooked.length > 0;
  const contained = new Set(testInfo?.inclusions);
  return {
    title: isOfItem ? titles.frequentlyBrought : titles.topBookedTests,
    jumpTitle: isOfItem ? diagnosticsDetails.frequentlyBooked : 'Top Booked Tests',
    items: (isOfItem ? frequentlyBooked : topBooked)
      .filter((item) => !contained.has(Number(idOf(item))))
      .slice(0, SHOWN),
  };
}

/** Packages with the item and tests like it, under one heading where there are both. */
export function relatedTo({ relatedPackages, relatedTests }: Suggestions, itemName: string) {
  const titles = AppConfig.Configuration.DIAGNOSITCS_WIDGET_TITLES;
  const isMixed = relatedPackages.length > 0 && relatedTests.length > 0;
  const ofOneKind = relatedPackages.length ? titles.topPackages : titles.topLabTests;
  return {
    title: isMixed ? `${titles.topPackagesAndTests} ${itemName}` : `${ofOneKind}${itemName}`,
    isMixed,
    items: [...relatedPackages, ...relatedTests].slice(0, SHOWN) as TestItems,
  };
}

/** In the order of the content service. What has no prices is left out. */
export const widgetsToShow = (widgets: readonly RankedWidget[]) =>
  widgets
    .filter(({ diagnosticWidgetData }) => diagnosticWidgetData?.some(isPriced))
    .toSorted(
      (one, other) => Number(one.diagnosticwidgetsRankOrder) - Number(other.diagnosticwidgetsRankOrder),
    );

export type Section = 'booked' | 'related' | 'questions';
export type Jump = { section: Section; title: string };

/** The sections further down to which the page leads at once. */
export function jumpsOf(suggestions: Suggestions, testInfo?: TestInfo, content?: LabTestDetails): Jump[] {
  const { items, jumpTitle } = bookedWith(suggestions, testInfo);
  return [
    ...(items.length ? [{ section: 'booked', title: jumpTitle } as const] : []),
    ...(suggestions.relatedPackages.length
      ? [{ section: 'related', title: diagnosticsDetails.relatedPackages } as const]
      : []),
    ...(content?.diagnosticFAQs?.length
      ? [{ section: 'questions', title: diagnosticsDetails.frequentlyAskedQuestions } as const]
      : []),
  ];
}

/** Whether the price on the page has left the screen at its top, so that the bar at the bottom shows it. */
export function isPriceAway(top: number, height: number, windowHeight: number) {
  const [, part] = [[800, 10.5] as const, [700, 12.5] as const, [600, 14.5] as const].find(
    ([least]) => windowHeight > least,
  ) ?? [0, 16.5];
  return top - windowHeight / part < height;
}

/** Only some items can be ordered by telephone, and everything where no samples are collected. */
export function canCallToOrder(itemId: ItemId | undefined, cityId: number, isServiceable?: boolean) {
  const page = CALL_TO_ORDER_CTA_PAGE_ID.TESTDETAIL;
  const [entry] = showDiagnosticCTA(page, cityId);
  if (entry) return Boolean(entry.ctaItemIds?.some((id) => Number(id) === Number(itemId)));
  const { ctaDetailsDefault } = AppConfig.Configuration.DIAGNOSTICS_CITY_LEVEL_CALL_TO_ORDER;
  return ctaDetailsDefault.ctaProductPageArray.includes(page) && isServiceable === false;
}
