/*
 * Checks the pure rules of the home's sections without drawing anything: how many tiles a grid
 * shows, where a banner leads, and how sections are filtered, ordered and priced.
 */
import type { LabTestBanner } from '@/api/contentTypes';
import { BANNER_PMT_URL } from '@/config/tables/labTestLinks';
import { gridItems, otherSections, sectionsOfRank, sectionsOnHome, targetOf, withPrices } from './model';
import type { Section } from './types';

const items = (count: number) => Array.from({ length: count }, (_, itemId) => ({ itemId }));
const titles = (sections: readonly Section[]) =>
  sections.map(({ diagnosticWidgetTitle }) => diagnosticWidgetTitle);

// Of 7 the odd 3 are dropped, and of 9 the odd 1. 12 leaves no rest, so the list returns whole and
// the limit of 8 is never reached; 15 is cut to 12 and then to 8.
test.each([
  [3, 3],
  [4, 4],
  [7, 4],
  [9, 8],
  [12, 12],
  [15, 8],
])('of %i categories a grid shows %i', (count, shown) => {
  expect(gridItems(items(count))).toHaveLength(shown);
});

const app = (path: string) => `vudovuderovozi://${path}`;

// The first case has an empty new address, which falls back to the old one, and its `&x=1` is cut
// off. The last has no address at all, which is decided before the WebView mark is read.
test.each<[string, LabTestBanner, ReturnType<typeof targetOf>]>([
  ['a test', { newredirectUrl: '', redirectUrl: app('TestDetails?12&x=1') }, { kind: 'test', id: '12' }],
  [
    'a list, through a page of the site',
    { newredirectUrl: `${BANNER_PMT_URL}${app('testlisting?heart-care')}` },
    { kind: 'listing', name: 'heart-care' },
  ],
  [
    'a page',
    { redirectUrlText: 'WebView', newredirectUrl: 'https://a.test/b', redirectUrl: app('testdetails?1') },
    { kind: 'page', address: 'https://a.test/b' },
  ],
  ['nothing it knows', { redirectUrl: app('medicines?1') }, undefined],
  ['nowhere', { redirectUrlText: 'WebView' }, undefined],
])('a banner leads to %s', (_, banner, target) => {
  expect(targetOf(banner)).toEqual(target);
});

/**
 * Each section gets one item with id 0, the id that the single price below refers to.
 */
const section = (title: string, rank: string, more?: Partial<Section>): Section => ({
  diagnosticWidgetTitle: title,
  diagnosticWidgetType: 'list',
  diagnosticwidgetsRankOrder: rank,
  shownOnHomePage: true,
  diagnosticWidgetData: items(1),
  ...more,
});

test('follows the ranks; once prices are known what is sold comes first, and the last of it on top', () => {
  const sections = sectionsOnHome([
    section('late', '10'),
    section('row', '2', { diagnosticWidgetType: 'category' }),
    section('tests', '2'),
    section('packages', '2'),
    section('hidden', '1', { shownOnHomePage: false }),
    section('nowhere', ''),
    section('empty', '2', { diagnosticWidgetData: [] }),
    section('other', '0'),
  ]);
  // The hidden one and the one without a rank are gone, while rank '0' stays because it is
  // compared as text. Equal ranks keep the order in which they were listed.
  expect(titles(sections)).toEqual(['other', 'row', 'tests', 'packages', 'empty', 'late']);

  // Pricing drops the empty section, reverses those that are sold and puts the category row last.
  const priced = withPrices(sections, [{ itemId: 0, packageCalculatedMrp: 90, diagnosticPricing: [] }]);
  expect(titles(sectionsOfRank(priced, '2'))).toEqual(['packages', 'tests', 'row']);
  expect(titles(otherSections(priced))).toEqual(['other', 'late']);
  // The order is now late, packages, tests, other, row, and the row is left without a price.
  const mrps = priced.map(({ diagnosticWidgetData }) => diagnosticWidgetData?.[0]?.packageCalculatedMrp);
  expect(mrps).toEqual([90, 90, 90, 90, undefined]);
});
