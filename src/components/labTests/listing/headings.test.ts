import { AppRoutes } from '@/common/routes';
import { headerText, sectionHeading } from './headings';
import { plainName, slugOf, titleInLink } from './names';

const { Tests, TestPreviousOrders } = AppRoutes;

test.each([
  ['Top Booked Tests', 'TEST', 'Top Booked Tests'],
  ['Top Booked Tests', 'PACKAGE', 'Top Booked Tests Packages'],
  ['Health Checkup Packages', 'PACKAGE', 'Health Checkup Packages'],
  ['Health Checkup Packages', 'TEST', 'Health Checkup Packages Tests'],
  ['Diabetes', 'TEST', 'Diabetes Tests'],
] as const)('%s above a %s list reads %s', (title, kind, heading) => {
  expect(sectionHeading({ movedFrom: Tests }, title, kind)).toBe(heading);
});

test('earlier bookings have headings of their own', () => {
  const params = { movedFrom: TestPreviousOrders, widgetName: 'Frequently Booked Items' };
  expect(sectionHeading(params, undefined, 'PACKAGE')).toBe('Frequently Booked Packages');
});

const category = { diagnosticWidgetTitle: 'Organs', diagnosticWidgetType: 'Category' };

test.each([
  [{ widgetName: 'Comprehensive Full Body Checkup Advanced' }, 'Comprehensive Full Body Checkup Advanced'],
  [{ widgetName: 'Fever & Infection' }, 'Fever & Infection'],
  [
    { movedFrom: TestPreviousOrders, widgetName: 'Recommendations Based on Previous Order' },
    'Recommended for You',
  ],
  [{ widgetName: 'Liver', data: category }, 'Liver'],
  [{ data: { ...category, diagnosticWidgetType: 'list' } }, 'Organs'],
  [{ movedFrom: 'deeplink', widgetName: 'home-top-booked-tests' }, 'Top booked tests'],
])('the page of %j is called %s', (params, title) => {
  expect(headerText(params)).toBe(title);
});

test('names compare and travel whatever they hold', () => {
  expect(titleInLink('homely-tests')).toBe('homely tests');
  expect(plainName('Top%20Booked-Tests ')).toBe('top booked tests');
  expect(plainName('50% off')).toBe('50% off');
  expect(slugOf('Liver Function')).toBe('liver-function');
});
