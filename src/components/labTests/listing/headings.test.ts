/*
 * Pins down how titles become page names and section headings, and how names are normalised for
 * links and comparison.
 */
import { AppRoutes } from '@/common/routes';
import { headerText, sectionHeading } from './headings';
import { plainName, slugOf, titleInLink } from './names';

const { Tests, TestPreviousOrders } = AppRoutes;

// The kind is added unless the title already ends with it. `as const` keeps the kinds as literal
// types, which a plain string would not satisfy.
test.each([
  ['Top Booked Tests', 'TEST', 'TOP BOOKED TESTS'],
  ['Top Booked Tests', 'PACKAGE', 'TOP BOOKED TESTS PACKAGES'],
  ['Health Checkup Packages', 'PACKAGE', 'HEALTH CHECKUP PACKAGES'],
  ['Health Checkup Packages', 'TEST', 'HEALTH CHECKUP PACKAGES TESTS'],
  ['Diabetes', 'TEST', 'DIABETES TESTS'],
] as const)('%s above a %s list reads %s', (title, kind, heading) => {
  expect(sectionHeading({ movedFrom: Tests }, title, kind)).toBe(heading);
});

test('a list that names the kind in its middle repeats it only where nothing matches', () => {
  // `isEmpty` stands for a section in which nothing matches.
  const heading = (isEmpty: boolean) =>
    sectionHeading({ movedFrom: Tests }, 'Tests for Women', 'TEST', isEmpty);
  expect([heading(false), heading(true)]).toEqual(['TESTS FOR WOMEN', 'TESTS FOR WOMEN TESTS']);
});

test('earlier bookings have headings of their own', () => {
  // The general word ITEMS gives way to the kind in a section heading, while the page title below
  // keeps it.
  const params = { movedFrom: TestPreviousOrders, widgetName: 'FREQUENTLY BOOKED ITEMS' };
  expect(sectionHeading(params, undefined, 'PACKAGE')).toBe('FREQUENTLY BOOKED PACKAGES');
});

const category = { diagnosticWidgetTitle: 'Organs', diagnosticWidgetType: 'Category' };

// The first title is cut after 30 characters, even within a word. For a section of type Category
// the chosen name wins over the section's title, and a link's name loses its leading `home-`.
test.each([
  [{ widgetName: 'Comprehensive Full Body Checkup Advanced' }, 'COMPREHENSIVE FULL BODY CHECKU'],
  [{ movedFrom: TestPreviousOrders, widgetName: 'FREQUENTLY BOOKED ITEMS' }, 'FREQUENTLY BOOKED ITEMS'],
  [{ widgetName: 'Liver', data: category }, 'LIVER'],
  [{ data: { ...category, diagnosticWidgetType: 'list' } }, 'ORGANS'],
  [{ movedFrom: 'deeplink', widgetName: 'home-top-booked-tests' }, 'TOP BOOKED TESTS'],
])('the page of %j is called %s', (params, title) => {
  expect(headerText(params)).toBe(title);
});

test('names compare and travel whatever they hold', () => {
  // Only the whole prefix `home-` goes, so a word that merely begins with these letters stays
  // intact.
  expect(titleInLink('homely-tests')).toBe('homely tests');
  expect(plainName('Top%20Booked-Tests ')).toBe('top booked tests');
  // A bare per cent sign is no valid escape, and `decodeURIComponent` throws on it; the name must
  // come through unchanged.
  expect(plainName('50% off')).toBe('50% off');
  expect(slugOf('Liver Function')).toBe('liver-function');
});
