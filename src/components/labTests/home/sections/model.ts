import { partition } from 'es-toolkit/array/partition';
import type { Maybe } from '@/common/maybe';
import type { LabTestBanner, LabTestWidget } from '@/api/contentTypes';
import { STATIC_WIDGET_ARRAY } from '@/config/tables/labTestHome';
import { BANNER_PMT_URL } from '@/config/tables/labTestLinks';
import { rankArr } from '@/config/tables/labTestLists';
import { DIANOSTIC_BANNER_VISIBLE_ARRAY } from '@/config/tables/labTestStatuses';
import type { Section, SectionItem } from './types';

export const kindOf = ({ diagnosticWidgetType }: Section) => diagnosticWidgetType?.toLowerCase() ?? '';
export const itemsOf = ({ diagnosticWidgetData }: Section) => diagnosticWidgetData ?? [];
const rankOf = ({ diagnosticwidgetsRankOrder }: Section) => String(diagnosticwidgetsRankOrder ?? '');

/** The sections that the operator wants on the home page, sorted by their ranks. */
export const sectionsOnHome = (listed: readonly LabTestWidget[]): Section[] =>
  listed
    .filter((section) => section.shownOnHomePage && rankOf(section))
    .toSorted((one, other) => Number(rankOf(one)) - Number(rankOf(other)));

export const bannersInApp = (banners: readonly LabTestBanner[]) =>
  banners.filter(({ VisibleOn }) => DIANOSTIC_BANNER_VISIBLE_ARRAY.includes(VisibleOn ?? ''));

type PricedItem = Pick<SectionItem, 'diagnosticPricing' | 'packageCalculatedMrp' | 'gender'> & {
  itemId?: Maybe<number>;
};

/**
 * The sections that have something to offer, with what it costs in a city. What is sold comes first and the last of it
 * at the top, which counts among sections of one rank.
 */
export function withPrices(sections: readonly Section[], prices: readonly PricedItem[]): Section[] {
  const priceOf = new Map(prices.map((price) => [Number(price.itemId), price]));
  const priced = (item: SectionItem) => {
    const price = priceOf.get(Number(item.itemId));
    if (!price) return item;
    const { diagnosticPricing, packageCalculatedMrp, gender } = price;
    return { ...item, diagnosticPricing, packageCalculatedMrp, gender };
  };
  const [unpriced, sold] = partition(
    sections.filter((section) => itemsOf(section).length > 0),
    (section) => STATIC_WIDGET_ARRAY.includes(kindOf(section)),
  );
  return [
    ...sold
      .map((section) => ({ ...section, diagnosticWidgetData: itemsOf(section).map(priced) }))
      .toReversed(),
    ...unpriced,
  ];
}

/** The sections with a place of their own on the page. */
export const sectionsOfRank = (sections: readonly Section[], rank: string) =>
  sections.filter((section) => rankOf(section) === rank);

/** The sections without such a place, which follow at the end of the page. */
export const otherSections = (sections: readonly Section[]) =>
  sections
    .filter((section) => !rankArr.includes(rankOf(section)))
    .toSorted((one, other) => Number(rankOf(one)) - Number(rankOf(other)));

export const TILES_IN_ROW = 4;
const MOST_TILES = 8;

/** What a grid shows: whole rows, where there is more than one. */
export function gridItems(items: readonly SectionItem[]) {
  const rest = items.length % TILES_IN_ROW;
  if (items.length < TILES_IN_ROW || !rest) return items;
  return items.slice(0, Math.min(MOST_TILES, items.length - rest));
}

type BannerTarget =
  { kind: 'page'; address: string } | { kind: 'test'; id: string } | { kind: 'listing'; name: string };

const SCHEME = 'vudovuderovozi://';

/** Where a tap on a banner leads. */
export function targetOf(banner: LabTestBanner): BannerTarget | undefined {
  const address = banner.newredirectUrl || banner.redirectUrl;
  if (!address) return undefined;
  if (banner.redirectUrlText === 'WebView') return { kind: 'page', address };
  const link = address.startsWith(BANNER_PMT_URL) ? (address.split('=')[1] ?? '') : address;
  const [path = '', query = ''] = link.replace(SCHEME, '').split('?');
  const [value = ''] = query.split('&');
  if (path.toLowerCase() === 'testdetails') return { kind: 'test', id: value };
  return path.toLowerCase() === 'testlisting' ? { kind: 'listing', name: value } : undefined;
}
